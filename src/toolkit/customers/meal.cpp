/*
 * Offers food to the guest below it and has it eaten. Dragged opens the mouth and shrinks the
 * food, Used asks for the bite, and BeEaten or BeSwallowed then go on after Used has returned.
 */
#include "toolkit/customers/meal.h"

#include "toolkit/customers/bites.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/looks/looks.h"

namespace Common
{
void Meal::Dragged()
{
    Carried::Dragged();
    Ref<Guest> guest = isHeld ? DroppedOn<Guest>(object) : Ref<Guest>();
    offered.To(guest);
    BeSmallFor(guest);
}

void Meal::BeSmallFor(Ref<Guest> guest)
{
    // Already as asked: repeated drags before a face neither shrink it again nor overwrite the
    // full size.
    if (bool(guest) == bool(fullSize))
        return;
    Vec3 size = guest ? Whole().Scale() * guest->SizeAtMouth(Whole()) : *fullSize;
    fullSize = guest ? std::optional(Whole().Scale()) : std::nullopt;
    Whole().ScaleTo(size, 0.2f);
}

void Meal::Missed()
{
    BeSmallFor({});
    Carried::Missed();
}

bool Meal::Used()
{
    Ref<Guest> guest = DroppedOn<Guest>(object);
    // TakesBite counts down the appetite, so it is asked once for each drop.
    if (!guest || !guest->TakesBite())
    {
        offered.To({});
        return false;
    }
    offered.Eaten();
    object.GetInChildren<Bites>() ? BeEaten(guest) : BeSwallowed(guest);
    return true;
}

Routine Meal::BeEaten(Ref<Guest> guest)
{
    Ref<Bites> bites = object.GetInChildren<Bites>();
    guest->Eat();
    BeSmallFor(guest);
    Vec2 bitten = bites->Left() > 0 ? Vec2(bites->Next()) : BoundsOf(object).Centre();
    co_await Whole().MoveBy(Vec3(Vec2(guest->BesideMouth()) - bitten, 0), 0.12f);
    // Also true for the last mask: with three of them, three bites send the food home and the
    // fourth ends the meal.
    bool isMoreLeft = bites->Bite();
    Bitten(*guest);
    if (isMoreLeft)
    {
        After(0.3f,
              [this]
              {
                  BeSmallFor({});
                  GoHome(0.2f);
              });
        co_return;
    }
    Eaten();
    Whole().Hide();
}

Routine Meal::BeSwallowed(Ref<Guest> guest)
{
    constexpr float seconds = 0.4f;
    Whole().ScaleTo(0, seconds).Ease(Ease::InQuad);
    co_await Whole().MoveTo(guest->mouth->Position(), seconds);
    guest->Eat();
    Bitten(*guest);
    Eaten();
    Whole().Hide();
}

SCENE_TYPE(Meal)
} // namespace Common
