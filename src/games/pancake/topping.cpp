/*
 * Toppings are carried over the pancake and handed to its collector, which finds a free place,
 * makes them its children and stacks them by a rising order. Taken removes a topping from that
 * parent again, so a carried one is not among the children that PlaceFor keeps clear of. One that
 * misses shrinks and is destroyed. Once the collector is finished, toppings on it no longer answer
 * to fingers.
 */
#include "games/pancake/topping.h"

#include "toolkit/fingers/free-place.h"

namespace Yumvale::Pancake
{
// By itself it comes around the place of the face, never there.
Vec2 ToppingCollector::PlaceFor(Vec2 wanted) const
{
    constexpr float apart = 0.6f, rim = 1.8f;
    constexpr Vec2 aroundFace{1.5f, 1.05f};
    Vec2 middle = object.Position(), eyes = face->Position();
    bool isSent = IsSentByTap();
    // A tapped topping stays within 1.8 of the middle. One dropped by hand further out, say at
    // 2.1, widens the limit to 2.1, so it isn't pulled inwards.
    auto within = [=, most = isSent ? rim : std::max(rim, glm::distance(wanted, middle))](Vec2 near)
    {
        Vec2 out = (near - eyes) / aroundFace;
        float away = glm::length(out);
        // Inside the ellipse it is pushed out to the rim: 0.75 to the right of the eyes gives away
        // = 0.5, and it lands at 1.5. Right on the eyes there is no direction to divide by, so it
        // goes up.
        if (isSent && away < 1)
            near = eyes + aroundFace * (away > 0 ? out / away : Vec2(0, 1));
        return NearestWithin(near, middle, most);
    };
    return FreePlace(wanted, toppingContainer->Children(), apart, within, Get<Picture>());
}

void ToppingCollector::Lay(ToppingDragger& topping)
{
    Vec2 place = PlaceFor(topping.object.Position());
    topping.object.SetParent(toppingContainer);
    topping.object.MoveTo(Vec3(place, 0), 0.2f);
    topping.Get<Picture>()->order = lastSortingOrder++;
    PlayVaried(spawningClip, 0.8f, true);
    // One that was still in the air when the others were switched off is caught here, and raises
    // no event.
    if (isFinished)
        topping.Get<Collider>()->SwitchOff();
    else
        Raise(toppingAddedEvent);
}

void ToppingCollector::DisableAllToppingsInteraction()
{
    isFinished = true;
    for (const auto& topping : toppingContainer->GetAllInChildren<Collider>())
        topping->SwitchOff();
}

std::optional<Vec2> ToppingDragger::WantedAt() const { return IsOutOfList() ? Held::WantedAt() : std::nullopt; }

void ToppingDragger::Taken()
{
    object.SetParent({}); // else the pancake would keep it among its own
    isOverPancake = false;
    object.ScaleTo(heldScale, 0.2f).Ease(Ease::OutSine);
}

void ToppingDragger::Dragged()
{
    Held::Dragged();
    bool isOver = bool(PancakeBelow());
    // Starts a tween only on the frame that crosses the edge, not on each one.
    if (std::exchange(isOverPancake, isOver) != isOver)
        object.ScaleTo(isOver ? scaleOverPancake : heldScale, 0.2f).Ease(Ease::OutSine);
}

Ref<ToppingCollector> ToppingDragger::PancakeBelow() const
{
    Vec2 middle = object.Position(), reach{0.3f, 0.3f}; // it may hang over the edge a little
    return FoundIn<ToppingCollector>({middle.x - reach.x, middle.y - reach.y, 2 * reach.x, 2 * reach.y});
}

bool ToppingDragger::Used()
{
    Ref<ToppingCollector> pancake = PancakeBelow();
    if (!pancake)
        return false;
    PutDown();
    pancake->Lay(*this);
    if (IsOutOfList())
        Grow(pancake);
    else
        object.ScaleTo(scaleOverPancake, 0.2f).Ease(Ease::OutSine);
    return true;
}

void ToppingDragger::Grow(Ref<ToppingCollector> on)
{
    Get<Collider>()->SwitchOff();
    object.SetScale(0);
    // Asks at the end of the growth, since the collector may have finished during those 0.4
    // seconds.
    object.ScaleTo(scaleOverPancake, 0.4f)
        .Ease(Ease::OutSine)
        .Then([this, on] { Get<Collider>()->SwitchOn(!on->IsFinished()); });
}

void ToppingDragger::Missed()
{
    PlayVaried(disappearClip, 0.85f, true);
    object.ScaleTo(0, 0.3f).Ease(Ease::InBack).Then([this] { Destroy(object); });
}

SCENE_TYPE(ToppingCollector)
SCENE_TYPE(ToppingDragger)
} // namespace Yumvale::Pancake
