#include "games/smoothie/smoothie-item.h"

#include "games/smoothie/smoothie-character.h"
#include "games/smoothie/smoothie-fruit-child-cutting.h"
#include "games/smoothie/smoothie-jar.h"
#include "games/smoothie/smoothie-manager.h"
#include "games/smoothie/smoothie-mixer.h"
#include "games/smoothie/smoothie-ui-manager.h"
#include "stage/pointer.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/hint.h"

using Common::DroppedOn;
using Common::Hint;

namespace Yumvale::Smoothie
{
using State = ENUM::AnimationName;
using List = ENUM::Number;

void SmoothieItem::StorData(Sprite sp)
{
    rb = Get<Body>();
    IsMass(0);
    if (mainFruit && !IsDestroy)
        mainFruit->sprite = sp;
    if (!coll)
        coll = object.Add<PolygonCollider>();
    for (const auto& part : {upper, lower, upSubUpper, upSubDown, downSubUpper, downSubDown, splash})
        part->SwitchOff();
}

void SmoothieItem::AssignSprite(Sprite upperSp, Sprite lowerSp, Sprite smallSp)
{
    if (!upper || !lower)
        return;
    upper->sprite = upperSp;
    lower->sprite = lowerSp;
    for (const auto& piece : {upSubUpper, upSubDown, downSubUpper, downSubDown})
        piece->sprite = smallSp;
}

// ---- Held by the finger ----

void SmoothieItem::Press() { Pointer::HandTo(object); }

void SmoothieItem::Pressed()
{
    if (!StopMovement)
        Held::Pressed();
}

void SmoothieItem::Taken()
{
    PlayCommonSound(Clip::Pressed);
    rb->kind = BodyKind::Kinematic;
}

void SmoothieItem::Frame()
{
    float y = object.Position().y;
    if (y < -7 && !IsDestroy)
        Destroy(object);
    if (y >= 0)
        IsDestroy = false;
}

// ---- Let go ----

bool SmoothieItem::Used()
{
    Ref<SmoothieMixer> mixer;
    Ref<SmoothieJar> jar;
    switch (Sequence)
    {
    case List::One: // falls onto the board, or beside it
        PutDown();
        rb->kind = BodyKind::Dynamic;
        return true;
    case List::Two:
    case List::Three:
    case List::Four:
    case List::Five:
        if ((mixer = DroppedOn<SmoothieMixer>(object)))
            IntoMixer(mixer);
        return bool(mixer);
    case List::Six:
    {
        Hit hit = FirstHitAt(object.Position());
        bool isOnTable = hit && hit.collider->object.Name() == "Table";
        if (isOnTable)
            FlyToTable();
        return isOnTable;
    }
    default:
        if ((jar = DroppedOn<SmoothieJar>(object)))
            OntoGlass(jar);
        return bool(jar);
    }
}

void SmoothieItem::IntoMixer(Ref<SmoothieMixer> mixer)
{
    if (Sequence == List::Five)
    {
        MatchRespone();
        PlayCommonSound(Clip::Poured, true);
        FlyIntoMixer(mixer);
        Succeed();
        return;
    }
    if (Sequence == List::Two)
    {
        mixer->YogHurt(mainFruit->sprite, Color);
        mixer->PlayAnimation(State::Curd);
        PlayCommonSound(Clip::Curd);
        MatchRespone();
        Succeed();
    }
    else if (Sequence == List::Three)
    {
        mixer->IceCream(mainFruit->sprite, Color);
        mixer->PlayAnimation(State::IceCream);
        PlayCommonSound(Clip::IceCream, false, 0.5f);
        PlayCommonSound(Clip::Plop, false, 1);
        MatchRespone();
        Succeed(SmoothieManager::isVisitIcecream);
    }
    else if (Sequence == List::Four)
    {
        mixer->Sauce(mainFruit->sprite, Color);
        mixer->PlayAnimation(State::Sauce);
        PlayCommonSound(Clip::Sauce, false, 0.15f);
        MatchRespone();
        Succeed(SmoothieManager::isVisitSauce);
    }
    Destroy(object);
}

Routine SmoothieItem::FlyIntoMixer(Ref<SmoothieMixer> mixer)
{
    Vec3 place = mixer->object.Position();
    co_await object.MoveTo(place + Vec3(0, 5, 0), 0.5f);
    PutDown(); // behind the glass
    IsCollider(false);
    object.ScaleTo(0, 0.4f);
    co_await object.MoveTo(place + Vec3(0, 1, 0), 0.5f);
    ThrowRespone(MainSpriteName());
    Destroy(object);
}

Routine SmoothieItem::FlyToTable()
{
    co_await object.MoveTo(glassParent->Position(), 0.5f);
    PlayCommonSound(Clip::Placed, true);
    ThrowRespone(MainSpriteName());
    Destroy(object);
}

void SmoothieItem::OntoGlass(Ref<SmoothieJar> jar)
{
    if (Sequence == List::Seven)
    {
        jar->Character->PlayAnimation(State::Happy);
        FlyIntoGlass(jar);
        return;
    }
    PlayCommonSound(Clip::Placed, true);
    if (Sequence == List::Eight)
    {
        jar->Character->PlayAnimation(State::Happy1);
        jar->SetSweet(mainFruit->sprite);
        Succeed(SmoothieManager::isVisitSweet);
    }
    else
    {
        jar->Character->PlayAnimation(State::Happy);
        jar->SetStraw(mainFruit->sprite);
        Succeed(SmoothieManager::isVisitStraw);
    }
    Destroy(object);
}

// Falls into the glass, a small piece among others.
Routine SmoothieItem::FlyIntoGlass(Ref<SmoothieJar> jar)
{
    StopMovement = true;
    co_await object.MoveTo(jar->object.Position() + Vec3(0, 5, 0), 0.5f);
    PlayCommonSound(Clip::Plop, true, 0.2f);
    object.SetParent(jar->GetHolder());
    PutDown();
    rb->kind = BodyKind::Dynamic;
    object.ScaleTo(0.3f, 0.3f);
    mainFruit->order = 88;
    Succeed(SmoothieManager::isVisitTopping);
}

void SmoothieItem::Succeed()
{
    if (std::exchange(SmoothieManager::forOneTime, false))
        Hint::Next(ui->NextButtonActivation(true));
}

void SmoothieItem::Succeed(bool& isVisit)
{
    if (!SmoothieManager::forOneTime || std::exchange(isVisit, true))
        return;
    Succeed();
}

// ---- Cut in the air ----

void SmoothieItem::Rest()
{
    rb->kind = BodyKind::Kinematic;
    StopMovement = true;
    IsCollider(false);
}

void SmoothieItem::ForceToMove()
{
    StopMovement = true;
    float x = RandomFloat(-7, 7);
    object.SetScale(1);
    object.SetAngle(0);
    object.SetPosition(Vec3(x, -6, 0));
    IsCollider(true);
    rb->kind = BodyKind::Dynamic;
    rb->Push({x < 0 ? 5 : -5, RandomFloat(forceRangeMin, forceRangeMax)});
    IsCut = true;
}

void SmoothieItem::CutItem()
{
    if (Sequence != List::One || !std::exchange(IsCut, false))
        return;
    IsMass(1);
    IsCollider(false);
}

void SmoothieItem::IsMass(int count)
{
    if (count == 0)
        for (const auto& half : {upper, lower})
            half->Get<Body>()->kind = BodyKind::Kinematic;
    if (count == 1)
        Split();
}

void SmoothieItem::Split()
{
    PlaySound();
    mainFruit->SwitchOff();
    splash->color = Color;
    splash->SwitchOn();
    splash->FadeTo(0, 0.3f).Then([this] { splash->SwitchOff(); });

    rb->kind = BodyKind::Kinematic;
    bool isFast = RandomInt(1, 3) == 1;
    float apart = isFast ? 2 : -3, seconds = isFast ? 1 : 3;
    upper->object.MoveLocalXTo(apart, seconds);
    lower->object.MoveLocalXTo(-apart, seconds);
    for (const auto& half : {upper, lower})
    {
        half->SwitchOn();
        half->Get<Body>()->kind = BodyKind::Dynamic;
    }
    upobj->Activate();
    downobj->Activate();
    CutResponse();
}

SCENE_TYPE(SmoothieItem)
} // namespace Yumvale::Smoothie
