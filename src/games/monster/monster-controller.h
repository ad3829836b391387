// The customer: walks in, opens its mouth as high as the burger, eats it all, and shows how it was.
#pragma once

#include "games/monster/call-back.h"
#include "games/monster/sound-clips.h"

class Animation;

namespace Yumvale::RadararEdiziz
{
class MonsterController : public Component
{
public:
    void PlayAnimation(MonsterAnimation animeName);
    void MoveToSecondScene();
    void OpenMouth();
    void CloseMouthWithDelay(bool isAte, float delayTime);
    void MovedFoodToMouth(Object& moveObject);
    bool CheckAnimationIsPlaying() const; // it takes nothing meanwhile
    void StopBegging();                   // its mouth is wanted
    void IsCompleteAnime();               // it has drunk up

private:
    Ref<Object> targetObject; // the table
    float comesTo = -5.2f;    // beside it
    Ref<Object> monsterNeck;  // the upper half of the head, which goes up: nothing else may move it
    Ref<Object> monsterMouth; // where all food goes
    Ref<Animation> animator;

    float closedNeck = 0;
    bool isAtTable = false, isMouthClosing = false, isFirstFoodAte = false;
    Routine delayCoroutine, delayForEatAnime;
    float looksRoundAfter = 20, sleepsAfter = 60; // seconds in which no finger came
    float idle = 0;

    void Created() override;
    void Frame() override;
    void Pressed() override; // it is ticklish
    bool Does(std::initializer_list<MonsterAnimation> any) const;
    bool IsBegging() const;
    Routine OpenMouthAfter(float delayTime);
    Routine React();
    void React(MonsterAnimation how, SoundClip sound);

    SCENE(MonsterController,
          FIELDS(targetObject, comesTo, monsterNeck, monsterMouth, animator, looksRoundAfter, sleepsAfter),
          CALLS(IsCompleteAnime))
};
} // namespace Yumvale::RadararEdiziz
