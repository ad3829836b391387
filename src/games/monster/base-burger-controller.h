// Where the burger stands: a new bun falls there at the beginning, and whenever one has been eaten. The first one comes
// with some layers, so that the monster needn't wait.
#pragma once

#include "games/monster/fridge-food-list.h"
#include "stage/component.h"

namespace Yumvale::RadararEdiziz
{
class BaseBurger;

class BaseBurgerController : public Component
{
private:
    Template<BaseBurger> burgerPrefab;
    Ref<FridgeFoodListSO> foodListSO;
    int firstLayers = 9;
    Ref<Object> monsterMouth;
    bool isFirstBurgerAte = false;

    void Created() override;
    Routine CreateBurger();
    void FirstBurgerSpawn(BaseBurger& burger);
    void DestroyBurger();

    SCENE(BaseBurgerController, FIELDS(burgerPrefab, foodListSO, firstLayers, monsterMouth))
};
} // namespace Yumvale::RadararEdiziz
