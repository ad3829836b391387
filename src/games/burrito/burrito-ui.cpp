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

// Or about to: one can or bottle at a time. Nobody waits for a can that falls beside the pan.
bool BurritoUI::IsPouring() const
{
    auto cans = FindAll<BeanDrag>();
    return IsAtWork() || FindAny<SauceDrag>() || std::ranges::any_of(cans, &BeanDrag::IsHeld);
}

void BurritoUI::ShowHint()
{
    if (IsUsed())
        Hint::Next(NextButton());
    else if (Ref<PanelGoal> panel = List()->Get<PanelGoal>())
        Hint::Drag(List(), Common::MiddleOf(panel->goal));
}

SCENE_TYPE(BurritoUI)
SCENE_TYPE(PanelGoal)
} // namespace Yumvale::Burrito
