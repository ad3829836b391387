/*
 * Gives a look at the second page whenever the list is enabled, and turns pages for the arrows
 * after that. A finger laid on the list cuts the look short, which a step at the start of the
 * frame checks for all such lists. The routine still runs on to its end, and only there do the
 * arrows answer again.
 */
#include "toolkit/lists/scroll-snap-arrow-controller.h"

#include "stage/pointer.h"
#include "stage/scene.h"
#include "stage/time/frame.h"

namespace Common
{
Routine ScrollSnapArrowController::AutoScroll()
{
    isShowing = true;
    TurnTo(0);
    SetAnswers(false);
    for (int page : {1, 0})
    {
        co_await Seconds(0.5f);
        // After a finger has ended the look, the waits go on but no page turns.
        if (isShowing)
            TurnTo(page);
    }
    co_await Seconds(0.5f);
    isShowing = false;
    SetAnswers(true);
}

void ScrollSnapArrowController::EndShowingUnder(Vec2 finger)
{
    if (!isShowing || !Get<Widget>()->Contains(finger))
        return;
    isShowing = false;
    TurnTo(0);
    // Finishes the tween that TurnTo has just begun, so the finger meets the first page now and
    // not 0.35 seconds later.
    object.CompleteTweens();
}

void ScrollSnapArrowController::TurnTo(int page)
{
    currentPanel = std::clamp(page, 0, totalPanels - 1);
    leftButton->object.Show(currentPanel > 0);
    rightButton->object.Show(currentPanel < totalPanels - 1);
    Ref<ScrollView> list = Get<ScrollView>();
    object.StopTweens();
    // Three pages lie at 0, 0.5 and 1. There must be at least two, or this divides by zero.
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

namespace
{
void HearFinger()
{
    if (Pointer::First().pressed)
        for (const Ref<ScrollSnapArrowController>& list : FindAll<ScrollSnapArrowController>())
            list->EndShowingUnder(Pointer::First().World());
}

FrameStep hearFinger(Phase::Start, &HearFinger); // before the list answers it
} // namespace
} // namespace Common
