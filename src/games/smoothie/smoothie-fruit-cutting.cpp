/*
 * Throws up fruits and bombs in an endless loop and cuts them with the finger. FruitsCreating
 * makes an item, hooks up what its cut does, and throws it. Frame turns a fresh press into Tap and
 * a held finger into Swipe. Both end in CutItem, whose event shakes the camera for a bomb and
 * raises FruitCut for a fruit.
 */
#include "games/smoothie/smoothie-fruit-cutting.h"

#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::Smoothie
{
// ---- What flies ----

Routine SmoothieFruitCutting::FruitsCreating(std::vector<Ref<SmoothieItem>> fruits)
{
    for (float pause = 1.6f;; pause = 1) // at first the garden comes into view
    {
        co_await Seconds(pause);
        bool isBomb = RandomInt(0, 2) == 0;
        SmoothieItem& item = Create(isBomb ? boombItem : obj, Ref<Object>(object));
        // LookLike also copies becomes, by which IsFruit tells a fruit from a bomb.
        if (!isBomb)
            item.LookLike(*OneOf(fruits));
        item.CutResponse.Add(this, isBomb ? &SmoothieFruitCutting::ShakeCamera : &SmoothieFruitCutting::TellCut);
        item.ForceToMove();
    }
}

void SmoothieFruitCutting::ShakeCamera() { Camera::Main()->object.ShakePosition(Vec3(0.3f, 0.3f, 0), 0.5f); }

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
    if (Pointer::Held())
        trail->object.SetPosition(Pointer::World());
    // The trail has moved to the finger already; clearing it now drops the streak from where the
    // last stroke ended.
    if (Pointer::Pressed())
        trail->Clear(), Tap();
    else if (Pointer::Held())
        Swipe();
    lastMousePos = Pointer::World();
}

// A small hand comes late to what flies: it cuts the nearest.
void SmoothieFruitCutting::Tap() const
{
    Vec2 finger = Pointer::World();
    std::vector<Ref<SmoothieItem>> inReach;
    for (const Hit& hit : HitsInCircle(finger, tapReach))
        if (auto item = hit.collider->object.Get<SmoothieItem>(); item && item->CanBeCut())
            inReach.push_back(item);
    if (Ref<SmoothieItem> nearest = Common::NearestOf(inReach, finger))
        nearest->CutItem();
}

void SmoothieFruitCutting::Swipe() const
{
    Vec2 way = Vec2(Pointer::World()) - lastMousePos;
    float length = glm::length(way);
    // At 5 units a second and a frame of 0.02 seconds, moves up to 0.1 units don't cut. A still
    // finger ends here too, before the division by length.
    if (length <= minSwipeSpeed * FrameTime())
        return;
    for (const Hit& hit : HitsAlong(lastMousePos, way / length, length))
        if (auto item = hit.collider->object.Get<SmoothieItem>())
            item->CutItem();
}

SCENE_TYPE(SmoothieFruitCutting)
} // namespace Yumvale::Smoothie
