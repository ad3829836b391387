// The oven's button and its bar.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::PizzaMaking
{
class Pizza;

class GrillOffOn : public Component
{
public:
    Routine Bake(Ref<Pizza> pizza); // from one tap on the button until the time is up, or another tap

private:
    float maxCookTime = 7;
    Sprite idle, running;
    Ref<Object> grillAnimator; // its heat
    Ref<Object> progressMask;  // uncovers the bar on its way to its parent's middle

    bool isTapped = false;

    void Pressed() override;
    Routine AwaitTap();

    SCENE(GrillOffOn, FIELDS(maxCookTime, idle, running, grillAnimator, progressMask))
};
} // namespace Yumvale::PizzaMaking
