#include "toolkit/rounds/transition.h"

#include "stage/widgets.h"

namespace Pomerix::GameUtilities
{
void Transition::Created()
{
    if (Instance)
        Destroy(Ref<Component>(Instance));
    Instance = this;
    rectTransform = Get<Widget>();
}

void Transition::FirstFrame()
{
    spriteMask->SetScale(Vec3(0));
    Open(std::exchange(isToOpen, 0.f));
}

float Transition::CutScene(float duration, std::function<void()> OnTransitionTime)
{
    transition->Show();
    spriteMask->ScaleTo(Vec3(0), duration)
        .Then(
            [this, duration, OnTransitionTime = std::move(OnTransitionTime)]
            {
                isToOpen = duration;
                // Before the stage changes, so that the view opens even if that fails.
                Open(duration).Then([] { isToOpen = 0; });
                if (OnTransitionTime)
                    OnTransitionTime();
            });
    return 2 * duration;
}

Tween Transition::Open(float duration)
{
    rectTransform->SetAnchored({0, 0});
    transition->SetScale(218);
    transition->Show(duration > 0);
    return spriteMask->ScaleTo(Vec3(defScal, 0), duration);
}

SCENE_TYPE(Transition)
} // namespace Pomerix::GameUtilities
