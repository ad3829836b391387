// Where the burger stands: a new bun falls there at the beginning, and whenever one has been eaten. The first one comes
// with some layers, so that the monster needn't wait.
#pragma once

#include "games/monster/fridge-food-list.h"
#include "stage/component.h"

namespace Yumvale::RadararEdiziz
{
class BaseBurger;
class MonsterController;
class SaltPepperPanelController;

class BaseBurgerController : public Component
{
private:
    Template<BaseBurger> burgerPrefab;
    Ref<FridgeFoodListSO> foodListSO;
    int firstLayers = 9;
    Ref<MonsterController> monster;
    Ref<SaltPepperPanelController> saltPepper;
    bool isFirstBurgerAte = false;

    void Created() override { CreateBurger(); }
    Routine CreateBurger();
    void FirstBurgerSpawn(BaseBurger& burger);
    void DestroyBurger();

    SCENE(BaseBurgerController, FIELDS(burgerPrefab, foodListSO, firstLayers, monster, saltPepper))
};
} // namespace Yumvale::RadararEdiziz
