// Can be carried to one place alone: the plate to the table, the oil to the pan, the food to the customer, whose mouth
// opens when it comes near. A touch on that place calls it. Steps::Carry puts it onto a thing for as long as that is
// wanted.
#pragma once

#include "toolkit/fingers/carrying.h"

namespace Common
{
class Delivery : public Carried
{
public:
    Ref<Object> goal;
    bool hasArrived = false;

private:
    std::optional<Vec2> WantedAt() const override;
    void Frame() override;
    void Dragged() override;
    bool Used() override;

    SCENE(Delivery, FROM(Carried))
};

// Small hands don't aim: near enough is on it.
bool LiesOn(const Object& thing, const Object& target);
} // namespace Common
