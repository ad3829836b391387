// Grains, shreds or stars that fall onto the food as soon as they are shown: one after the other, and the last ones
// together.
#pragma once

#include "toolkit/pouring/grains.h"

namespace Yumvale::DodozedAzer
{
class ToppingSplash : public Common::Grains
{
public:
    ToppingSplash() { count = 25, steps = 1; }

private:
    float first = 0.25f, apart = 0; // seconds
    int together = 5;
    float pause = 0.5f; // before those

    void FirstFrame() override { Grow(); }
    float FallsAfter(int grain, int of) const override;

    SCENE(ToppingSplash, FROM(Grains), FIELDS(first, apart, together, pause))
};
} // namespace Yumvale::DodozedAzer
