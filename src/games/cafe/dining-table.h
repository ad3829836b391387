// Where the customers sit. While they eat, crumbs grow on it.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::DodozedAzer
{
class DiningTable : public Component
{
public:
    void Lay(Object& dish);         // where it is eaten from
    void Crumble();                 // a little more with every bite
    Ref<Object> dinningPlate;       // the place of the plate
    void MessyClearOnDiningTable(); // the crumbs fade

private:
    std::vector<Ref<Object>> crumbs;
    float growth = 0.25f; // a bite
    int bites = 0;

    SCENE(DiningTable, FIELDS(dinningPlate, crumbs, growth))
};
} // namespace Yumvale::DodozedAzer
