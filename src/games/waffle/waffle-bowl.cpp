/*
 * Gathers a batter, stirs it and passes it on with a spoon. The batter fills up in parts: an
 * ingredient sets its bits, a bottle its colors. GiveSpoon copies the result to the spoon, which
 * carries it to the waffle maker.
 */
#include "games/waffle/waffle-bowl.h"

#include "games/waffle/waffle-maker.h"
#include "stage/pointer.h"

namespace Yumvale::Waffle
{
void WaffleBowl::TakeIngredient(Sprite ladleWithIt, Sprite bits)
{
    PlayCommonSound(Clip::Landed);
    ladle->sprite = std::move(ladleWithIt);
    ladle->object.Show();
    batter.bits = std::move(bits);
}

Routine WaffleBowl::BottleActivity(Sprite body, Color color, ENUM::Color colorType)
{
    // Listeners get true here and false once the bottle is hidden again, after the length of its
    // clip.
    Pours(true);
    PlayCommonSound(Clip::BottleLanded);
    bottleBody->sprite = body;
    // The liquid in the bowl keeps its old color for now; Blend gives it the new one.
    bottleWater->color = bottleParticle->color = batter.color = color;
    batter.colorType = colorType;
    bottleAnim->object.Show();
    co_await Seconds(bottleAnim->Length("Open"));
    bottleAnim->object.Hide();
    Pours(false);
}

void WaffleBowl::Blend()
{
    liquid->color = batter.color;
    Stir();
}

void WaffleBowl::Stir()
{
    PlayCommonSound(Clip::Stir);
    anim->Play("Rotation");
}

// ---- The spoon ----

Ref<WaffleSpoon> WaffleBowl::GiveSpoon()
{
    // Hiding the ladle also makes HasIngredient return false.
    for (const Ref<Object>& thing : {Ref<Object>(ladle->object), Ref<Object>(bottleAnim->object), groceries})
        thing->Hide();
    liquid->color = batter.color; // also of what was still pouring when it left
    spoon->object.Show();
    spoon->Take(batter);
    return spoon;
}

// Whoever touches the batter means the spoon in it.
void WaffleBowl::Pressed()
{
    if (spoon->object.IsShown())
        Pointer::HandTo(spoon->object);
}

void WaffleSpoon::Take(const Batter& newBatter)
{
    batter = newBatter;
    sauce->color = particle->color = batter.color;
}

Routine WaffleSpoon::PourInto(Ref<WaffleMaker> maker)
{
    PlayCommonSound(Clip::BatterPours, false, 0.3f);
    // Waits for the spoon to arrive before it tips and the maker fills.
    co_await object.MoveTo(maker->spoonPlace->Position(), 0.3f);
    anim->Play("Tap");
    maker->FillLiquid(batter);
    co_await Seconds(anim->Length("Tap"));
    // Local zero is the spoon's resting place under its parent.
    co_await object.MoveLocalTo(Vec3(0), 0.5f);
}

SCENE_TYPE(WaffleBowl)
SCENE_TYPE(WaffleSpoon)
} // namespace Yumvale::Waffle
