#include "games/smoothie/smoothie-bowl.h"

#include "games/smoothie/smoothie-mixer.h"
#include "stage/pointer.h"
#include "toolkit/hint.h"

using Common::Hint;

namespace Yumvale::Smoothie
{
void SmoothieBowl::StoreData()
{
    sr = Get<Picture>();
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
    {
        LayerUpdate(500);
        object.MoveLocalXTo(defXPos + 700, duration)
            .Then(
                [this]
                {
                    LayerUpdate(-500);
                    IsCollider(true);
                });
    }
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
    defPos = object.Position();
    Bounce();
    IsCollider(true);
}

void SmoothieBowl::Bounce()
{
    object.TurnTo({0, 0, -10}, 0.5f).Loop(forever, LoopType::BackAndForth);
    object.MoveYTo(defPos.y + 0.1f, 0.5f).Loop(forever, LoopType::BackAndForth);
}

void SmoothieBowl::LayerUpdate(int layer)
{
    for (const auto& part : {sr, cover, upperSR, lowerSR})
        part->order += layer;
}

// ---- Carried by the finger ----

void SmoothieBowl::Pressed()
{
    PlayCommonSound(Clip::Pressed);
    object.CompleteTweens();
    object.SetAngle(0);
    Hint::Off();
    IsCollider(false);
    LayerUpdate(500);
    offSet = object.Position() - Pointer::World();
}

void SmoothieBowl::Dragged() { object.SetPosition(Pointer::World() + offSet); }

void SmoothieBowl::Released()
{
    Hint::Off();
    Hit hit = FirstHitAt(object.Position());
    if (auto mixer = hit ? hit.collider->object.Get<SmoothieMixer>() : nullptr)
    {
        MatchWithMixer(mixer);
        return;
    }
    PlayCommonSound(Clip::BowlMoves);
    object.MoveTo(defPos, 0.5f)
        .Then(
            [this]
            {
                LayerUpdate(-500);
                IsCollider(true);
            });
}

Routine SmoothieBowl::MatchWithMixer(Ref<SmoothieMixer> mixer)
{
    float outwards = defPos.x > 1 ? 1 : -1;
    Vec3 place = mixer->object.Position();
    Ref<Object> contents = upperSR->object;
    object.TurnTo({0, 0, 45 * outwards}, 0.3f);
    co_await object.MoveTo(place + Vec3(3 * outwards, 5, 0), 0.5f);

    PlayCommonSound(Clip::Poured, true);
    co_await contents->MoveTo(place + Vec3(0, 7, 0), 0.3f);

    LayerUpdate(-500);
    contents->ScaleTo(0.6f * defScalUpperSR, 0.3f);
    co_await contents->MoveYTo(place.y + 1.8f, 0.5f);

    contents->Hide();
    contents->SetLocalPosition(defPosUpperSR);
    contents->SetScale(defScalUpperSR);
    mixer->MatchFromBowl(upperSR->sprite, lowerSR->sprite);
    object.TurnTo(Vec3(0), 0.3f);
    object.MoveTo(defPos, 0.5f);
}

SCENE_TYPE(SmoothieBowl)
} // namespace Yumvale::Smoothie
