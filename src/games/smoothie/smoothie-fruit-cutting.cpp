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

void SmoothieFruitCutting::Tap() const { Cut(HitsInCircle(Pointer::World(), tapReach)); }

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
