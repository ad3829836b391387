// Can be carried to one place: the plate to the table, the food to the customer, the empty plate to the cleaning car.
// Steps::Carry puts it onto a thing for as long as that is wanted.
#pragma once

#include "toolkit/fingers/carrying.h"

namespace Yumvale::DodozedAzer
{
class EatingFood : public Common::Carried
{
public:
    Ref<Object> goal;
    bool hasArrived = false;

private:
    void Taken() override;
    void Dragged() override;
    bool Used() override;
    void Missed() override { GoHome(0.2f); }

    SCENE(EatingFood, FROM(Carried))
};
} // namespace Yumvale::DodozedAzer
