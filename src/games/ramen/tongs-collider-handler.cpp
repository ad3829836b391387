#include "games/ramen/tongs-collider-handler.h"

#include "games/ramen/noodle-portions.h"
#include "stage/animation.h"
#include "stage/pointer.h"
#include "toolkit/fingers/dragging.h"

namespace Yumvale::Ramen
{
namespace
{
const Vec3 restingPlace{-2, 4, 0}, placeOverBowl{3.97979f, 1.75539f, 0};
}

void TongsColliderHandler::Created()
{
    thisCollider = Get<CapsuleCollider>();
    waterDroplet->Hide();
}

void TongsColliderHandler::FirstFrame()
{
    for (const auto& part : spriteRenderers)
        originalSpriteRendererSortingLayers.push_back(part->sortingLayer);
    for (const auto& drops : particleSystems)
        originalParticleSystemSortingLayers.push_back(drops->sortingLayer);
    DrawOnTop(true);
}

void TongsColliderHandler::Pressed()
{
    grabOffset = root->Position() - Pointer::World();
    Raise(dragBeginEvent);
}

void TongsColliderHandler::Dragged()
{
    Vec3 place(Vec2(Pointer::World()) + grabOffset, root->Position().z);
    root->SetPosition(KeepInView(place, *Camera::Main(),
                                 {topBoundaryOffset, bottomBoundaryOffset, leftBoundaryOffset, rightBoundaryOffset}));
}

void TongsColliderHandler::Released()
{
    Raise(dragEndEvent);
    Hit target = FirstUnder(*noodleHolderPivot, 0.75f, object);
    if (auto pot = On<NoodleBoilerPot>(target); pot && !grabbedNoodle)
    {
        if (pot->TryPickNoodle())
            Take();
    }
    else if (auto bowl = On<NoodleCollectorBowl>(target); bowl && grabbedNoodle)
        DropInto(bowl);
    else
        GoHome(0.5f, Ease::OutSine);
}

void TongsColliderHandler::Take()
{
    grabbedNoodle = true;
    animator->Play("Tongs_Hold");
    Tint(*ghostPickedNoodle, selectedNoodleBase);
    ghostPickedNoodle->color.a = 0;
    ghostPickedNoodle->object.Show();
    ghostPickedNoodle->FadeTo(1, 0.5f).Ease(Ease::InOutSine);
    waterDroplet->Show();
    GoHome(0.75f, Ease::InOutSine);
}

Routine TongsColliderHandler::DropInto(Ref<NoodleCollectorBowl> bowl)
{
    grabbedNoodle = false;
    thisCollider->SwitchOff();
    Raise(interactedWithBowlEvent);
    co_await root->MoveTo(placeOverBowl, 0.75f).Ease(Ease::InOutSine);

    ghostPickedNoodle->object.Hide();
    bowl->DropNoodle();
    animator->Play("Tongs_Open");
    waterDroplet->Hide();
    // For a moment the noodles hang between the arms of the tongs.
    DrawOnTop(false);
    bowl->ChangeHangingNoodleSortingOrderToBetweenTongLayer();
    co_await Seconds(0.3f);
    DrawOnTop(true);
    bowl->ChangeHangingNoodleSortingOrderToDefault();
    if (bowl->CanDropMoreNoddles())
        GoHome(0.75f, Ease::InOutSine);
}

void TongsColliderHandler::GoHome(float seconds, Ease ease)
{
    thisCollider->SwitchOff();
    root->MoveTo(restingPlace, seconds).Ease(ease).Then([this] { thisCollider->SwitchOn(); });
}

void TongsColliderHandler::DrawOnTop(bool onTop)
{
    SortingLayer selected(selectionLayerName);
    for (size_t i = 0; i < spriteRenderers.size(); ++i)
        spriteRenderers[i]->sortingLayer = onTop ? selected : originalSpriteRendererSortingLayers.at(i);
    for (size_t i = 0; i < particleSystems.size(); ++i)
        particleSystems[i]->sortingLayer = onTop ? selected : originalParticleSystemSortingLayers.at(i);
}

SCENE_TYPE(TongsColliderHandler)
} // namespace Yumvale::Ramen
