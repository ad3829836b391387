// The ladle: it scoops soup out of the pot and pours it into the bowl.
#pragma once

#include "games/ramen/ramen-elements.h"
#include "stage/physics.h"

class Animation;

namespace Yumvale::Ramen
{
class SoupFromPot;
class SoupIntoBowl;

class LadleHandler : public Component
{
public:
    void OnLadleScoopAnimationCompleted() { thisCollider->SwitchOn(); }
    void OnLadlePourAnimationCompleted() { GoHome(!isLastScoop); }

private:
    Ref<Object> root;
    std::vector<Ref<Picture>> spriteRenderers;
    std::string selectedSortingLayerName;
    Ref<Object> ladlePivot; // its bowl
    Ref<Collider> thisCollider;
    Ref<Animation> animator;
    Ref<GameEvents> mouseDownOnLadleEvent, mouseUpFromLadleEvent, interactedWithBowlEvent;
    std::vector<Ref<Picture>> scoopSpriteRenderers; // the soup in it
    std::vector<Ref<Particles>> particleSystems;
    Ref<SauceElementVariableSO> selectedSauce;
    float topBoundaryOffset = 0, bottomBoundaryOffset = 0, leftBoundaryOffset = 0, rightBoundaryOffset = 0;

    Vec2 grabbedOffset{0, 0};
    std::vector<SortingLayer> originalSortingLayers;
    bool hasScooped = false, isLastScoop = false;

    void FirstFrame() override;
    void Pressed() override;
    void Dragged() override;
    void Released() override;

    void ScoopFrom(Ref<SoupFromPot> pot);
    void PourInto(Ref<SoupIntoBowl> bowl);
    void GoHome(bool canBeTakenAgain);
    void PutBehindRims();

    SCENE(LadleHandler,
          FIELDS(root, spriteRenderers, selectedSortingLayerName, ladlePivot, thisCollider, animator,
                 mouseDownOnLadleEvent, mouseUpFromLadleEvent, interactedWithBowlEvent, scoopSpriteRenderers,
                 particleSystems, selectedSauce, topBoundaryOffset, bottomBoundaryOffset, leftBoundaryOffset,
                 rightBoundaryOffset),
          CALLS(OnLadleScoopAnimationCompleted, OnLadlePourAnimationCompleted))
};
} // namespace Yumvale::Ramen
