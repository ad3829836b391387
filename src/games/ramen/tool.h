// Tongs, ladle and chopsticks: each brings something from one vessel to the next, three times. Let go near the one
// where it is filled, or, once it is full, near the other, it reaches there by itself; anywhere else it goes back to
// its place. A touch on that vessel calls it, and while it is busy one on itself does, too. Where a tap has sent it to
// be filled, it brings that on to the other vessel without a second one: so a tap on that one is enough, too.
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
    virtual Ref<Collider> Source() const = 0;
    virtual Ref<Collider> Goal() const = 0;
    template <class Vessel> static Ref<Collider> ColliderOf()
    {
        Ref<Vessel> vessel = FindAny<Vessel>();
        return vessel ? vessel->template Get<Collider>() : nullptr;
    }
    template <class Vessel> Ref<Vessel> Over() const
    {
        Vec2 middle = tip->Position();
        Ref<Vessel> below = FoundIn<Vessel>({middle.x - reach, middle.y - reach, 2 * reach, 2 * reach});
        return below || isHeld ? below : FoundAt<Vessel>(Pointer::World());
    }

    void Frame() override;
    void Taken() override { Raise(dragBeginEvent); }
    std::optional<Vec2> WantedAt() const override;
    void Finished() override { Raise(dragEndEvent); }

private:
    Ref<Object> tip;
    float reach = 0.75f; // around it

    bool isWanted = false; // at the next vessel, as soon as it is ready

    static bool IsTouched(Area place);
    bool IsReady() const;
    bool IsCalledToGoal() const; // and has to be filled first
    Ref<Collider> NextVessel() const { return isFull ? Goal() : Source(); }
    bool Used() override;

    SCENE(Tool, FROM(Carried), FIELDS(fillingPlace, emptyingPlace, dragBeginEvent, dragEndEvent, tip, reach))
};
} // namespace Yumvale::Ramen
