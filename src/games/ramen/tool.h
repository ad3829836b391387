// Tongs, ladle and chopsticks: each brings something from one vessel to the next, three times. Let go near the one
// where it is filled, or, once it is full, near the other, it reaches there by itself; anywhere else it goes back to
// its place.
#pragma once

#include "games/ramen/ramen-elements.h"
#include "toolkit/fingers/carrying.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::Ramen
{
class Tool : public Carried
{
protected:
    bool isFull = false;
    Vec3 fillingPlace{0}, emptyingPlace{0}; // where it stands meanwhile
    Ref<GameEvents> dragBeginEvent, dragEndEvent;

    virtual bool Fill() = 0;  // false: there is nothing to be had here
    virtual bool Empty() = 0; // false: nobody takes it here
    template <class Vessel> Ref<Vessel> Over() const
    {
        if (!isHeld && Pointer::Current().mayBeTap) // small children tap: it knows its way
            return FindAny<Vessel>();
        Vec2 middle = tip->Position();
        return FoundIn<Vessel>({middle.x - reach, middle.y - reach, 2 * reach, 2 * reach});
    }

    void Taken() override { Raise(dragBeginEvent); }
    void Released() override;

private:
    Ref<Object> tip;
    float reach = 0.75f; // around it

    bool Used() override { return isFull ? Empty() : Fill(); }

    SCENE(Tool, FROM(Carried), FIELDS(fillingPlace, emptyingPlace, dragBeginEvent, dragEndEvent, tip, reach))
};
} // namespace Yumvale::Ramen
