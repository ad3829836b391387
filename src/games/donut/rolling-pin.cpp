/*
 * Turns the pin's way up and down into growth of the dough. Dragging and the roll after a tap both
 * go through RollTo, which keeps the pin between least and most, turns it and hands the distance
 * to Roll. Once the dough reaches its flat scale, Leave ends the input for good.
 */
#include "games/donut/rolling-pin.h"

#include "stage/animation.h"
#include "stage/physics.h"
#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/fingers/dragging.h"
#include "toolkit/hints/hint.h"
#include "toolkit/hints/patience.h"
#include "toolkit/looks/looks.h"
#include "toolkit/sounds/game-sounds.h"

using namespace Common;

namespace Yumvale::DonutMaking
{
namespace
{
Tween SlideIn(Object& thing, Vec2 from)
{
    // The present place is taken as the goal, so the thing must stand where it belongs when this
    // is called.
    Vec3 place = thing.LocalPosition();
    thing.SetLocalPosition(place + Vec3(from, 0));
    thing.Show();
    return thing.MoveLocalTo(place, 0.8f).Ease(Ease::OutBack, 0.6f);
}
} // namespace

void RollingPin::Enter()
{
    PlayWithOthers(itemIn, false, 0);
    SlideIn(*rollingPinDown, {14, 0});
    SlideIn(*roti, {0, 10});
    SlideIn(object, {0, -10})
        .Delay(0.5f)
        .Then(
            [this]
            {
                Hint::Drag(
                    object, [this] { return FurtherEnd(); }, 0.6f);
            });
}

std::optional<Vec2> RollingPin::FurtherEnd() const
{
    Vec2 place = object.Position();
    // With the default limits the middle is -0.2: a pin at -1 is sent up to 1.8, one at 1 down to
    // -2.2.
    return Vec2(place.x, place.y < (least + most) / 2 ? most : least);
}

void RollingPin::Frame()
{
    if (!isDragging && !isDone && !object.IsMoving() && IsCalledTo(BoundsOf(*rollingPinDown), *Get<Collider>()))
        Pointer::HandTo(object);
}

void RollingPin::Pressed()
{
    if (isDone || object.IsMoving())
        return;
    // Otherwise the roll from an earlier tap would pull the pin against the finger.
    byItself.Stop();
    Vec2 finger = Pointer::World();
    // A finger on the pin keeps its distance from the middle; one beside it gets no offset, so the
    // pin comes to its height.
    offset = Get<Collider>()->Contains(finger) ? Vec2(object.Position()) - finger : Vec2(0);
    countedFrom = object.Position().y;
    isDragging = true;
    PlayLooped(rollingAC);
}

void RollingPin::Dragged()
{
    if (isDragging)
        RollTo(Pointer::World().y + offset.y);
}

void RollingPin::Tapped()
{
    if (Pointer::Current().mayBeTap && !isDone)
        byItself = RollAcross();
}

Routine RollingPin::RollAcross()
{
    constexpr float pace = 8; // units a second
    float end = FurtherEnd()->y;
    while (!isDone && object.Position().y != end)
    {
        float y = object.Position().y, step = pace * FrameTime();
        // Within one step of the end the clamp returns the end itself, which lets the exact
        // comparison above stop the loop.
        RollTo(std::clamp(end, y - step, y + step));
        co_await NextFrame();
    }
}

void RollingPin::RollTo(float y)
{
    y = std::clamp(y, least, most);
    object.SetPosition(Vec2(object.Position().x, y));
    constexpr float around = 1.2f; // units that it goes in one turn
    // The floor keeps the part of a turn between 0 and 1 below zero too: y = -0.6 gives -0.5 + 1 =
    // 0.5.
    Get<Animation>()->Play("rolling", y / around - std::floor(y / around));
    // Smaller moves are not lost: countedFrom stays until they add up to more than 0.1.
    if (std::abs(y - countedFrom) > 0.1f)
        Roll(std::abs(y - std::exchange(countedFrom, y)));
}

// The flatter the dough is, the faster it spreads.
void RollingPin::Roll(float distance)
{
    GoesWell();
    totalDistanceTraveled += distance;
    // When the total has come to 5, a stroke of 1 adds 0.03 to the scale; at 10 it adds 0.06.
    float size = roti->Scale().x + 0.006f * totalDistanceTraveled * distance;
    roti->SetScale(std::min(size, flat));
    if (std::abs(object.Position().y - roti->Position().y) < 0.5f)
        roti->Get<Picture>()->sprite = rotiOvalShape;
    if (size >= flat)
        Leave();
}

void RollingPin::Released()
{
    isDragging = false;
    Silence(rollingAC);
}

void RollingPin::Leave()
{
    // The finger may still be down, so the drag and the looped sound are ended here.
    Released();
    Hint::Off();
    isDone = true;
    Get<Collider>()->SwitchOff();
    object.MoveYTo(-10, 0.6f).Ease(Ease::InQuad).Then([this] { object.Hide(); });
}

SCENE_TYPE(RollingPin)
} // namespace Yumvale::DonutMaking
