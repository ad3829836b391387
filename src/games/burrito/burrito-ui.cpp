#include "games/burrito/burrito-ui.h"

#include "toolkit/hints/hint.h"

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
    std::erase(inUse, nullptr);
    BtnTapEnable(inUse.empty());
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
