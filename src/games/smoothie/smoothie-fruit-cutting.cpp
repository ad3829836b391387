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
    if (Pointer::Held() && !Pointer::Pressed())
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

void SmoothieFruitCutting::Swipe()
{
    Vec2 place = Pointer::World();
    if (glm::distance(place, lastMousePos) <= minSwipeSpeed * FrameTime())
        return;
    if (Hit hit = FirstHitAt(place))
        if (auto item = hit.collider->object.GetInParents<SmoothieItem>())
            item->CutItem();
}

SCENE_TYPE(Trail)
SCENE_TYPE(SmoothieFruitCutting)
} // namespace Yumvale::Smoothie
