// Grains, shreds or stars that fall onto the food as soon as they are shown.
#pragma once

#include "toolkit/pouring/grains.h"

namespace Yumvale::DodozedAzer
{
class ToppingSplash : public Common::Grains
{
public:
    ToppingSplash() { count = 25, steps = 1, seconds = 0.75f; }

private:
    void FirstFrame() override { Grow(); }

    SCENE(ToppingSplash, FROM(Grains))
};
} // namespace Yumvale::DodozedAzer
