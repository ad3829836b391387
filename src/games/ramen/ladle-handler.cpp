#include "games/ramen/ladle-handler.h"

#include "games/ramen/soup.h"
#include "stage/animation.h"
#include "stage/pointer.h"
#include "toolkit/fingers/dragging.h"

namespace Yumvale::Ramen
{
namespace
{
const Vec3 restingPlace{4.5f, 3, 0}, placeOverPot{3.5f, 2.5f, 0}, placeOverBowl{-1.5f, 1.75f, 0};
constexpr float scoopTime = 0.667f;
} // namespace

void LadleHandler::FirstFrame()
{
    for (const auto& part : spriteRenderers)
        originalSortingLayers.push_back(part->sortingLayer);
}

void LadleHandler::Pressed()
{
    grabbedOffset = root->Position() - Pointer::World();
    for (const auto& part : spriteRenderers)
        part->sortingLayer = selectedSortingLayerName;
    Raise(mouseDownOnLadleEvent);
}

void LadleHandler::Dragged()
{
    Vec3 place(Vec2(Pointer::World()) + grabbedOffset, root->Position().z);
    root->SetPosition(KeepInView(place, *Camera::Main(),
                                 {topBoundaryOffset, bottomBoundaryOffset, leftBoundaryOffset, rightBoundaryOffset}));
}

void LadleHandler::Released()
{
    Hit target = FirstUnder(*ladlePivot, 0.75f, object);
    if (auto pot = On<SoupFromPot>(target); pot && !hasScooped && pot->CanScoop())
        ScoopFrom(pot);
    else if (auto bowl = On<SoupIntoBowl>(target); bowl && hasScooped)
        PourInto(bowl);
    else
        GoHome(true);
    Raise(mouseUpFromLadleEvent);
}

void LadleHandler::ScoopFrom(Ref<SoupFromPot> pot)
{
    thisCollider->SwitchOff(); // until the end of the clip
    root->MoveTo(placeOverPot, 0.5f)
        .Ease(Ease::OutSine)
        .Then(
            [this, pot]
            {
                PutBehindRims();
                hasScooped = true;
                animator->speed = 1;
                animator->Play("Ladle_Scoop");
                pot->Scoop(scoopTime);
                Tint(scoopSpriteRenderers, selectedSauce, Opacity::Kept);
                Tint(particleSystems, selectedSauce, Opacity::Kept);
            });
}

void LadleHandler::PourInto(Ref<SoupIntoBowl> bowl)
{
    thisCollider->SwitchOff();
    Raise(interactedWithBowlEvent);
    root->MoveTo(placeOverBowl, 5)
        .BySpeed()
        .Then(
            [this, bowl]
            {
                PutBehindRims();
                hasScooped = false;
                animator->Play("Ladle_Pour");
                bowl->Pour();
                isLastScoop = bowl->PourCount() >= bowl->MaxPourCount();
            });
}

void LadleHandler::GoHome(bool canBeTakenAgain)
{
    thisCollider->SwitchOff();
    root->MoveTo(restingPlace, 0.5f)
        .Ease(Ease::OutSine)
        .Then([this, canBeTakenAgain] { thisCollider->SwitchOn(canBeTakenAgain); });
}

void LadleHandler::PutBehindRims()
{
    for (size_t i = 0; i < spriteRenderers.size(); ++i)
        spriteRenderers[i]->sortingLayer = originalSortingLayers.at(i);
}

SCENE_TYPE(LadleHandler)
} // namespace Yumvale::Ramen
