// A soap bubble on the table.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::DodozedAzer
{
class Bubbles : public Component
{
public:
    bool IsLeft() const { return !isBursting; }
    void Burst(float seconds); // until it has faded

private:
    bool isBursting = false;

    void Created() override;

    SCENE(Bubbles)
};
} // namespace Yumvale::DodozedAzer
