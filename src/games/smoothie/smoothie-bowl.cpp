#include "games/smoothie/smoothie-bowl.h"

#include "games/smoothie/smoothie-mixer.h"
#include "toolkit/fingers/found-at.h"

using Common::DroppedOn;

namespace Yumvale::Smoothie
{
void SmoothieBowl::StoreData()
{
    coll = Get<Collider>();
    defXPos = side == ENUM::Direction::Left ? -500 : 500;
    defYPos = object.LocalPosition().y;
    defPosUpperSR = upperSR->object.LocalPosition();
    defScalUpperSR = upperSR->object.Scale();
}

void SmoothieBowl::SetSprite(Sprite upSp, Sprite loSp)
{
    upperSR->sprite = upSp;
    lowerSR->sprite = loSp;
    upperSR->object.Show();
}

void SmoothieBowl::Move(ENUM::Direction dir, float duration)
{
    if (duration > 0)
        PlayCommonSound(Clip::BowlMoves, true);
    if (dir != side)
        object.MoveLocalXTo(defXPos, duration).Then([this] { Arrive(); });
    else if (side == ENUM::Direction::Right)
        object.MoveLocalXTo(defXPos + 700, duration).Then([this] { IsCollider(true); });
    else
    {
        IsCollider(false);
        object.MoveLocalXTo(defXPos - 1200, duration);
    }
}

void SmoothieBowl::Arrive()
{
    object.StopTweens();
    object.SetAngle(0);
    object.SetLocalPosition(Vec3(defXPos, defYPos, 0));
    Bounce();
    IsCollider(true);
}

void SmoothieBowl::Bounce()
{
    object.TurnTo({0, 0, -10}, 0.5f).Loop(forever, LoopType::BackAndForth);
    object.MoveBy({0, 0.1f, 0}, 0.5f).Loop(forever, LoopType::BackAndForth);
}

// ---- Carried by the finger ----

void SmoothieBowl::Taken()
{
    PlayCommonSound(Clip::Pressed);
    object.SetAngle(0);
    home = Vec3(defXPos, defYPos, 0);
}

bool SmoothieBowl::Used()
{
    Ref<SmoothieMixer> mixer = DroppedOn<SmoothieMixer>(object);
    if (mixer)
        MatchWithMixer(mixer);
    return bool(mixer);
}

void SmoothieBowl::Missed()
{
    PlayCommonSound(Clip::BowlMoves);
    GoHome();
}

Routine SmoothieBowl::MatchWithMixer(Ref<SmoothieMixer> mixer)
{
    float outwards = defXPos > 0 ? 1 : -1;
    Vec3 place = mixer->object.Position();
    Ref<Object> contents = upperSR->object;
    object.TurnTo({0, 0, 45 * outwards}, 0.3f);
    co_await object.MoveTo(place + Vec3(3 * outwards, 5, 0), 0.5f);

    PlayCommonSound(Clip::Poured, true);
    co_await contents->MoveTo(place + Vec3(0, 7, 0), 0.3f);

    PutDown(); // the fruit falls behind the glass
    IsCollider(false);
    contents->ScaleTo(0.6f * defScalUpperSR, 0.3f);
    co_await contents->MoveYTo(place.y + 1.8f, 0.5f);

    contents->Hide();
    contents->SetLocalPosition(defPosUpperSR);
    contents->SetScale(defScalUpperSR);
    mixer->MatchFromBowl(upperSR->sprite, lowerSR->sprite);
    object.TurnTo(Vec3(0), 0.3f);
    GoHome();
}

SCENE_TYPE(SmoothieBowl)
} // namespace Yumvale::Smoothie
