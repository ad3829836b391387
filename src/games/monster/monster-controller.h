// The customer: walks in, opens its mouth as high as the burger, eats it all, and shows how it was.
#pragma once

#include "games/monster/call-back.h"
#include "games/monster/sound-clips.h"

class Animation;

namespace Yumvale::RadararEdiziz
{
class CameraController;
class FridgeFoodController;
class SaltPepperPanelController;
class UiButtonController;

// clang-format off
enum class MonsterAnimation // also the names of its states
{
    GREEN_MONSTER_IDLE, GREEN_MONSTER_POINT, GREEN_MONSTER_MOUTH_WATERING, GREEN_MONSTER_EATING, GREEN_MONSTER_BURPING,
    GREEN_MONSTER_WALK, GREEN_MONSTER_IDLE2, GREEN_MONSTER_HAPPY, GREEN_MONSTER_HAPPY2, GREEN_MONSTER_IDLE3,
    GREEN_MONSTER_FIRE, GREEN_MONSTER_SLEEP, GREEN_MONSTER_SOUP, GREEN_MONSTER_DISGUSTED, GREEN_MONSTER_JUICE,
    GREEN_MONSTER_ICE, GREEN_MONSTER_MOUTHOPEN, GREEN_MONSTER_CLOSE
};
// clang-format on

class MonsterController : public Component
{
public:
    void PlayAnimation(MonsterAnimation animeName);
    void MoveToSecondScene();
    void OpenMouth();
    void CloseMouthWithDelay(bool isAte, float delayTime);
    void MovedFoodToMouth(Object& moveObject);
    bool CheckAnimationIsPlaying() const; // it takes nothing meanwhile
    void Beg();                           // for what is piled up
    void StopBegging();                   // its mouth is wanted
    const Ref<Object>& Mouth() const { return monsterMouth; }

    // Called by its clips.
    void React();           // it has swallowed
    void IsCompleteAnime(); // it has drunk up
    void PlaySound(SoundClip clip) { Play(clip); }

private:
    Ref<Object> targetObject; // the table
    float comesTo = -5.2f;    // beside it
    Ref<Object> monsterNeck;  // the upper half of the head, which goes up: nothing else may move it
    Ref<Object> monsterMouth; // where all food goes
    Ref<Animation> animator;
    Ref<CameraController> cam;            // goes with it
    Ref<FridgeFoodController> fridgeFood; // pales while it eats
    Ref<UiButtonController> buttons;      // come with the salt when it has eaten for the first time
    Ref<SaltPepperPanelController> saltPepper;

    float closedNeck = 0;
    bool isAtTable = false, isMouthClosing = false, isFirstFoodAte = false;
    Routine delayCoroutine;
    DelayedCall delayForEatAnime;                 // then there is more
    float looksRoundAfter = 20, sleepsAfter = 60; // seconds in which no finger came
    float idle = 0;

    void Created() override { closedNeck = monsterNeck->LocalPosition().y; }
    void Frame() override;
    void Pressed() override; // it is ticklish
    bool Does(std::initializer_list<MonsterAnimation> any) const;
    bool IsBegging() const;
    Routine OpenMouthAfter(float delayTime);
    void ReactWith(MonsterAnimation how, SoundClip sound);

    SCENE(MonsterController,
          FIELDS(targetObject, comesTo, monsterNeck, monsterMouth, animator, cam, fridgeFood, buttons, saltPepper,
                 looksRoundAfter, sleepsAfter),
          CALLS(React, IsCompleteAnime, PlaySound))
};
} // namespace Yumvale::RadararEdiziz
