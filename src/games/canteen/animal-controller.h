// Who comes next: all of them once, in any order, then again in the same one.
#pragma once

#include "games/canteen/animal.h"

namespace Yumvale::AnimalCanteen
{
class AnimalController : public Component
{
public:
    Routine CreateAnimal();

    Ref<Animal> currentAnimal;

private:
    std::vector<Template<Animal>> allAnimals;
    size_t count = 0;

    void Created() override { Shuffle(allAnimals); }

    SCENE(AnimalController, FIELDS(allAnimals))
};
} // namespace Yumvale::AnimalCanteen
