/*
 * Waits until all foods in the tank are mashed and then pours the sauce into a bottle. Touches
 * only guide the masher; Mash watches what is left and afterwards plays the pouring as a row of
 * timed steps. waterColor links the two: it colours the stream and the bottle, and Sauce gives it
 * to the caller.
 */
#include "games/barbecue/masch-movment.h"

#include "games/barbecue/sounds.h"
#include "stage/animation.h"
#include "stage/physics.h"
#include "stage/pointer.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/hint.h"

using Common::Hint;

namespace Yumvale::BBQ
{
// Bodies that push each other can get through any wall, and without it the sauce could never be finished.
void SmatchFood::Frame()
{
    // Half sizes around the middle, so the tank reaches from -3.9 to 3.9 in x and from -3.4 to 7.4
    // in y. A food at (4, 0) is outside and comes back to (0, 2).
    constexpr Vec2 middle(0, 2), tank(3.9f, 5.4f);
    Vec2 from = glm::abs(Vec2(object.LocalPosition()) - middle);
    if (from.x < tank.x && from.y < tank.y)
        return;
    object.SetLocalPosition(middle);
    // Otherwise it would keep the speed that drove it out.
    Get<Body>()->SetVelocity({0, 0});
}

Routine MaschMovment::Mash()
{
    Hint::Tap([this] { return FoodLeft(); });
    // The last food can be gone while the masher is still at work, so both are asked.
    co_await Until([this] { return !IsBusy() && !FoodLeft(); });
    Hint::Off();
    // Touches of the tank must not call the masher while the sauce is poured.
    Get<Collider>()->SwitchOff();
    co_await PureBottleAnimation();
}

void MaschMovment::Pressed()
{
    // The press only makes the food bounce; Released asks for the hit.
    if (Ref<SmatchFood> food = Common::FoundAt<SmatchFood>(Pointer::World()))
        food->object.PunchScale({0.12f, 0.12f, 0}, 0.3f);
}

void MaschMovment::Released() { HitNearest(Pointer::World()); }

Ref<Object> MaschMovment::FoodLeft() const
{
    Ref<SmatchFood> food = object.GetInChildren<SmatchFood>();
    return food ? food->object : Ref<Object>();
}

void MaschMovment::Smashed()
{
    PlayCommonSoundSpecific(Clip::SmatchFood, true);
    successes.Climb();
}

Routine MaschMovment::PureBottleAnimation()
{
    ketchapParticle->color = waterColor.WithAlpha(1);
    // Each part keeps its own alpha, so what is see-through stays so in the new colour.
    for (const Ref<Picture>& part : ketchapBtl->GetAllInChildren<Picture>(true))
        part->color = waterColor.WithAlpha(part->color.a);
    Leave(blendLine);
    co_await Seconds(0.6f);
    // Takes 0.8 seconds, but only 0.6 are awaited: the bottle starts to come in just before the
    // tank arrives.
    waterTank->MoveTo(pourPlace->Position(), 0.8f).Ease(Ease::InOutQuad);
    co_await Seconds(0.6f);
    Enter(ketchapBtl);
    co_await Seconds(1);

    ketchapBtl->GetInChildren<Animation>()->Play("Open");
    co_await Seconds(1);
    waterTank->Child("Glass")->TurnTo({0, 0, 100}, 0.5f);
    // The level sinks for 2.6 seconds. The waits up to the tank's leaving add up to 0.4 + 2 + 0.3
    // = 2.7, so it is down just in time; change them together.
    waterLevel->MoveBy({0, -6, 0}, 2.6f).Ease(Ease::Linear);
    co_await Seconds(0.4f);
    PlayCommonSoundSpecific(Clip::SoucePuring);
    ketchapParticle->Play();
    co_await Seconds(2);
    ketchapParticle->Stop();
    co_await Seconds(0.3f); // the last of it still falls
    Leave(waterTank);
    co_await Animate(ketchapBtl, "Close");
    co_await Seconds(1.1f); // to look at it
}

SCENE_TYPE(SmatchFood)
SCENE_TYPE(MaschMovment)
} // namespace Yumvale::BBQ
