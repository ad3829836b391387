/*
 * Shrinks a mask to nothing, calls back so that the stage can change at that moment, and grows the
 * mask to its full size again.
 */
#include "toolkit/transition.h"

#include "stage/widgets.h"

namespace Pomerix::GameUtilities
{
void Transition::Created()
{
    // The newest one wins: an earlier one is destroyed before this takes its place.
    if (Instance)
        Destroy(Ref<Component>(Instance));
    Instance = this;
    rectTransform = Get<Widget>();
}

void Transition::FirstFrame()
{
    transition->Hide();
    spriteMask->SetScale(Vec3(defScal, 0));
}

float Transition::CutScene(float duration, std::function<void()> OnTransitionTime)
{
    transition->Show();
    spriteMask->ScaleTo(Vec3(0), duration)
        .Then(
            [this, duration, OnTransitionTime = std::move(OnTransitionTime)]
            {
                rectTransform->SetAnchored({0, 0});
                transition->SetScale(218);
                // Before the stage changes, so that the view opens even if that fails.
                spriteMask->ScaleTo(Vec3(defScal, 0), duration);
                if (OnTransitionTime)
                    OnTransitionTime();
            });
    // CutScene returns at once, while the tween has only begun; a duration of 1 gives 2, which the
    // caller can wait for.
    return 2 * duration;
}

SCENE_TYPE(Transition)
} // namespace Pomerix::GameUtilities
