#include "games/smoothie/smoothie-fruit-cutting.h"

#include "games/smoothie/smoothie-item.h"
#include "stage/pointer.h"
#include "stage/scene.h"

namespace Yumvale::Smoothie
{
void Trail::DestroyTrail()
{
    After(1, [this] { DestroyT(); });
}

void SmoothieFruitCutting::Frame()
{
    if (generateTrail)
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
    if (!trailInstantiated)
        return;
    if (Pointer::Held())
        trailInstantiated->object.SetPosition(Pointer::World());
    if (Pointer::Released())
        trailInstantiated->DestroyTrail();
}

static void Cut(const std::vector<Hit>& hits)
{
    for (const Hit& hit : hits)
        if (auto item = hit.collider->object.GetInParents<SmoothieItem>())
            item->CutItem();
}

// A small hand comes late to what flies: it cuts the nearest.
void SmoothieFruitCutting::Tap() const
{
    Vec2 finger = Pointer::World();
    Ref<SmoothieItem> nearest;
    auto distance = [finger](const Ref<SmoothieItem>& item)
    { return glm::distance(Vec2(item->object.Position()), finger); };
    for (const Hit& hit : HitsInCircle(finger, tapReach))
        if (auto item = hit.collider->object.GetInParents<SmoothieItem>(); item && item->CanBeCut())
            if (!nearest || distance(item) < distance(nearest))
                nearest = item;
    if (nearest)
        nearest->CutItem();
}

void SmoothieFruitCutting::Swipe() const
{
    Vec2 way = Vec2(Pointer::World()) - lastMousePos;
    float length = glm::length(way);
    if (length > minSwipeSpeed * FrameTime())
        Cut(HitsAlong(lastMousePos, way / length, length));
}

SCENE_TYPE(Trail)
SCENE_TYPE(SmoothieFruitCutting)
} // namespace Yumvale::Smoothie
