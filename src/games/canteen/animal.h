// An animal at the counter: how it comes, eats and goes.
#pragma once

#include "toolkit/customers/guest.h"

namespace Common
{
class Bites;
}

namespace Yumvale::AnimalCanteen
{
class DragableFoodTopping;

class Animal : public Component
{
public:
    Routine MoveToScene(); // from behind the counter
    Routine Eat(Ref<DragableFoodTopping> food);
    Routine EatFrom(Ref<Object> stick, std::vector<Ref<Object>> pieces);
    bool IsBusy() const { return isEating || guest->IsBusy(); }
    bool HasEaten() const { return isServed && !IsBusy(); } // what was served, not only a piece of fruit
    Routine ShowDisgust();                                  // and waits for something else
    Routine ExitToScene(bool isHappy);

    Ref<Common::Guest> guest;

private:
    float standsAt = -2, exitAt = 18;
    float reachOfBites = 1.4f; // above a pudding: what lies on it is bitten along with it
    bool isEating = false, isServed = false;

    Routine EatOff(Ref<Object> food, std::vector<Ref<Object>> pieces);
    Routine EatBites(Ref<Object> food, Ref<Common::Bites> bites);
    Routine Swallow(Ref<Object> food, float seconds);

    SCENE(Animal, FIELDS(guest, standsAt, exitAt))
};
} // namespace Yumvale::AnimalCanteen
