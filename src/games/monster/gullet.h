// The inside of the monster's mouth reaches from the lower jaw to the upper one, however far these are apart.
#pragma once

#include "stage/component.h"

namespace Yumvale::RadararEdiziz
{
class Gullet : public Component
{
private:
    Ref<Object> lower, upper;
    float below = 0.6f, above = 0.6f; // that it goes on behind them

    void LateFrame() override;

    SCENE(Gullet, FIELDS(lower, upper, below, above))
};
} // namespace Yumvale::RadararEdiziz
