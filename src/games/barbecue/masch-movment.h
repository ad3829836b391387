// The tank in which foods become sauce: a masher comes down on each that the child touches, the liquid rises and takes
// on its colour. When all are mashed, the tank pours the sauce into a bottle.
#pragma once

#include "stage/drawing.h"
#include "toolkit/rounds/steps.h"

class Animation;

namespace Yumvale::BBQ
{
class SmatchFood : public Component
{
public:
    Event<SmatchFood&> Chosen;
    Color FruitSmatchColor; // of its juice

    void SmatchEffect(); // bursts, and is gone

private:
    Template<Particles> particle1, particle2;

    void Pressed() override { object.PunchScale({0.12f, 0.12f, 0}, 0.3f); }
    void Released() override { Chosen(*this); }
    void Frame() override;

    SCENE(SmatchFood, FIELDS(FruitSmatchColor, particle1, particle2))
};

class MaschMovment : public Common::Steps
{
public:
    Routine Mash(); // all foods, until the sauce is in its bottle
    Color Sauce() const { return waterColor; }

private:
    std::vector<Ref<SmatchFood>> foods;
    Ref<Object> parentBlend; // goes sideways
    Ref<Object> blendLine;   // goes down
    bool isActive = false;   // ready for the next one

    Ref<Object> waterTank, waterLevel, pourPlace;
    Ref<Picture> waterSprite;
    Ref<Animation> waterAnimator;
    Ref<Particles> ketchapParticle;
    Color waterColor{1, 1, 1, 1};
    float rise = 0.3f; // for each food

    Ref<Object> ketchapBtl;

    void SmatchFoodPosition(SmatchFood& food) { HitThePosition(food); }
    Routine HitThePosition(Ref<SmatchFood> food);
    void Mix(Color juice);
    Ref<Object> FoodLeft() const;
    Routine PureBottleAnimation();

    SCENE(MaschMovment, FIELDS(foods, parentBlend, blendLine, waterTank, waterLevel, pourPlace, waterSprite,
                               waterAnimator, ketchapParticle, rise, ketchapBtl))
};
} // namespace Yumvale::BBQ
