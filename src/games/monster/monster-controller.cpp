/*
 * Runs the monster through its visit by combining animator states, a neck tween and two timers.
 * After the walk to the table the mouth stands open. Food flies in, the mouth closes, chewing
 * starts and a timer opens the mouth again. React then picks a reaction, whose end gives the
 * fridge food back. CheckAnimationIsPlaying is the shared gate: touches, begging and the idle
 * clock in Frame all ask it first.
 */
#include "games/monster/monster-controller.h"

#include "games/monster/base-burger.h"
#include "games/monster/camera-controller.h"
#include "games/monster/constant.h"
#include "games/monster/eye-controller.h"
#include "games/monster/fridge-controller.h"
#include "games/monster/salt-and-pepper.h"
#include "games/monster/ui-button-controller.h"
#include "stage/animation.h"
#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/hints/shown-way.h"

namespace Yumvale::RadararEdiziz
{
using enum MonsterAnimation;

void MonsterController::MoveToSecondScene()
{
    PlayAnimation(GREEN_MONSTER_WALK);
    Play(SoundClip::monsterWalkAudio);
    cam->CheckMoveCamera(*targetObject);
    object.MoveXTo(targetObject->Position().x + comesTo, 3)
        .Ease(Ease::InOutSine)
        .Then(
            [this]
            {
                // Until this is set CheckAnimationIsPlaying answers true, so touches and begging
                // do nothing during the three seconds of walking.
                isAtTable = true;
                PlayAnimation(GREEN_MONSTER_IDLE);
                Get<EyeController>()->ResumeEyeMovement();
                OpenMouth();
            });
}

void MonsterController::Pressed()
{
    if (CheckAnimationIsPlaying() || Common::ShownWay::EndsAt(Pointer::World())) // then it gets what it waits for
        return;
    // IDLE3 is not among the states of rest, so further touches are ignored until the animator has
    // left it.
    PlayAnimation(GREEN_MONSTER_IDLE3);
    Play(SoundClip::monsterHappyAudio);
}

// Asks the animator for its current state by name instead of keeping a copy, so the enum names
// must match the state names exactly.
bool MonsterController::Does(std::initializer_list<MonsterAnimation> any) const
{
    return std::any_of(any.begin(), any.end(),
                       [this](MonsterAnimation state) { return animator->State() == NameOf(state); });
}

bool MonsterController::CheckAnimationIsPlaying() const
{
    // WALK and the mouth states count as rest here; walking in and closing the mouth are covered
    // by the two flags below.
    bool isAtRest = IsBegging() || Does({GREEN_MONSTER_IDLE, GREEN_MONSTER_WALK, GREEN_MONSTER_IDLE2,
                                         GREEN_MONSTER_SLEEP, GREEN_MONSTER_MOUTHOPEN, GREEN_MONSTER_CLOSE});
    return !isAtTable || isMouthClosing || !isAtRest;
}

bool MonsterController::IsBegging() const { return Does({GREEN_MONSTER_POINT, GREEN_MONSTER_MOUTH_WATERING}); }

void MonsterController::Beg()
{
    OpenMouth();
    if (!CheckAnimationIsPlaying())
        PlayAnimation(RandomInt(0, 2) ? GREEN_MONSTER_POINT : GREEN_MONSTER_MOUTH_WATERING);
}

void MonsterController::StopBegging()
{
    // The check keeps this from cutting off chewing or a reaction.
    if (IsBegging())
        PlayAnimation(GREEN_MONSTER_IDLE);
}

// Nobody plays with it: it looks for the child, and nods off in the end. Any touch wakes it.
void MonsterController::Frame()
{
    float before = idle;
    // A held finger or a busy monster sets the clock back to zero, which also ends IDLE2 and SLEEP
    // below.
    idle = Pointer::Held() || CheckAnimationIsPlaying() ? 0 : idle + FrameTime();
    if (idle == 0 && Does({GREEN_MONSTER_IDLE2, GREEN_MONSTER_SLEEP}))
        PlayAnimation(GREEN_MONSTER_IDLE);
    else if (idle > sleepsAfter && Does({GREEN_MONSTER_IDLE}))
        PlayAnimation(GREEN_MONSTER_SLEEP);
    else if (before <= looksRoundAfter && idle > looksRoundAfter)
        PlayAnimation(GREEN_MONSTER_IDLE2);
}

void MonsterController::PlayAnimation(MonsterAnimation animeName)
{
    bool begs = animeName == GREEN_MONSTER_POINT || animeName == GREEN_MONSTER_MOUTH_WATERING;
    // Whoever begs already goes on as it is: neither clip restarts or replaces the other.
    if (begs && IsBegging())
        return;
    animator->Play(NameOf(animeName));
    switch (animeName)
    {
    case GREEN_MONSTER_POINT: Play(SoundClip::monsterPointingAudio); break;
    case GREEN_MONSTER_MOUTH_WATERING:
        Stop(SoundClip::monsterPointingAudio);
        Play(SoundClip::monsterMouthWaterAudio);
        break;
    case GREEN_MONSTER_EATING:
        fridgeFood->InteractStatusOfFridgeFood(false);
        Play(SoundClip::monsterEatAudio);
        // A timer left from the last reaction would make the fridge food usable again in the
        // middle of chewing.
        delayForEatAnime.Cancel();
        break;
    case GREEN_MONSTER_SOUP:
    case GREEN_MONSTER_JUICE: fridgeFood->InteractStatusOfFridgeFood(false); break;
    default: break;
    }
}

// ---- The mouth ----

void MonsterController::OpenMouth()
{
    constexpr float highest = 2.2f, overBurger = 1.54f, withoutBurger = 2.54f; // its eyes stay in the view
    float burger = Constant::baseBurger ? Constant::baseBurger->BurgerPosY() : 0;
    Play(SoundClip::mouthOpenAudio);
    // A burger at 1 puts the neck at 2.54, and one at 3 is capped to 2.2 and gives 3.74. Zero or
    // less counts as no burger.
    monsterNeck->MoveLocalYTo(burger > 0 ? std::min(burger, highest) + overBurger : withoutBurger, 0.5f)
        .Ease(Ease::OutBack);
}

void MonsterController::CloseMouthWithDelay(bool isAte, float delayTime)
{
    isMouthClosing = true;
    monsterNeck->MoveLocalYTo(closedNeck, 0.5f)
        .Then(
            [this, isAte]
            {
                isMouthClosing = false;
                if (isAte)
                    PlayAnimation(GREEN_MONSTER_EATING);
            });
    // Only the latest closing may open the mouth again; an earlier wait would open it too soon.
    delayCoroutine.Stop();
    delayCoroutine = OpenMouthAfter(delayTime);
}

Routine MonsterController::OpenMouthAfter(float delayTime)
{
    co_await Seconds(delayTime);
    // The exchange sets the flag and returns its old value, so the buttons and the salt come in on
    // the first pass only.
    if (!std::exchange(isFirstFoodAte, true))
    {
        buttons->UiButtonActiveStatus(true, UiButton::defBtn);
        saltPepper->EntryToScreenFromDown(0.5f);
    }
    OpenMouth();
}

void MonsterController::MovedFoodToMouth(Object& moveObject)
{
    CloseMouthWithDelay(true, 5);
    Ref<Object> food = moveObject;
    food->MoveTo(monsterMouth->Position(), 0.35f);
    // Shrinking starts at 0.3 seconds and ends at 0.5, just as the mouth shuts. The food is
    // destroyed only then, since its tweens still need it.
    food->ScaleTo(0, 0.2f).Delay(0.3f).Then([food] { Destroy(food); });
}

// ---- How it was ----

void MonsterController::React()
{
    // Reads the hot flag and clears it in one go, so one chili gives one fiery reaction.
    if (std::exchange(Constant::isHot, false))
        ReactWith(GREEN_MONSTER_FIRE, SoundClip::monsterChiliAudio);
    else
        switch (RandomInt(0, 4))
        {
        case 0: ReactWith(GREEN_MONSTER_BURPING, SoundClip::monsterBlurpAudio); break;
        case 1: ReactWith(GREEN_MONSTER_HAPPY, SoundClip::monsterHappyAudio); break;
        case 2: ReactWith(GREEN_MONSTER_HAPPY2, SoundClip::monsterLovedItAudio); break;
        default: ReactWith(GREEN_MONSTER_DISGUSTED, SoundClip::monsterHatedItAudio); break;
        }
}

void MonsterController::ReactWith(MonsterAnimation how, SoundClip sound)
{
    PlayAnimation(how);
    Play(sound);
    // The fridge food comes back after the length of this clip, unless new chewing cancels the
    // timer.
    delayForEatAnime = After(animator->Length(NameOf(how)), [this] { IsCompleteAnime(); });
}

void MonsterController::IsCompleteAnime() { fridgeFood->InteractStatusOfFridgeFood(true); }

SCENE_TYPE(MonsterController)
} // namespace Yumvale::RadararEdiziz
