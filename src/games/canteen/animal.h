// An animal at the counter: how it comes, eats and goes.
#pragma once

#include "toolkit/customers/guest.h"

namespace Yumvale::AnimalCanteen
{
class DragableFoodTopping;

class Animal : public Component
{
public:
    Routine MoveToScene(); // from behind the counter
    Routine Eat(Ref<DragableFoodTopping> food);
    bool HasEaten() const { return isServed && !guest->IsBusy(); } // what was served, not only a piece of fruit
    Routine ShowDisgust();                                         // and waits for something else
    Routine ExitToScene(bool isHappy);

    Ref<Common::Guest> guest;

private:
    float standsAt = -2, exitAt = 18;
    bool isServed = false;

    SCENE(Animal, FIELDS(guest, standsAt, exitAt))
};
} // namespace Yumvale::AnimalCanteen
