/*
 * Puts a glass in its place on the table, fills it, brings it nearer for decorating and empties it
 * as it is drunk. Letting it go over the table makes Used start TakePlace; the other steps are
 * called from outside. FillLiquid and Sink share the y scale of the filler, so Sink counts on a
 * drink that has been poured.
 */
#include "games/smoothie/smoothie-jar.h"

#include "toolkit/fingers/delivery.h"

namespace Yumvale::Smoothie
{
static constexpr float full = 1.2f; // as high as the picture of the drink

bool SmoothieJar::Used()
{
    bool isOnTable = Common::LiesOn(object, *table);
    if (isOnTable)
        TakePlace();
    return isOnTable;
}

Routine SmoothieJar::TakePlace()
{
    constexpr float seconds = 0.5f;
    // The former glasses go before this one becomes a child of glassParent, or the loop would
    // destroy it too.
    for (const Ref<Object>& former : glassParent->Children())
        Destroy(former, seconds);
    object.SetParent(glassParent);
    SwitchOff(); // it isn't taken again before it is served
    co_await object.MoveLocalTo(Vec3(0), seconds);
    PlayCommonSound(Clip::Placed, true);
    PutDown();
}

void SmoothieJar::FillLiquid(Color color)
{
    filler->color = color;
    filler->object.ScaleTo({1, full, 1}, 1.5f).Ease(Ease::Linear);
}

void SmoothieJar::Move()
{
    constexpr float size = 1.35f, foot = 1.55f, nearer = 0.8f; // onto the middle of the mat
    object.ScaleTo(size, 0.5f);
    object.MoveLocalTo(Vec3(0, (size - 1) * foot - nearer, 0), 0.5f);
}

void SmoothieJar::RemovePhysics()
{
    for (const Ref<Body>& topping : GetHolder()->GetAllInChildren<Body>())
        topping->kind = BodyKind::Kinematic;
}

void SmoothieJar::GoInto(Ref<Object> hand)
{
    object.SetParent(hand, false);
    object.SetLocalPosition(Vec3(0));
    object.SetScale(1);
    shade->Hide();
}

void SmoothieJar::Sink(float left, float seconds)
{
    constexpr float drop = 1.9f, dregs = 0.06f; // of the picture's height; what is never drunk
    // From a full glass, left 0.5 gives a height of 0.6, and the holder sinks by 1.9 * (1.2 - 0.6)
    // = 1.14. At left 0 the height stays at 0.06.
    float height = std::max(left * full, dregs), sinks = drop * (filler->object.Scale().y - height);
    filler->object.ScaleTo({1, height, 1}, seconds);
    GetHolder()->MoveLocalYTo(GetHolder()->LocalPosition().y - sinks, seconds);
}

SCENE_TYPE(SmoothieJar)
} // namespace Yumvale::Smoothie
