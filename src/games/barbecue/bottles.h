// What is poured over the skewers: sauce out of bottles, spice out of shakers.
#pragma once

#include "toolkit/pouring/pourer.h"

namespace Yumvale::BBQ
{
class KetchapBBQ : public Common::Pourer
{
public:
    void Fill(Color ketchapColor); // with another sauce

private:
    bool Poured(Object& onto, Vec2 at) override;

    SCENE(KetchapBBQ, FROM(Pourer))
};

class SprinkleCollision : public Common::Pourer
{
    Color NextColor() const;
    bool Poured(Object& onto, Vec2 at) override;

    SCENE(SprinkleCollision, FROM(Pourer))
};
} // namespace Yumvale::BBQ
