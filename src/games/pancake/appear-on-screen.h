// A tool that comes into view when it is shown, and can be taken once it is there.
#pragma once

#include "games/pancake/pancake-elements.h"

namespace Yumvale::Pancake
{
class AppearOnScreen : public Component
{
private:
    float x = 0; // where it stays
    float delay = 0;
    Sound appearClip;
    Ref<GameEvents> appearedOnScreenEvent;

    void Enabled() override;

    SCENE(AppearOnScreen, FIELDS(x, delay, appearClip, appearedOnScreenEvent))
};
} // namespace Yumvale::Pancake
