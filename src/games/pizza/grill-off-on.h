// The oven's button and its bar.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::PizzaMaking
{
class Pizza;

class GrillOffOn : public Component
{
public:
    Routine Bake(Ref<Pizza> pizza); // until the time is up, or the button is tapped

private:
    float maxCookTime = 7;
    Sprite idle, running;
    Ref<Object> grillAnimator; // its heat
    Ref<Object> progressMask;  // uncovers the bar on its way to its parent's middle

    bool isTapped = false;

    void Pressed() override;

    SCENE(GrillOffOn, FIELDS(maxCookTime, idle, running, grillAnimator, progressMask))
};
} // namespace Yumvale::PizzaMaking
