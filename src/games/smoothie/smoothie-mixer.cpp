#include "games/smoothie/smoothie-mixer.h"

#include "games/smoothie/smoothie-knob.h"
#include "games/smoothie/top-pipe-controller.h"
#include "toolkit/looks/by-screen.h"
#include "toolkit/looks/looks.h"

namespace Yumvale::Smoothie
{
void SmoothieMixer::Created() { xPerfectPos = Common::ByScreen(-285.f, -200.f, -100.f); }

void SmoothieMixer::Enabled() { TopPipeController::OnPipeTouchGot.Add(this, &SmoothieMixer::FillColor); }

void SmoothieMixer::Disabled() { TopPipeController::OnPipeTouchGot.Remove(this, &SmoothieMixer::FillColor); }

void SmoothieMixer::FirstFrame()
{
    defPos = object.LocalPosition();
    IsCollider(false);
    for (const auto& place : items->Children())
        place->Hide();
    Empty(juiceFiller1->object);
    Empty(juiceFiller2->object);
}

void SmoothieMixer::PlayAnimation(ENUM::AnimationName clipname)
{
    if (anim)
        anim->Play(NameOf(clipname));
}

void SmoothieMixer::Move(ENUM::Direction dir, float duration)
{
    if (dir == ENUM::Direction::Left)
        object.MoveLocalXTo(xPerfectPos, duration);
    if (dir == ENUM::Direction::Hide)
        object.MoveLocalXTo(defPos.x - 1200, duration).Then([this] { object.Hide(); });
}

// ---- What goes in ----

void SmoothieMixer::MatchFromBowl(Sprite upperSp, Sprite lowerSp)
{
    AssignSprite(upperSp, lowerSp);
    After(0.6f, [this] { DelayMathchFromBowl(); });
}

void SmoothieMixer::AssignSprite(Sprite upperSp, Sprite lowerSp)
{
    Ref<Object> place = items->Child(childIndex++);
    place->Get<Picture>()->sprite = upperSp;
    place->Child(0)->Get<Picture>()->sprite = lowerSp;
    place->Show();
    place->ScaleTo(Vec3(1.2f * Vec2(place->Scale()), 0), 0.2f).Loop(2, LoopType::BackAndForth);
}

void SmoothieMixer::YogHurt(Sprite sprite, Color color)
{
    yogHurt->sprite = sprite;
    yogHurtScoop->color = color;
}

void SmoothieMixer::IceCream(Sprite sprite, Color color)
{
    iceCream->sprite = sprite;
    iceCreamScoop->color = color;
}

void SmoothieMixer::Sauce(Sprite sprite, Color color)
{
    sauce->sprite = sprite;
    sauceParticle->color = color;
    sauceTrail->color = color;
}

// ---- Juice: each new colour rises in front of the one before ----

void SmoothieMixer::FillColor(Color color)
{
    Ref<Picture> rising = isFirst ? juiceFiller2 : juiceFiller1, other = isFirst ? juiceFiller1 : juiceFiller2;
    isFirst = !isFirst;
    rising->color = color;
    LerpYScal(rising->object, false).Then([this, rising, other] { LieBehind(rising, other); });
    for (auto& water : waterList)
        water->color = color;
}

Tween SmoothieMixer::LerpYScal(Object& filler, bool isReverse)
{
    constexpr float full = 2.5f;
    float x = filler.Scale().x;
    filler.StopTweens();
    if (isReverse)
        filler.SetScale({x, full, 0});
    return filler.ScaleTo({x, isReverse ? 0 : full, 0}, 1).Ease(Ease::Linear);
}

void SmoothieMixer::Empty(Object& filler)
{
    filler.StopTweens();
    filler.SetScale({filler.Scale().x, 0, 0});
}

void SmoothieMixer::LieBehind(Ref<Picture> full, Ref<Picture> next)
{
    full->order = 84;
    next->order = 85;
    if (!next->object.IsMoving())
        Empty(next->object);
}

// ---- Out again ----

void SmoothieMixer::FadeItem()
{
    for (const auto& place : items->Children())
        Common::TintAll(*place, {0, 0, 0, 0});
}

Color SmoothieMixer::GetColor()
{
    bool isFirstFull = juiceFiller1->object.Scale().y > 1;
    Ref<Picture> drink = isFirstFull ? juiceFiller1 : juiceFiller2;
    Empty(isFirstFull ? juiceFiller2->object : juiceFiller1->object);
    LerpYScal(drink->object, true);
    return sauceParticle->color = drink->color;
}

SCENE_TYPE(SmoothieMixer)
} // namespace Yumvale::Smoothie
