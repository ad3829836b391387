// Tobble eats three donuts, each in one bite: the one that the child has made, and two like it, which grow on the
// plate.
#pragma once

#include "toolkit/rounds/steps.h"

class Picture;

namespace Yumvale::DonutMaking
{
class Donut;
class TobbleCharDonut;

class DonutTobbleEating : public Common::Steps
{
public:
    Routine ActiveAll(Ref<Donut> donut);

private:
    Ref<TobbleCharDonut> tobbleCharDonut;
    Ref<Object> plate, souceBtlPos, sprincleBtlPos;
    Ref<Picture> fillBar;
    Ref<Object> confatyAll, replayBtn;
    Template<Donut> donutDuplicate;
    Ref<Donut> offered; // on the plate
    int countEat = 0;

    void Offer(Donut& donut);
    void TobbleEatting();
    void CreateDonutOnplate();
    Routine DonutEattingComplete();

    SCENE(DonutTobbleEating,
          FIELDS(tobbleCharDonut, plate, souceBtlPos, sprincleBtlPos, fillBar, confatyAll, replayBtn))
};
} // namespace Yumvale::DonutMaking
