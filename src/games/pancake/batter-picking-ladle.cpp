/*
 * Leads the ladle through scooping, pouring and spreading, with hasScooped and
 * hasBatteredPouredIntoPan telling how far it is. A drop in the right place makes Used start Work,
 * which blocks carrying, moves the ladle and plays a clip. OnScoopAnimationCompleted and
 * OnPourAnimationCompleted must be called when their clips are over: they set the flag for the
 * next stage and send the ladle home, where it can be carried again. From then on Dragged spreads
 * the batter.
 */
#include "games/pancake/batter-picking-ladle.h"

#include "games/pancake/pancake-batter.h"
#include "stage/animation.h"
#include "toolkit/looks/looks.h"

namespace Yumvale::Pancake
{
void BatterPickingLadle::FirstFrame()
{
    Tint(*liquidRenderer, selectedBottle);
    Tint(*externalLiquidRenderer, selectedBottle);
    Tint(flavoured, selectedBottle);
}

void BatterPickingLadle::Frame()
{
    if (!canBeCarried || IsHeld())
        return;
    ComeTo(hasScooped ? *pan : *batterBowl);
    if (hasScooped || BoundsOf(*batterBowl).Contains(Pointer::World()) || !IsCalledTo(BoundsOf(*pan), *Get<Collider>()))
        return;
    // There is no batter yet and WantedAt still names the bowl, so this trip goes there. The call
    // to the pan is remembered for GoBack.
    isCalledToPan = true;
    SendOff();
}

bool BatterPickingLadle::Used()
{
    if (!hasScooped && DroppedOn<BatterFromBowl>(*cup))
    {
        Work(scoopPosition, "Scoop", scoopClip);
        Raise(scoopStartedEvent);
        return true;
    }
    if (hasScooped && !hasBatteredPouredIntoPan && DroppedOn<BatterIntoPan>(*cup))
    {
        Work(pourPosition, "Pour", pourClip);
        Raise(pourStartedEvent);
        return true;
    }
    // After pouring neither case applies, and a drop does nothing here.
    return false;
}

// Behind the rims, where no finger can take it meanwhile.
void BatterPickingLadle::Work(Vec3 place, const char* state, const Sound& clip)
{
    canBeCarried = false;
    object.MoveTo(place, 0.5f)
        .Ease(Ease::OutSine)
        .Then(
            [this, state, clip]
            {
                PutDown();
                animator->Play(state);
                PlayVaried(clip, 1);
            });
}

void BatterPickingLadle::GoBack()
{
    GoHome(0.5f,
           [this]
           {
               canBeCarried = true;
               // The exchange clears the call, so it is good for one further trip. hasScooped is
               // set by now, which makes WantedAt name the pan.
               if (std::exchange(isCalledToPan, false))
                   SendOff();
           });
}

void BatterPickingLadle::OnScoopAnimationCompleted()
{
    hasScooped = true;
    GoBack();
}

void BatterPickingLadle::OnBatterPourIntoPanStarted()
{
    oil->FadeTo(0, 1.57f).Ease(Ease::InOutSine).Then([this] { oil->object.Hide(); });
    Object& batter = externalLiquidRenderer->object;
    // Read before it is set to 0, as the batter has to grow back to this size.
    Vec3 scale = batter.Scale();
    batter.SetScale(0);
    batter.Show();
    batter.ScaleTo(scale, 1.1f).Ease(Ease::OutSine).Delay(0.2f);
}

void BatterPickingLadle::OnPourAnimationCompleted()
{
    hasBatteredPouredIntoPan = true;
    animator->Play("None");
    GoBack();
    PlayVaried(leaveClip, 0.85f, true);
    batterBowl->MoveXTo(15, 1).Ease(Ease::InSine).Then([this] { batterBowl->Hide(); });
    Raise(pouredEvent);
}

// ---- Spreading ----

// As the hand shows it.
Common::Stroke BatterPickingLadle::StrokeThere() const
{
    if (!hasBatteredPouredIntoPan)
        return {};
    constexpr float seconds = 1.8f, circles = 2, radius = 0.5f;
    // The way from the cup to the ladle's own position. Added to the circle, it makes the cup go
    // round the place and not the ladle's origin. At part 0.125 the angle is a quarter turn, which
    // puts the cup at (0, -0.5).
    Vec2 cupFrom = object.Position() - cup->Position();
    return {seconds, [=](float part)
            {
                float angle = 2 * 3.14159f * circles * part;
                return cupFrom + radius * Vec2(std::cos(angle), -std::sin(angle));
            }};
}

void BatterPickingLadle::Dragged()
{
    // Taken before the base class moves the ladle, so that the difference is the way of this one
    // drag.
    Vec3 before = object.Position();
    Carried::Dragged();
    if (hasBatteredPouredIntoPan)
        Spread(glm::distance(before, object.Position()));
}

void BatterPickingLadle::Spread(float distance)
{
    auto hits = HitsInCircle(cup->Position(), 0.8f);
    auto isBatter = [](const Hit& hit) { return bool(hit.collider->Get<PancakeBatter>()); };
    auto batter = std::find_if(hits.begin(), hits.end(), isBatter);
    if (batter == hits.end())
        return;
    batter->collider->Get<PancakeBatter>()->Spread(distance);
    // The batter is told of the smallest movement too; only the sound needs more than 0.01.
    if (distance > 0.01f)
        PlayVaried(batterSpreadingClip, 0.85f);
    // The exchange gives back the old value, so the event is raised the first time the cup reaches
    // the batter and not again.
    if (!std::exchange(isBatterSpreadingStarted, true))
        Raise(batterSpreadingStartedEvent);
}

SCENE_TYPE(BatterFromBowl)
SCENE_TYPE(BatterIntoPan)
SCENE_TYPE(BatterPickingLadle)
} // namespace Yumvale::Pancake
