// What is poured over the skewers: sauce out of bottles, spice out of shakers.
#pragma once

#include "toolkit/pouring/pourer.h"

namespace Yumvale::BBQ
{
class SkewFood;

class KetchapBBQ : public Common::PourerFor<SkewFood>
{
public:
    void Fill(Color ketchapColor); // with another sauce

private:
    void PourOn(SkewFood& food, Vec2 at) override;

    SCENE(KetchapBBQ, FROM(Pourer))
};

class SprinkleCollision : public Common::PourerFor<SkewFood>
{
    Color NextColor() const;
    void PourOn(SkewFood& food, Vec2 at) override;

    SCENE(SprinkleCollision, FROM(Pourer))
};
} // namespace Yumvale::BBQ
