// Wobbles when it is touched: every touch shall be answered, also where there is nothing to do.
//
//     { "name": "Plate", "circle": 2.5, "Wobble": { "thing": "Pancake", "clip": "common/boing" } }
#pragma once

#include "stage/component.h"

namespace Common
{
class Wobble : public Component
{
private:
    Ref<Object> thing; // instead of its own object
    float strength = 0.06f;
    Sound clip; // else a soft one

    void Pressed() override;
    void WidgetDown(PointerEvent&) override { Pressed(); }

    SCENE(Wobble, FIELDS(thing, strength, clip))
};
} // namespace Common
