#include "games/sandwich/sandwich-chopboard.h"

#include "games/sandwich/sandwich-bowl.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/hint.h"

using Common::DroppedOn;
using Common::Hint;

namespace Yumvale::Sandwich
{
void SandwichChopboard::FirstFrame()
{
    coll = Get<Collider>();
    sr = Get<Picture>();
    IsCollider(false);
    SliceActivation(false);
}

void SandwichChopboard::Move(ENUM::Direction dir)
{
    PlayCommonSound(Clip::Move);
    if (dir == ENUM::Direction::Down)
        object.MoveLocalYTo(0, 0.3f);
    if (dir == ENUM::Direction::Up)
        object.MoveLocalYTo(defLocalPos.y, 0.3f);
}

void SandwichChopboard::SliceShow(Sprite sp)
{
    Ref<Picture> slice = srChilds.at(size_t(sliceIndex));
    Object& place = slice->object;
    if (!std::exchange(forOneTime, true))
        srChildPos = place.LocalPosition();
    Vec3 scale = place.Scale();
    float asideX = place.Position().x - xIncrement;
    slice->sprite = sp;
    slice->SwitchOn();
    place.SetScale({0.5f * scale.x, 0.5f * scale.y, 0});
    Sequence(place).Add(place.ScaleTo({scale.x, scale.y, 0}, 0.2f)).Add(place.MoveXTo(asideX, 0.1f));
    ++sliceIndex;
    xIncrement -= 0.2f;
}

// ---- Carried by the finger ----

void SandwichChopboard::Pressed()
{
    if (IsToucable)
        Carried::Pressed();
}

void SandwichChopboard::Taken() { PlayCommonSound(Clip::Tap); }

bool SandwichChopboard::Used()
{
    Ref<SandwichBowl> bowl = DroppedOn<SandwichBowl>(object);
    if (!bowl)
        return false;
    Hint::Off();
    ResetToDefault(false, bowl->object.Position() + Vec3(3, 1.5f, 0));
    SliceToBowl(bowl);
    return true;
}

void SandwichChopboard::Missed()
{
    PlayCommonSound(Clip::Miss);
    ResetToDefault(true, Vec3(1));
}

void SandwichChopboard::ResetToDefault(bool isBack, Vec3 pos)
{
    if (isBack)
    {
        object.TurnTo(pos, 0.5f);
        GoHome();
        return;
    }
    object.MoveTo(pos, 0.5f);
    object.TurnTo(Vec3(35), 0.5f);
}

Routine SandwichChopboard::SliceToBowl(Ref<SandwichBowl> bowl)
{
    co_await Seconds(0.5f);
    Vec3 target = bowl->object.Position() + Vec3(0, 0.5f, 0);
    co_await Seconds(0.2f);
    for (size_t i = 0; i < srChilds.size(); ++i)
    {
        Ref<Picture> slice = srChilds[i];
        PlayCommonSound(Clip::SliceInBowl);
        slice->object.MoveTo(target, 0.2f)
            .Then(
                [this, slice, bowl]
                {
                    slice->SwitchOff();
                    slice->object.SetLocalPosition(srChildPos);
                    bowl->SliceIemsShow(slice->sprite);
                });
        co_await Seconds(0.2f);
    }
    co_await Seconds(0.4f);
    sliceIndex = 0;
    xIncrement = 1.5f;
    ResetToDefault(true, Vec3(1));
    ThrowRespone(ENUM::Item::Chopboard, object);
}

// ---- Looks ----

void SandwichChopboard::SliceActivation(bool isActive)
{
    for (auto& slice : srChilds)
        slice->SwitchOn(isActive);
}

SCENE_TYPE(SandwichChopboard)
} // namespace Yumvale::Sandwich
