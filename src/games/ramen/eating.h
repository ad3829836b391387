// The noodles in the bowl grow fewer, and the customer eats them.
#pragma once

#include "games/ramen/ramen-elements.h"

class Animation;

namespace Yumvale::Ramen
{
class NoodlePickerFormBowl : public Component
{
public:
    bool IsEmpty() const { return isEmpty; }
    void PickNoodle();

private:
    Ref<Object> noodleParent;
    std::vector<Vec3> scales; // of the noodles after each pick
    Ref<GameEvents> noodlePickFromBowlEvent;
    int currentScale = 0;
    bool isEmpty = true;

    void FirstFrame() override { isEmpty = scales.empty(); }

    SCENE(NoodlePickerFormBowl, FIELDS(noodleParent, scales, noodlePickFromBowlEvent))
};

class CharacterEatingRamen : public Component
{
public:
    Ref<Object> MouthPivot() const { return mouthPivot; }
    void Eat();
    void OnEatingAnimationExited();
    void OnThoughtBegin();
    void OnThoughtMatched();

private:
    Ref<Animation> animator;
    Ref<Object> mouthPivot; // where the chopsticks stop
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;
    std::vector<Ref<Picture>> mouthNoodlesRenderers;
    int maxEatCount = 3;
    Sound eatingClip, happyAfterEatingClip; // the customer's own voice where none is set
    Ref<GameEvents> noodleAteEvent, noMoreNoodlesLeftEvent, ateWholeNoodlesEvent;
    int currentEatCount = 0;
    bool isAteEventRaised = false;

    void Created() override;
    void Enabled() override { Tint(mouthNoodlesRenderers, selectedNoodleBase); }

    SCENE(CharacterEatingRamen,
          FIELDS(animator, mouthPivot, selectedNoodleBase, mouthNoodlesRenderers, maxEatCount, eatingClip,
                 happyAfterEatingClip, noodleAteEvent, noMoreNoodlesLeftEvent, ateWholeNoodlesEvent),
          CALLS(OnEatingAnimationExited, OnThoughtBegin, OnThoughtMatched))
};
} // namespace Yumvale::Ramen
