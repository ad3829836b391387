/*
 * Rolls the dough out by moving a pin up and down between lowest and lowest + reach. Drags and the
 * routine started by a tap both go through RollTo, which adds the way covered to rolled and lets
 * the dough grow with it. Roll waits until rolled has come to needed.
 */
#include "games/pizza/rolling-pin-drag.h"

#include "games/pizza/pizza-sounds.h"
#include "stage/animation.h"
#include "stage/physics.h"
#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/fingers/dragging.h"
#include "toolkit/hints/hint.h"
#include "toolkit/hints/patience.h"

namespace Yumvale::PizzaMaking
{
Routine Rolling_pin_drag::Roll()
{
    // Read here and not earlier, because the pin has to have slid in before its resting height is
    // known.
    lowest = object.Position().y;
    Get<Collider>()->SwitchOn();
    Common::Hint::Drag(object, [this] { return FurtherEnd(); });
    co_await Until([this] { return rolled >= needed; });
    Get<Collider>()->SwitchOff();
    Turn(false);
    Common::Hint::Off();
}

std::optional<Vec2> Rolling_pin_drag::FurtherEnd() const
{
    Vec2 place = object.Position();
    // With reach 4 and lowest at -1, a pin below 1 is sent up to 3, any other down to -1.
    return Vec2(place.x, place.y < lowest + reach / 2 ? lowest + reach : lowest);
}

void Rolling_pin_drag::Frame()
{
    Ref<Collider> pin = Get<Collider>();
    Area way = pin->Bounds();
    way.y = lowest;
    way.height = reach + 1;
    if (Common::IsCalledTo(way, *pin))
        Pointer::HandTo(object);
}

void Rolling_pin_drag::Pressed()
{
    byItself.Stop();
    Vec2 finger = Pointer::World();
    // A finger on the pin keeps its distance to it; one beside it draws the pin to its own height.
    offset = Get<Collider>()->Contains(finger) ? object.Position().y - finger.y : 0;
}

void Rolling_pin_drag::Dragged() { RollTo(Pointer::World().y + offset); }

void Rolling_pin_drag::Tapped()
{
    if (Pointer::Current().mayBeTap)
        byItself = RollAcross();
}

Routine Rolling_pin_drag::RollAcross()
{
    constexpr float pace = 8; // units a second
    float end = FurtherEnd()->y;
    while (rolled < needed && object.Position().y != end)
    {
        // The end is clamped to one step around the pin, so the last step lands on it exactly and
        // the comparison above can end the loop.
        float y = object.Position().y, step = pace * FrameTime();
        RollTo(std::clamp(end, y - step, y + step));
        co_await NextFrame();
    }
    Turn(false);
}

void Rolling_pin_drag::RollTo(float y)
{
    Vec3 place = object.Position();
    float before = std::exchange(place.y, std::clamp(y, lowest, lowest + reach));
    object.SetPosition(place);
    // Counts the way after clamping, so pushing against an end adds nothing. 13.6 units are 3.4
    // full strokes of 4.
    rolled = std::min(rolled + std::abs(place.y - before), needed);
    if (place.y != before)
        Common::GoesWell();
    Turn(place.y != before);
    Grow();
}

void Rolling_pin_drag::Grow()
{
    constexpr float small = 1 / 3.f;
    float part = rolled / needed;
    flat_doe->SetScale(Lerp(small, 1, part));
    flat_doe_shadow->color.a = 1 - part;
}

void Rolling_pin_drag::Turn(bool turns)
{
    Get<Animation>()->Play(turns ? "rolling pin_tap" : "rolling pin_idle");
    if (turns)
        Common::PlayCommonSoundSpecific(Clip::Roll);
}

SCENE_TYPE(Rolling_pin_drag)
} // namespace Yumvale::PizzaMaking
