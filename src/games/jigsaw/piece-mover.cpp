#include "games/jigsaw/piece-mover.h"

#include "games/jigsaw/clips.h"
#include "stage/drawing.h"
#include "stage/pointer.h"
#include "toolkit/hints/patience.h"

using Common::PlayCommonSoundSpecific;

namespace Jigsaw_Puzzle
{
void PieceMover::SetShape(const Sprite& piece, Vec2 size)
{
    picture->sprite = pieceShadow->sprite = piece;
    constexpr float beside = 0.4f; // small fingers miss a little
    Get<BoxCollider>()->size = size + 2 * beside;
}

void PieceMover::FlyTo(Vec3 waitingPlace)
{
    constexpr float time = 0.5f;
    object.TurnTo({0, 0, RandomFloat(-tilt, tilt)}, time);
    object.JumpTo(waitingPlace, 0.8f, time).Then([this] { Get<BoxCollider>()->SwitchOn(); });
}

// Else only the room around it is there.
bool PieceMover::Shows(Vec2 world) const
{
    const Sprite& sprite = picture->sprite;
    constexpr float texels = 100; // of a unit
    Vec2 at = (Vec2(picture->object.ToLocal(Vec3(world, 0))) + sprite.Pivot()) * texels;
    return sprite.Texels2D()->At(int(at.x), int(at.y)).a > 127;
}

void PieceMover::Pressed()
{
    // The room around this one may lie over another one that is seen there.
    const Vec2 finger = Pointer::World();
    for (const Hit& hit : HitsAt(finger))
        if (Ref<PieceMover> piece = hit.Owner().Get<PieceMover>(); piece && piece->Shows(finger))
            return piece == this ? Carrying::Pressed() : Pointer::HandTo(piece->object);
    Carrying::Pressed();
}

void PieceMover::Taken()
{
    PlayCommonSoundSpecific(Clip::Grabbed);
    const Vec2 half = Get<BoxCollider>()->size * Vec2(object.WorldScale()) / 2.f;
    margins = {.top = half.y + buttons, .bottom = half.y, .left = half.x, .right = half.x};
    Object& place = *object.Parent();
    place.SetChildIndex(place.Parent()->ChildCount()); // so that it lies on the others when it is put down
    Lift(true);
    object.TurnTo(Vec3(0), 0.15f);
}

void PieceMover::Lift(bool lifted)
{
    pieceShadow->object.Show(lifted);
    look->ScaleTo(lifted ? 1.08f : 1, 0.15f).Ease(Ease::OutBack);
}

bool PieceMover::Used()
{
    // Small hands may hold it by a corner and bring the finger to its place.
    const Vec2 place = object.Parent()->Position(), finger = Pointer::World();
    bool isNear =
        std::min(glm::distance(place, Vec2(object.Position())), glm::distance(place, finger)) <= considerableDistance;
    if (isNear)
        object.MoveLocalTo(Vec3(0), 0.12f).Then([this] { Snap(); });
    return isNear;
}

void PieceMover::Snap()
{
    isFixed = true;
    PutDown();
    Get<BoxCollider>()->SwitchOff();
    object.Parent()->SetChildIndex(0);
    Lift(false);
    object.SetAngle(0);
    sparks->Play();
    PlayCommonSoundSpecific(Clip::Snapped);
    Fixed(*this);
}

void PieceMover::Unwanted()
{
    Carrying::Unwanted();
    Common::GoesWell(); // the way there is left to the child
    ShowPlace();
}

// It glows there until the next touch: long enough to look, and to pull.
Routine PieceMover::ShowPlace()
{
    constexpr float longest = 3, fades = 0.6f;
    Ref<Picture> light = CopyShown(picture->object, object.Parent()).Get<Picture>();
    light->object.SetLocalPosition(Vec3(0));
    light->object.SetChildIndex(0);
    float rested = 0;
    for (; rested <= Pointer::RestedFor() && rested < longest; rested = Pointer::RestedFor())
    {
        light->color.a = 0.7f + 0.3f * std::cos(6 * rested);
        co_await NextFrame();
    }
    light->FadeTo(0, fades).Then([light] { Destroy(light->object); });
}

void PieceMover::Missed()
{
    PutDown();
    Lift(false);
    object.TurnTo({0, 0, RandomFloat(-tilt, tilt)}, 0.2f);
}

SCENE_TYPE(PieceMover)
} // namespace Jigsaw_Puzzle
