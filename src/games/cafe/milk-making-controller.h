// Milkshakes: ice, milk, a flavour and something sweet are mixed, and the glass gets a scoop with toppings.
#pragma once

#include "games/cafe/drink-making-controller.h"

namespace Yumvale::DodozedAzer
{
class MilkMakingController : public DrinkMakingController
{
private:
    Ref<Object> iceCubePlate, iceCube;
    Ref<Object> pourer;                  // above the jar
    Ref<Picture> pouch;                  // what is poured from
    std::vector<Ref<Particles>> streams; // that come out of it

    Routine Cook() override;
    Routine Pour(std::string how, Clip sound);

    SCENE(MilkMakingController, FROM(DrinkMakingController), FIELDS(iceCubePlate, iceCube, pourer, pouch, streams))
};
} // namespace Yumvale::DodozedAzer
