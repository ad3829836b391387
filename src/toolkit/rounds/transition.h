// The wipe between two stages of a game: it covers the screen, the stage changes, and the view opens again.
//
//     co_await Seconds(Transition::Instance->CutScene(1, [this] { kitchen->Hide(); table->Show(); }));
#pragma once

#include "stage/component.h"
#include "stage/tween.h"

class Widget;

namespace Pomerix::GameUtilities
{
class Transition : public Component
{
public:
    static inline Ref<Transition> Instance;

    // Closes for `duration` and opens for as long; answers the length of both. When the next scene is loaded
    // meanwhile, it begins with the opening. One that rests while it is closed is calmer: it fades, too.
    float CutScene(float duration, std::function<void()> OnTransitionTime = {}, float rest = 0);

private:
    Ref<Object> transition; // what covers the screen, drawn outside the mask
    Ref<Object> spriteMask;
    Ref<Widget> rectTransform;
    Vec2 defScal{10, 10};             // of the mask while the view is open
    static inline float isToOpen = 0; // in so many seconds
    Tween opening;

    void Created() override;
    void FirstFrame() override;
    void Fade(float to, float duration, Ease ease, float delay);
    void Open(float duration, float delay = 0);

    SCENE(Transition, FIELDS(transition, spriteMask))
};
} // namespace Pomerix::GameUtilities
