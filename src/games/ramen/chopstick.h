// The chopsticks carry the noodles from the bowl to the customer's mouth.
#pragma once

#include "games/ramen/ramen-elements.h"
#include "stage/physics.h"

namespace Yumvale::Ramen
{
class CharacterEatingRamen;
class NoodlePickerFormBowl;

class Chopstick : public Component
{
public:
    void CanTurnOnCollider(bool state) { canColliderBeTurnedOn = state; }

private:
    // Whether the noodles hang on them as soon as they touch the bowl, or when they are let go there.
    bool dragChopstickToBowlToCollectNoodle = false;
    Ref<Object> root;
    std::string dragLayerName;
    std::vector<Ref<Picture>> renderers;
    Ref<Object> chopstickTipPivot;
    Ref<Picture> hangingNoodles;
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;
    float topBoundaryOffset = 0, bottomBoundaryOffset = 0, leftBoundaryOffset = 0, rightBoundaryOffset = 0;
    Ref<GameEvents> dragBeginEvent, dragEndEvent;

    Ref<Collider> thisCollider;
    Vec3 dragOffset{0};
    std::vector<SortingLayer> originalSortingLayerIDs;
    bool hasPickedNoodles = false;
    bool canColliderBeTurnedOn = true; // after a bite

    void Created() override { thisCollider = Get<Collider>(); }
    void FirstFrame() override;
    void Pressed() override;
    void Dragged() override;
    void Released() override;

    void CollectFromBowl();
    Routine PickFrom(Ref<NoodlePickerFormBowl> bowl);
    Routine Feed(Ref<CharacterEatingRamen> customer);
    void FeedHere(Ref<CharacterEatingRamen> customer);
    void GoHome();
    void ShowNoodles(float seconds);
    void DrawOnTop(bool onTop);

    SCENE(Chopstick,
          FIELDS(dragChopstickToBowlToCollectNoodle, root, dragLayerName, renderers, chopstickTipPivot, hangingNoodles,
                 selectedNoodleBase, topBoundaryOffset, bottomBoundaryOffset, leftBoundaryOffset, rightBoundaryOffset,
                 dragBeginEvent, dragEndEvent),
          CALLS(CanTurnOnCollider))
};
} // namespace Yumvale::Ramen
