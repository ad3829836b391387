#include "games/canteen/animal-controller.h"

namespace Yumvale::AnimalCanteen
{
Routine AnimalController::CreateAnimal()
{
    if (currentAnimal) // still on its way out
        Destroy(currentAnimal->object);
    currentAnimal = Create(InTurn(allAnimals, count++));
    co_await currentAnimal->MoveToScene();
}

SCENE_TYPE(AnimalController)
} // namespace Yumvale::AnimalCanteen
