#include "toolkit/lists/scroll-snap-arrow-controller.h"

#include "stage/pointer.h"
#include "stage/scene.h"

namespace Common
{
// A finger that has found something already isn't kept waiting.
Routine ScrollSnapArrowController::AutoScroll()
{
    TurnTo(0);
    SetAnswers(false);
    for (int page : {1, 0})
    {
        co_await Seconds(0.5f);
        if (!Pointer::Held())
            TurnTo(page);
    }
    co_await Seconds(0.5f);
    SetAnswers(true);
}

void ScrollSnapArrowController::TurnTo(int page)
{
    currentPanel = std::clamp(page, 0, totalPanels - 1);
    leftButton->object.Show(currentPanel > 0);
    rightButton->object.Show(currentPanel < totalPanels - 1);
    Ref<ScrollView> list = Get<ScrollView>();
    object.StopTweens();
    TweenTo(
        this, float(currentPanel) / float(totalPanels - 1), 0.35f, [list] { return list->Place().x; },
        [list](float place) { list->SetHorizontalPlace(place); })
        .Ease(Ease::InOutSine);
}

void ScrollSnapArrowController::SetAnswers(bool on)
{
    leftButton->SetAnswers(on);
    rightButton->SetAnswers(on);
}

SCENE_TYPE(ScrollSnapArrowController)
} // namespace Common
