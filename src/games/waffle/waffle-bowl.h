// The mixing bowl. An ingredient comes with a ladle, which stirs whatever the bottles pour in; a spoon takes the batter
// to the waffle maker.
#pragma once

#include "games/waffle/clip.h"
#include "stage/animation.h"
#include "stage/drawing.h"

namespace Yumvale::Waffle
{
class WaffleMaker;

struct Batter
{
    Color color;
    ENUM::Color colorType = ENUM::Color::None; // of the waffle that is baked with it
    Sprite bits;                               // of the ingredient
};

class WaffleSpoon : public Component
{
public:
    void Take(const Batter& newBatter);
    Routine PourInto(Ref<WaffleMaker> maker); // and back to the bowl

private:
    Ref<Animation> anim;
    Ref<Picture> sauce;
    Ref<Particles> particle;
    Batter batter;

    SCENE(WaffleSpoon, FIELDS(anim, sauce, particle))
};

class WaffleBowl : public Component
{
public:
    Event<bool> Pours; // a bottle does, or has done so

    void TakeIngredient(Sprite ladleWithIt, Sprite bits);
    bool HasIngredient() const { return ladle->object.IsShown(); }
    Routine BottleActivity(Sprite body, Color color, ENUM::Color colorType);
    void Stir();
    Ref<WaffleSpoon> GiveSpoon(); // in place of all that filled it

private:
    Ref<WaffleSpoon> spoon;
    Ref<Object> groceries; // around it while it is filled
    Ref<Picture> ladle, liquid, bottleBody, bottleWater;
    Ref<Particles> bottleParticle;
    Ref<Animation> anim, bottleAnim;
    Batter batter;

    void Pressed() override;
    void Blend(); // what has just been poured in

    SCENE(WaffleBowl,
          FIELDS(spoon, groceries, ladle, liquid, bottleBody, bottleWater, bottleParticle, anim, bottleAnim),
          CALLS(Stir, Blend))
};
} // namespace Yumvale::Waffle
