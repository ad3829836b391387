/*
 * Lets a held spoon empty its batter into a waffle maker. Used looks for a maker near the spoon or
 * under the pointer and starts PourInto, a coroutine that locks the spoon, moves it to the maker,
 * fills the mould and sends it home. The callback handed to GoHome starts the manager's next step,
 * BowlActivity.
 */
#include "games/waffle/waffle-spoon.h"

#include "games/waffle/waffle-maker.h"
#include "games/waffle/waffle-manager.h"
#include "stage/pointer.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/hint.h"

using Common::FoundAt;
using Common::Hint;

namespace Yumvale::Waffle
{
void WaffleSpoon::IsCollider(bool isEnabled)
{
    if (coll)
        coll->SwitchOn(isEnabled);
}

void WaffleSpoon::AssignColorToParticle()
{
    if (particle && sauce)
        particle->color = sauce->color;
}

void WaffleSpoon::PlayAnimation(ENUM::AnimationName clipName)
{
    if (anim)
        anim->Play(NameOf(clipName));
}

bool WaffleSpoon::Used()
{
    constexpr Vec3 toBatter{-1.5f, 0.5f, 0}; // from where it is held
    Ref<WaffleMaker> maker = FoundAt<WaffleMaker>(object.ToWorld(toBatter));
    if (!maker)
        maker = FoundAt<WaffleMaker>(Pointer::World()); // small hands don't aim
    if (maker)
        PourInto(maker);
    // True says only that a maker was found; Used doesn't wait for the pouring.
    return bool(maker);
}

Routine WaffleSpoon::PourInto(Ref<WaffleMaker> maker)
{
    // Cleared before the first wait, so that the spoon can't be carried off while it moves and
    // pours.
    canBeCarried = false;
    Hint::Off();
    PlayCommonSound(Clip::Landed);
    PlayCommonSound(Clip::BatterPours, false, 0.3f);
    co_await object.MoveTo(maker->object.ToWorld(Vec3(3, -0.5f, 0)), 0.3f);
    PlayAnimation(ENUM::AnimationName::Tap);
    maker->FillLiquid(sauce->color);
    co_await Seconds(1);
    GoHome(0.5f, [] { WaffleManager::Instance->BowlActivity(); });
}

SCENE_TYPE(WaffleSpoon)
} // namespace Yumvale::Waffle
