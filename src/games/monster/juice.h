// Bring the finished drinks to the table, each in the place of the one before: juice jumps up from below, soup comes
// down.
#pragma once

#include "stage/component.h"

namespace Yumvale::RadararEdiziz
{
class DragFood;
class MonsterController;

class DrinkMaker : public Component
{
protected:
    Ref<Object> target; // where it stands
    Ref<MonsterController> monster;

    DragFood& Serve(Color color, Vec3 from);

private:
    Template<DragFood> juicePrefab;
    Ref<DragFood> drink;

    SCENE(DrinkMaker, FIELDS(target, monster, juicePrefab))
};

class Juice : public DrinkMaker
{
public:
    void NewJuiceBottleCreate(Color color);

    SCENE(Juice, FROM(DrinkMaker))
};

class Soup : public DrinkMaker
{
public:
    void CreateNewSoup(Color color);

    SCENE(Soup, FROM(DrinkMaker))
};
} // namespace Yumvale::RadararEdiziz
