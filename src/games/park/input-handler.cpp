/*
 * Turns each frame's touches into Enter, Drag and Exit calls on the things they hold. The list
 * pairs a finger's id with its thing: Take adds the pair, HeldBy looks it up while the finger
 * moves, and HandleTouchEnded removes it. A finger without a pair moves and ends without effect.
 */
#include "games/park/input-handler.h"

#include "games/park/bound-camera.h"
#include "games/park/tap-props.h"
#include "stage/physics.h"
#include "stage/pointer.h"

namespace Yumvale::Park
{
SCENE_TYPE(BaseState)
SCENE_TYPE(InputHandler)

void InputHandler::Frame()
{
    const std::vector<Touch> now = Pointer::All();
    for (const Touch& touch : now)
        if (touch.pressed)
            HandleTouchBegan(touch);
        else if (touch.released)
            HandleTouchEnded(touch);
        else
            HandleTouchMoved(touch);
}

void InputHandler::HandTo(const Touch& touch, BaseState& thing)
{
    // The flag is up only while Take runs Enter, which can thus tell a thing made for the finger
    // from one picked up.
    thing.isInstantiateFromUI = true;
    Take(touch, thing);
    thing.isInstantiateFromUI = false;
}

void InputHandler::Take(const Touch& touch, BaseState& thing)
{
    touches.push_back({touch.finger, thing});
    thing.finger = touch.finger;
    thing.startTouchPosition = thing.movedTouchPosition = touch.screen;
    thing.Enter();
}

void InputHandler::HandleTouchBegan(const Touch& touch)
{
    if (Pointer::IsOverWidget(touch.screen))
        return;
    for (const Hit& hit : HitsAt(touch.World()))
        if (hit.Owner().Get<BaseTapFunction>())
            break; // a door, say, which the finger means, and not what stands behind it
        else if (TakeIfFree(touch, hit))
            return;
    // The sign gives the side and the size gives the length: -0.3 searches 0.3 to the left of the
    // finger, and nought searches nothing.
    if (float wentBy = BoundCamera::instance->WentBy(); wentBy != 0)
        for (const Hit& hit : HitsAlong(touch.World(), {wentBy, 0}, std::abs(wentBy)))
            if (TakeIfFree(touch, hit))
                return;
}

bool InputHandler::TakeIfFree(const Touch& touch, const Hit& hit)
{
    Ref<BaseState> thing = hit.Owner().Get<BaseState>();
    // A thing at another finger is passed over, and the caller goes on to the next hit.
    if (!thing || IsHeld(thing))
        return false;
    Take(touch, *thing);
    return true;
}

void InputHandler::HandleTouchMoved(const Touch& touch)
{
    if (Ref<BaseState> thing = HeldBy(touch))
    {
        thing->movedTouchPosition = touch.screen;
        thing->Drag();
    }
}

void InputHandler::HandleTouchEnded(const Touch& touch)
{
    Ref<BaseState> thing = HeldBy(touch);
    // The thing is looked up before its pair is erased, and the pair goes before Exit, so that the
    // thing is already free for another finger when Exit runs.
    std::erase_if(touches, [&](const TouchHolder& holder) { return holder.touchId == touch.finger; });
    if (thing)
    {
        thing->endTouchPosition = touch.screen;
        thing->Exit();
    }
}

Ref<BaseState> InputHandler::HeldBy(const Touch& touch) const
{
    for (const TouchHolder& holder : touches)
        if (holder.touchId == touch.finger)
            return holder.touchedObject;
    return {};
}

bool InputHandler::IsHeld(const Ref<BaseState>& thing) const
{
    return std::any_of(touches.begin(), touches.end(),
                       [&](const TouchHolder& holder) { return holder.touchedObject == thing; });
}
} // namespace Yumvale::Park
