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
    Ref<Picture> milk;                   // that runs out of it
    std::vector<Ref<Particles>> streams; // or what falls

    Ref<MenuFood> honey;    // the other sweet is chocolate:
    Ref<Picture> chocolate; // it jumps

    Routine Cook() override;
    Routine AppearChocolate();
    Routine Pour(std::string how);

    SCENE(MilkMakingController, FROM(DrinkMakingController),
          FIELDS(iceCubePlate, iceCube, pourer, pouch, milk, streams, honey, chocolate))
};
} // namespace Yumvale::DodozedAzer
