// A bottle or a shaker that a finger carries over the food. There it hangs upside down, and what falls out of it lands
// on whatever takes it:
//
//     class Ketchup : public Common::PourerFor<Donut>
//     {
//         void PourOn(Donut& donut, Vec2 at) override { donut.AddSauce(Contents(), at); }
//         SCENE(Ketchup, FROM(Pourer))
//     };
//
//     { "template": "common/SqueezeBottle", "color": "#f4524a", "Ketchup": {} }
//
// Common::Refill lets another one grow in its place. What lies on the food then are Common::Grains.
#pragma once

#include "toolkit/fingers/carrying.h"
#include "toolkit/fingers/found-at.h"

class Particles;

namespace Common
{
class Pourer : public Held
{
protected:
    // True when that thing takes it: it gets more after `again` seconds.
    virtual bool Poured(Object& onto, Vec2 at) = 0;
    bool HasPoured() const { return !isFresh; } // since it was taken
    Color Contents() const; // the bottle's colour, or that of its stream where the bottle has a look of its own

    Ref<Particles> stream;  // at its mouth: its first one unless set
    Sound pouring;          // each time that something comes out
    bool isShaken = true;   // after its first drops; else it pours by itself onto whatever takes it
    bool isEmpty = false;   // nothing comes out any more
    bool comesBack = false; // to its place, unless it is empty; else it falls away
    float again = 0.5f;     // seconds
    float reach = 1.5f;     // units below its mouth

    void Pressed() override;
    void Dragged() override;
    void Finished() override;
    Stroke StrokeThere() const override { return Stroke::Shaken(1.5f, {0, 1.2f}); }
    bool Used() override { return false; }
    void Missed() override;
    void Forgotten() override;

private:
    struct Wet
    {
        Ref<Object> thing;
        double until;
    };
    std::vector<Wet> wet;
    bool isFresh = true;  // nothing has come out since it was taken
    float flows = 0;      // seconds to go
    float lastHeight = 0; // when it was carried there
    float upright = 0;    // its angle at rest

    void HangDown();
    void Shake();
    void Flow(bool on);
    void LetFall();

    SCENE(Pourer, FROM(Held), FIELDS(stream, pouring, isShaken, isEmpty, comesBack, again, reach))
};

// One kind of thing takes it, and as much as there is.
template <class Target> class PourerFor : public Pourer
{
protected:
    virtual void PourOn(Target& target, Vec2 at) = 0;
    std::optional<Vec2> WantedAt() const override
    {
        std::optional<Vec2> shown = Pourer::WantedAt();
        return shown ? shown : PlaceOfNearest<Target>(object.Position());
    }

private:
    bool Poured(Object& onto, Vec2 at) override
    {
        Ref<Target> target = onto.Get<Target>();
        if (target)
            PourOn(*target, at);
        return bool(target);
    }
};
} // namespace Common
