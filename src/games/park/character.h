// Somebody who lives in the park: can be carried about and seated, eats what comes to the face or the tummy, takes
// other things into the nearer hand and hats onto the head, dances on the stage, and is glad to be tapped or set down.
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
    enum class Type
    {
        human,
        animal // a pet, which eats whatever food it gets
    };

    CharcterStateType State() const { return charcterState; }
    bool IsAnimal() const { return CharcterTypes == Type::animal; }
    bool IsHolded() const { return bool(leftHandDropItem) || bool(rightHandDropItem); } // holds something

    void SitDown();
    void StandUp();
    void Dance();
    void BeGlad(); // in any way

    void ResetPosition(); // falls into view from above
    void Foam();          // with soap, until it is rinsed
    void Rinse();

    void MouseDown() override;
    void MouseUp() override;
    bool HasUseFor(const Entity& item) const override;
    void OnDropComplete(Object& droppedObject, bool isPlayedSound) override;
    void TakeBack(Entity& item) override;
    void OnHoldRelease(const Raised& raised); // an item, which may be one from these hands

private:
    Type CharcterTypes = Type::human;
    Ref<Object> leftHandHoldPos, rightHandHoldPos, mouthPos;
    Ref<Object> toolStackPos; // where a hat sits
    Ref<Object> foam, waterSpray;
    float mouthReach = 1.8f; // food let go nearer to the mouth is eaten
    float tummyWidth = 0.7f; // and what is let go there or anywhere on the face
    Sound eatingClip;
    std::vector<Sound> audioClip; // what it says to the pose of that number

    CharcterStateType charcterState = CharcterStateType::idle;
    Ref<Entity> leftHandDropItem, rightHandDropItem, holderItem; // the last one is worn
    MultiLayerAnimator multiLayerAnimator;
    Routine charEatingCoroutine;
    Vec2 startPos{0, 0}; // of the finger, on the screen
    bool isTapped = false;
    Sound reaction; // the last one

    void Created() override;
    void FirstFrame() override;
    void HitOnGround() override;
    void CharacterStateChangeAfterStack() override;
    void Take(CharcterStateType state, int bodyPose, int handPose, int legPose);
    void PlayAll(int pose);
    void React(int pose);
    bool IsAtMouth(const Entity& item) const;
    void IsFoodItem(Entity& food);
    void Eat();
    Routine EatingDelay();
    void TakeInHand(Entity& item);
    void HoldObject(Entity& hat);
    void Attach(Entity& item, Object& place);
    void FireExtinguisher_FadeOut();
    void RemovePreviousObjectFromSlide(Ref<Entity> item);

    SCENE(Character, FROM(Entity),
          FIELDS(CharcterTypes, leftHandHoldPos, rightHandHoldPos, mouthPos, toolStackPos, foam, waterSpray, mouthReach,
                 tummyWidth, eatingClip, audioClip),
          CALLS(OnHoldRelease))
};

bool IsSomebody(const Hit& hit);
} // namespace Yumvale::Park
