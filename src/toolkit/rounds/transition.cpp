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

float Transition::CutScene(float duration, std::function<void()> OnTransitionTime, float rest)
{
    opening.Stop();
    ::Fade::Of(object).answers = true; // it covers the old stage for fingers from now on, for the eye little by little
    transition->Show();
    transition->Get<Picture>()->color.a = rest > 0 ? 0 : 1;
    Fade(1, duration, Ease::OutSine, 0);
    spriteMask->ScaleTo(Vec3(0), duration)
        .Then(
            [this, duration, rest, OnTransitionTime = std::move(OnTransitionTime)]
            {
                isToOpen = duration;
                // Before the stage changes, so that the view opens even if that fails.
                Open(duration, rest);
                if (rest > 0)
                    Fade(0, duration, Ease::InQuint, rest);
                if (OnTransitionTime)
                    OnTransitionTime();
            });
    return 2 * duration + rest;
}

void Transition::Fade(float to, float duration, Ease ease, float delay)
{
    transition->Get<Picture>()->FadeTo(to, duration).Ease(ease).Delay(delay);
}

// Then the cover is gone: it costs as much to draw as a whole game, also when its hole is larger than the view.
void Transition::Open(float duration, float delay)
{
    ::Fade::Of(object).answers = false;
    rectTransform->SetAnchored({0, 0});
    transition->SetScale(218);
    transition->Show(duration > 0);
    opening = spriteMask->ScaleTo(Vec3(defScal, 0), duration)
                  .Delay(delay)
                  .Then(
                      [this]
                      {
                          isToOpen = 0;
                          transition->Hide();
                      });
}

SCENE_TYPE(Transition)
} // namespace Pomerix::GameUtilities
