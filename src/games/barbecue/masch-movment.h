// The tank in which foods become sauce: a masher comes down on each that the child touches, and follows a finger that
// strokes over them. A touch of the masher, or of the tank beside the foods, means the nearest one. When all are
// mashed, the tank pours the sauce into a bottle.
#pragma once

#include "toolkit/pouring/masher.h"
#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::BBQ
{
class SmatchFood : public Common::MashedFood
{
private:
    void Frame() override;

    SCENE(SmatchFood, FROM(MashedFood))
};

class MaschMovment : public Common::Masher
{
public:
    Routine Mash(); // all foods, until the sauce is in its bottle
    Color Sauce() const { return waterColor; }

private:
    Ref<Object> waterTank, pourPlace;
    Ref<Particles> ketchapParticle;
    Ref<Object> ketchapBtl;
    Common::Ladder successes;

    void Pressed() override;
    void Released() override;
    void Smashed() override;
    Ref<Object> FoodLeft() const;
    Routine PureBottleAnimation();

    SCENE(MaschMovment, FROM(Masher), FIELDS(waterTank, pourPlace, ketchapParticle, ketchapBtl))
};
} // namespace Yumvale::BBQ
