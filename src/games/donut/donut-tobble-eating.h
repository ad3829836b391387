// Tobble eats three donuts: the one that the child has made, and two like it, which wait beside it.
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
    Ref<Object> nextDonuts;
    std::vector<Ref<Object>> nextPlaces;
    Ref<Picture> fillBar;
    Ref<Object> confatyAll, replayBtn;
    Template<Donut> donutDuplicate;
    Ref<Donut> offered; // on the plate
    int countEat = 0;

    void ShowNextDonuts();
    void Offer(Donut& donut);
    void TobbleEatting();
    void CreateDonutOnplate();
    Routine DonutEattingComplete();

    SCENE(DonutTobbleEating, FIELDS(tobbleCharDonut, plate, souceBtlPos, sprincleBtlPos, nextDonuts, nextPlaces,
                                    fillBar, confatyAll, replayBtn))
};
} // namespace Yumvale::DonutMaking
