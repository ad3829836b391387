#include "games/ramen/ramen-hand-tutorial-handler.h"

#include "stage/scene.h"
#include "toolkit/hints/patient-hand.h"

namespace Yumvale::Ramen
{
void RamenHandTutorialHandler::FirstFrame()
{
    Area seen = SeenContent();
    Vec3 lower(seen.Centre().x, seen.y + 0.2f * seen.height, 0), upper(lower.x, seen.y + 0.85f * seen.height, 0);
    transform->SetPosition(lower);
    transform->Show();
    uiScrollTutorialTween = Sequence(transform)
                                .Add(transform->MoveTo(upper, 1).Ease(Ease::InOutBack))
                                .Wait(0.2f)
                                .Add(transform->MoveTo(lower, 1).Ease(Ease::InOutBack))
                                .Wait(0.2f)
                                .Loop(forever);
    if (auto hand = transform->Get<Common::PatientHand>())
        hand->Returned.Add(this, &RamenHandTutorialHandler::BeginAtDough);
    After(6, [this] { StartBaseDragIntoMachineTutorial(); }); // who hasn't touched anything needs to see more
}

void RamenHandTutorialHandler::StopUIScrollTutorial()
{
    if (std::exchange(isUIScrollCompleted, true))
        return;
    uiScrollTutorialTween.Stop();
    transform->Hide();
}

void RamenHandTutorialHandler::StartBaseDragIntoMachineTutorial()
{
    if (std::exchange(isBaseDragTutorialStarted, true))
        return;
    StopUIScrollTutorial();
    BeginAtDough();
    endPosition = baseDragPointB->Position();
    transform->Show();
    startDragBase = true;
}

void RamenHandTutorialHandler::BeginAtDough()
{
    elapsedTime = 0;
    startPosition = FirstVisibleDough();
}

void RamenHandTutorialHandler::Frame()
{
    if (!startDragBase)
        return;
    constexpr float wayTime = 2;
    elapsedTime = std::min(elapsedTime + FrameTime(), wayTime);
    transform->SetPosition(Lerp(startPosition, endPosition, elapsedTime / wayTime));
    if (elapsedTime >= wayTime)
        BeginAtDough();
}

void RamenHandTutorialHandler::StopBaseDragIntoMachineTutorial()
{
    startDragBase = false;
    isBaseDragTutorialStarted = true; // it isn't needed any more, even if it was never shown
    baseDragTutorialTween.Stop();
    transform->Hide();
}

Area RamenHandTutorialHandler::SeenContent() const
{
    return content->object.GetInParents<ScrollView>()->Get<Widget>()->WorldRect();
}

Vec3 RamenHandTutorialHandler::FirstVisibleDough() const
{
    Area seen = SeenContent();
    for (const Ref<Object>& entry : content->object.Children())
        if (Vec2 place = entry->Child(0)->Position(); seen.Contains(place))
            return Vec3(place, 0);
    return Vec3(0);
}

SCENE_TYPE(RamenHandTutorialHandler)
} // namespace Yumvale::Ramen
