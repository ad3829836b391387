/*
 * Adds two things to the pages: a hint whenever they turn, and a lock on the list of sauces while
 * something is being poured. ShowHint hangs on Turned, while Frame sets the lock anew each frame.
 */
#include "games/burrito/burrito-ui.h"

#include "games/burrito/burrito-draggable.h"
#include "stage/scene.h"
#include "toolkit/hints/hint.h"
#include "toolkit/lists/side-list.h"

using Common::Hint;

namespace Yumvale::Burrito
{
void BurritoUI::Created()
{
    Pages::Created();
    Turned.Add(this, &BurritoUI::ShowHint);
}

void BurritoUI::Frame()
{
    Pages::Frame();
    if (Shows(Sauces))
        List()->Get<Common::SideList>()->ItemTouchController(!IsPouring());
}

// Nobody waits for one that falls beside the pan.
bool BurritoUI::IsCanInUse() const { return IsAtWork() || FirstOf(FindAll<BeanDrag>(), &BeanDrag::IsHeld); }

// One can or bottle at a time.
bool BurritoUI::IsPouring() const { return IsCanInUse() || FindAny<SauceDrag>(); }

void BurritoUI::ShowHint()
{
    // A panel already used points to Next; an unused one without a PanelGoal gets no new hint.
    if (IsUsed())
        Hint::Next(NextButton());
    else if (Ref<PanelGoal> panel = List()->Get<PanelGoal>())
        Hint::Drag(List(), Common::MiddleOf(panel->goal));
}

SCENE_TYPE(BurritoUI)
SCENE_TYPE(PanelGoal)
} // namespace Yumvale::Burrito
