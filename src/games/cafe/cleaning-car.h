// When a customer has left: the car takes the empty dish, and brings a sponge for the crumbs and a spray for the foam.
#pragma once

#include "games/cafe/steps.h"

namespace Yumvale::DodozedAzer
{
class CleaningCar : public Steps
{
public:
    Routine PlayCleanningProcess(Ref<Object> dish);

private:
    Ref<Object> car, cleaningCarPlate; // where the dish stands on it

    SCENE(CleaningCar, FIELDS(car, cleaningCarPlate))
};
} // namespace Yumvale::DodozedAzer
