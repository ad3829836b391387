/*
 * Brings milk to the guests, who drink from one glass in turn. WantedAt leads to the nearest guest
 * who has not drunk and is not busy. Used takes the drop only if the guest accepts a drink, and
 * starts BeDrunkBy, which runs on after Used has returned.
 */
#include "games/biscuit/cream-biscuit-milk-glass.h"

#include "games/biscuit/clip.h"
#include "stage/animation.h"
#include "toolkit/customers/guest.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::CreamBiscuits
{
std::optional<Vec2> CreamBiscuitMilkGlass::WantedAt() const
{
    auto guests = FindAll<Common::Guest>();
    std::erase_if(guests, [](const auto& guest) { return guest->HasDrunk() || guest->IsBusy(); });
    Vec2 shown = Carried::WantedAt().value_or(Vec2(object.Position()));
    Ref<Common::Guest> next = Common::NearestOf(guests, shown);
    return next ? Common::MiddleInView(next->object) : std::nullopt;
}

bool CreamBiscuitMilkGlass::Used()
{
    auto guest = Common::DroppedOn<Common::Guest>(object);
    if (!guest || !guest->TakesDrink())
        return false;
    BeDrunkBy(guest);
    return true;
}

Routine CreamBiscuitMilkGlass::BeDrunkBy(Ref<Common::Guest> guest)
{
    constexpr float sinks = 2.5f;
    guest->Eat("Drink");
    Ref<Animation> drinks = guest->who->Get<Animation>();
    // One pass fills the 2.5 seconds: a clip of 5 seconds plays at speed 2.
    drinks->speed = drinks->Length("Drink") / sinks; // until its share is gone
    for (float swallow : {0.2f, 0.8f, 1.4f, 2.f})
        PlayCommonSoundSpecific(Clip::MilkDrunk, true, swallow);
    object.TurnTo({0, 0, 24}, 0.2f);
    co_await object.MoveTo(guest->mouth->Position() + Vec3(0.5f, -1, 0), 0.2f);
    // Counted from the full glass, not from the last level: -0.45, then -0.9, then -1.35.
    co_await milkLevel->MoveLocalYTo(-0.45f * float(++drinkCount), sinks);
    drinks->speed = 1;
    object.TurnTo({0, 0, 0}, 0.3f);
    GoHome();
}

SCENE_TYPE(CreamBiscuitMilkGlass)
} // namespace Yumvale::CreamBiscuits
