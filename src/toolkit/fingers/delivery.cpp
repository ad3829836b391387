/*
 * Brings a carried thing to its one goal. Until it has arrived, a touch on the goal can call it;
 * an eater there opens its mouth while the thing is near, and on release Used decides whether it
 * has arrived or goes home.
 */
#include "toolkit/fingers/delivery.h"

#include "stage/pointer.h"
#include "toolkit/customers/eater.h"
#include "toolkit/fingers/found-at.h"

namespace Common
{
std::optional<Vec2> Delivery::WantedAt() const
{
    auto eater = goal->Get<Eater>();
    return eater && eater->IsBusy() ? std::nullopt : MiddleInView(*goal);
}

void Delivery::Frame()
{
    if (!hasArrived && !Pointer::HasPressedThing()) // such as a customer, who giggles
        ComeTo(*goal);
}

void Delivery::Dragged()
{
    // Moves the thing first, so that LiesOn judges its new place.
    Carried::Dragged();
    if (auto eater = goal->Get<Eater>())
        eater->OpenMouth(isHeld && LiesOn(object, *goal));
}

bool Delivery::Used()
{
    auto eater = goal->Get<Eater>();
    hasArrived = LiesOn(object, *goal) && !(eater && eater->IsBusy());
    if (eater && !hasArrived)
        eater->OpenMouth(false);
    return hasArrived;
}

bool LiesOn(const Object& thing, const Object& target)
{
    constexpr float nearEnough = 0.7f;
    // Either the thing's position or the finger will do: 0.5 from a collider counts, 0.8 doesn't.
    for (const Ref<Collider>& collider : target.GetAllInChildren<Collider>())
        for (Vec2 place : {Vec2(thing.Position()), Vec2(Pointer::World())})
            if (collider->IsActive() && glm::distance(collider->NearestPoint(place), place) < nearEnough)
                return true;
    return false;
}

SCENE_TYPE(Delivery)
} // namespace Common
