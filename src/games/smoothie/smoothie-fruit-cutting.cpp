#include "games/smoothie/smoothie-fruit-cutting.h"

#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::Smoothie
{
// ---- What flies: never two bombs in a row ----

Routine SmoothieFruitCutting::FruitsCreating(std::vector<Ref<SmoothieItem>> fruits)
{
    for (bool isBomb = false;; isBomb = !isBomb && RandomInt(0, 2))
    {
        if (isBomb)
            ThrowBomb();
        else
            ThrowFruit(*OneOf(fruits));
        co_await Seconds(1);
    }
}

void SmoothieFruitCutting::ThrowFruit(const SmoothieItem& chosen)
{
    SmoothieItem& fruit = Create(obj, Ref<Object>(object));
    fruit.LookLike(chosen);
    fruit.CutResponse.Add(this, [this] { FruitCut(); });
    fruit.ForceToMove();
}

void SmoothieFruitCutting::ThrowBomb()
{
    SmoothieItem& bomb = Create(boombItem, Ref<Object>(object));
    bomb.CutResponse.Add(this, [] { Camera::Main()->object.ShakePosition(Vec3(0.3f, 0.3f, 0), 0.5f); });
    bomb.ForceToMove();
}

Ref<SmoothieItem> SmoothieFruitCutting::FruitInReach() const
{
    for (const auto& item : object.GetAllInChildren<SmoothieItem>())
        if (item->IsFruit() && item->CanBeCut() && Common::IsInReach(item->object))
            return item;
    return {};
}

// ---- The finger ----

void SmoothieFruitCutting::Frame()
{
    FollowWithTrail();
    if (Pointer::Pressed())
        Tap();
    else if (Pointer::Held())
        Swipe();
    lastMousePos = Pointer::World();
}

void SmoothieFruitCutting::FollowWithTrail()
{
    if (Pointer::Pressed())
        trailInstantiated = Create(trail, Pointer::World());
    if (trailInstantiated && Pointer::Held())
        trailInstantiated->SetPosition(Pointer::World());
    if (trailInstantiated && Pointer::Released())
        Destroy(trailInstantiated, 1);
}

// A small hand comes late to what flies: it cuts the nearest.
void SmoothieFruitCutting::Tap() const
{
    Vec2 finger = Pointer::World();
    Ref<SmoothieItem> nearest;
    auto distance = [finger](const Ref<SmoothieItem>& item)
    { return glm::distance(Vec2(item->object.Position()), finger); };
    for (const Hit& hit : HitsInCircle(finger, tapReach))
        if (auto item = hit.collider->object.Get<SmoothieItem>(); item && item->CanBeCut())
            if (!nearest || distance(item) < distance(nearest))
                nearest = item;
    if (nearest)
        nearest->CutItem();
}

void SmoothieFruitCutting::Swipe() const
{
    Vec2 way = Vec2(Pointer::World()) - lastMousePos;
    float length = glm::length(way);
    if (length <= minSwipeSpeed * FrameTime())
        return;
    for (const Hit& hit : HitsAlong(lastMousePos, way / length, length))
        if (auto item = hit.collider->object.Get<SmoothieItem>())
            item->CutItem();
}

SCENE_TYPE(SmoothieFruitCutting)
} // namespace Yumvale::Smoothie
