/*
 * Turns a kernel into popcorn once, by a press or by a held finger passing over it. Until then
 * Rattle() makes it hop at random; isPopped ends that loop, and later presses only toss the
 * popcorn up.
 */
#include "games/popcorn/corn-pop.h"

#include "games/popcorn/clip.h"
#include "stage/drawing.h"
#include "stage/physics.h"
#include "stage/pointer.h"
#include "toolkit/hints/patience.h"

namespace Yumvale::Popcorn
{
void CornPop::Pressed()
{
    if (!isPopped)
        Pop();
    else
        Get<Body>()->SetVelocity({RandomFloat(-1, 1), 3});
}

void CornPop::PointerOver()
{
    if (!isPopped && Pointer::Held())
        Pop();
}

void CornPop::Pop()
{
    isPopped = true;
    Common::GoesWell();
    Get<Picture>()->sprite = OneOf(randomPopCornSprite);
    object.PunchScale(Vec3(0.3f), 0.3f);
    Leap();
    PlayCommonSoundSpecific(Clip::CornPops, true);
}

// Up through the others, and down onto them.
Routine CornPop::Leap()
{
    constexpr float gravity = 9.81f;
    Vec3 from = object.Position();
    // The speed that just reaches leapsTo: from a height of 0.6 to 2.6 it is the root of 2 * 9.81
    // * 2, about 6.3, and the rise takes 0.64 seconds. The minimum of 0.5 keeps the root valid for
    // a kernel already above leapsTo.
    float speed = std::sqrt(2 * gravity * std::max(leapsTo - from.y, 0.5f));
    float rise = speed / gravity;
    float landing = std::clamp(from.x + RandomFloat(-1.2f, 1.2f), -reach, reach);
    Get<PolygonCollider>()->SwitchOff();
    auto round = Get<CircleCollider>();
    round->SwitchOn();
    Get<Picture>()->order += 10;
    Get<Body>()->SetVelocity({(landing - from.x) / rise, speed});
    Get<Body>()->SetSpin(RandomFloat(-250, 250));
    co_await Seconds(rise);
    round->trigger = false;
    co_await Seconds(rise);
    Get<Picture>()->order -= 11; // those that are still to pop stay in sight
}

Routine CornPop::Rattle()
{
    while (!isPopped)
    {
        Get<Body>()->SetVelocity({RandomFloat(-0.4f, 0.4f), RandomFloat(0.8f, 1.6f)});
        co_await Seconds(RandomFloat(0.3f, 3));
    }
}

SCENE_TYPE(CornPop)
} // namespace Yumvale::Popcorn
