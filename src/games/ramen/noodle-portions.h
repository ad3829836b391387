// Where the tongs take portions of noodles, and where they drop them.
#pragma once

#include "games/ramen/ramen-elements.h"

class Animation;

namespace Yumvale::Ramen
{
class NoodleBoilerPot : public Component
{
public:
    // True means that a portion has been taken and counted, so don't call it merely to ask.
    bool TryPickNoodle(); // false: there are none left

private:
    // With zero or less every pick is refused.
    int maxPickCount = 3;
    Ref<Animation> animator;
    Ref<Object> noodlesLeft;
    Ref<GameEvents> noodlePickedEvent;
    Sound noodlePickClip;
    int pickedCount = 0;

    SCENE(NoodleBoilerPot, FIELDS(maxPickCount, animator, noodlesLeft, noodlePickedEvent, noodlePickClip))
};

class NoodleCollectorBowl : public Component
{
public:
    // The list of animations sets how many portions fit; an empty list takes none. It also keeps
    // the index in DropNoodle within range.
    bool CanDropMoreNoddles() const { return droppedCount < int(noodlePourAnimNames.size()); }
    void DropNoodle();
    // Lasts until ChangeHangingNoodleSortingOrderToDefault is called; DropNoodle doesn't set the
    // order back.
    void ChangeHangingNoodleSortingOrderToBetweenTongLayer() { hangingNoodles->order = 200; }
    void ChangeHangingNoodleSortingOrderToDefault() { hangingNoodles->order = defaultHangingNoodleSortingOrder; }

private:
    Ref<Animation> animator;
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;
    Ref<Picture> hangingNoodles; // over the rim, while they fall
    Ref<Picture> bowlNoodles;
    std::vector<std::string> noodlePourAnimNames; // one for each portion
    Ref<GameEvents> noodleCollectedIntoBowlEvent, noodleDropIntoBowlEvent;
    Sound noodleDropClip;
    int droppedCount = 0;
    int defaultHangingNoodleSortingOrder = 0;

    // Remembers the order set in the scene before a call changes it. A return to the default
    // before this would give 0.
    void FirstFrame() override { defaultHangingNoodleSortingOrder = hangingNoodles->order; }

    SCENE(NoodleCollectorBowl,
          FIELDS(animator, selectedNoodleBase, hangingNoodles, bowlNoodles, noodlePourAnimNames,
                 noodleCollectedIntoBowlEvent, noodleDropIntoBowlEvent, noodleDropClip),
          CALLS(ChangeHangingNoodleSortingOrderToBetweenTongLayer, ChangeHangingNoodleSortingOrderToDefault))
};
} // namespace Yumvale::Ramen
