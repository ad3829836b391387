// When a customer has left: the car takes the empty dish, and brings a sponge for the crumbs and a spray for the
// bubbles that the sponge has made.
#pragma once

#include "toolkit/rounds/steps.h"

namespace Yumvale::DodozedAzer
{
class DiningTable;
class Sponge;
class Spray;

class CleaningCar : public Common::Steps
{
public:
    Routine PlayCleanningProcess(Ref<Object> dish);

private:
    Ref<Object> car, cleaningCarPlate; // where the dish stands on it
    Ref<Sponge> sponge;
    Ref<Spray> spray;
    Ref<DiningTable> diningTable;
    Template<Object> blastConfeti;

    SCENE(CleaningCar, FIELDS(car, cleaningCarPlate, sponge, spray, diningTable, blastConfeti))
};
} // namespace Yumvale::DodozedAzer
