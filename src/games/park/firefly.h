// Wanders about by night, and flies off another way when it is touched.
#pragma once

#include "stage/component.h"

namespace Yumvale::Park
{
class Firefly : public Component
{
    float xMin = -1, xMax = 1, yMin = -1, yMax = 1; // around its parent
    float movementDuration = 5;
    bool canMove = true;

    void Enabled() override { Fly(); }
    void Pressed() override { Fly(); }
    void Fly();

    SCENE(Firefly, FIELDS(xMin, xMax, yMin, yMax, movementDuration, canMove))
};
} // namespace Yumvale::Park
