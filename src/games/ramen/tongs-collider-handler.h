// The tongs: they take a portion of noodles out of the pot and drop it into the bowl.
#pragma once

#include "games/ramen/ramen-elements.h"
#include "stage/physics.h"

class Animation;

namespace Yumvale::Ramen
{
class NoodleCollectorBowl;

class TongsColliderHandler : public Component
{
private:
    Ref<Object> root;
    Ref<Object> noodleHolderPivot; // the tip
    Ref<Animation> animator;
    Ref<Picture> ghostPickedNoodle;
    Ref<Object> waterDroplet;
    std::vector<Ref<Picture>> spriteRenderers;
    std::vector<Ref<Particles>> particleSystems;
    std::string selectionLayerName;
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;
    float topBoundaryOffset = 0, bottomBoundaryOffset = 0, leftBoundaryOffset = 0, rightBoundaryOffset = 0;
    Ref<GameEvents> dragBeginEvent, dragEndEvent, interactedWithBowlEvent;

    Ref<CapsuleCollider> thisCollider;
    Vec2 grabOffset{0, 0};
    bool grabbedNoodle = false;
    std::vector<SortingLayer> originalSpriteRendererSortingLayers, originalParticleSystemSortingLayers;

    void Created() override;
    void FirstFrame() override;
    void Pressed() override;
    void Dragged() override;
    void Released() override;

    void Take();
    Routine DropInto(Ref<NoodleCollectorBowl> bowl);
    void GoHome(float seconds, Ease ease);
    void DrawOnTop(bool onTop);

    SCENE(TongsColliderHandler,
          FIELDS(root, noodleHolderPivot, animator, ghostPickedNoodle, waterDroplet, spriteRenderers, particleSystems,
                 selectionLayerName, selectedNoodleBase, topBoundaryOffset, bottomBoundaryOffset, leftBoundaryOffset,
                 rightBoundaryOffset, dragBeginEvent, dragEndEvent, interactedWithBowlEvent))
};
} // namespace Yumvale::Ramen
