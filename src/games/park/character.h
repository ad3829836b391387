// Somebody who lives in the park: can be carried about and seated, eats what comes near the mouth, takes other things
// into the nearer hand, dances on the stage, and is glad to be tapped.
//
// Its scene data: the template park/Character.
#pragma once

#include "games/park/drop.h"
#include "games/park/entity.h"
#include "games/park/multi-layer-animator.h"

namespace Yumvale::Park
{
enum class CharcterStateType // each of them also with something in the hands
{
    idle,
    sit,
    stack,
    dance
};

class Character : public Entity, public CookingDropObject
{
public:
    CharcterStateType State() const { return charcterState; }
    bool IsHolded() const { return bool(leftHandDropItem) || bool(rightHandDropItem); } // holds something

    void SitDown();
    void StandUp();
    void Dance();
    void BeGlad(); // in any way
    void CharacterStateChangeAfterStack() { charcterState = CharcterStateType::stack; }

    void MouseDown() override;
    void MouseUp() override;
    void OnDropComplete(Object& droppedObject, bool isPlayedSound) override;
    void OnHoldRelease(const Raised& raised); // an item, which may be one from these hands

private:
    Ref<Object> leftHandHoldPos, rightHandHoldPos, mouthPos;
    float mouthReach = 1.8f; // food let go nearer to the mouth is eaten
    Sound eatingClip;
    std::vector<Sound> audioClip; // what it says to the pose of that number

    CharcterStateType charcterState = CharcterStateType::idle;
    Ref<Entity> leftHandDropItem, rightHandDropItem;
    MultiLayerAnimator multiLayerAnimator;
    Routine charEatingCoroutine;
    Vec2 startPos{0, 0}; // of the finger, on the screen
    Sound reaction;      // the last one

    void Created() override;
    void FirstFrame() override;
    void Take(CharcterStateType state, int bodyPose, int handPose, int legPose);
    void PlayAll(int pose);
    void React(int pose);
    void IsFoodItem(Entity& food);
    Routine EatingDelay();
    void TakeInHand(Entity& item);
    void RemovePreviousObjectFromSlide(Ref<Entity> item);

    SCENE(Character, FROM(Entity),
          FIELDS(leftHandHoldPos, rightHandHoldPos, mouthPos, mouthReach, eatingClip, audioClip), CALLS(OnHoldRelease))
};
} // namespace Yumvale::Park
