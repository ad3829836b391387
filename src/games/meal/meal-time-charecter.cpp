#include "games/meal/meal-time-charecter.h"

#include "services/sound-manager.h"
#include "stage/animation.h"

namespace Yumvale::MealTime
{
using Common::Voice;
using Pomerix::GameUtilities::SoundManager;

void MealTimeCharecter::PlayEatingAnimation()
{
    StopFeasting();
    ResetFunctionality();
    HushAll();
    isEat = true;
    Eat();
}

void MealTimeCharecter::AnimationAfterEatOtherCharecter()
{
    if (isEat)
        return;
    if (!isSad)
        PlaySadAnimation();
    else if (cryingLoudly)
        Cry();
}

void MealTimeCharecter::PlaySadAnimation()
{
    isSad = true;
    PlayAnimation("Sad", Voice::Dislikes);
}

// Until somebody is offered food, but nobody wants to hear it aloud for long.
void MealTimeCharecter::Cry()
{
    constexpr float aloud = 3, softly = 0.2f;
    isCrying = true;
    who->Play("Cry");
    SoundManager::instance->PlaySFX(crying, cryingLoudly);
    calmingDown.Stop();
    crying->volume = 1;
    calmingDown = TweenValue(this, 1, softly, 1, [this](float volume) { crying->volume = volume; }).Delay(aloud);
}

void MealTimeCharecter::HushAll()
{
    for (const Ref<MealTimeCharecter>& one : FindAll<MealTimeCharecter>())
        one->crying->Stop();
}

void MealTimeCharecter::ResetFunctionality()
{
    if (isSad && !IsBusy())
        who->Play("Idle");
    crying->Stop();
    isEat = isSad = isCrying = false;
}

void MealTimeCharecter::StopFeasting()
{
    isFeasting = false;
    who->StopDancing();
}

// ---- What else it answers ----

void MealTimeCharecter::PlayUnlessSad(const std::string& state, Voice voice)
{
    if (!isSad && !isFeasting)
        PlayAnimation(state, voice);
}

void MealTimeCharecter::PlayRandomIdle() { PlayUnlessSad(OneOf(idle), Voice::Thinks); }

// Only food helps against hunger.
void MealTimeCharecter::Pressed()
{
    if (isSad)
        object.PunchScale({0.04f, -0.04f, 0}, 0.5f, 6);
    else if (!IsBusy() && who->Get<Animation>()->IsPlaying("Idle"))
        PlayAnimation(OneOf(tapAnimationList), Voice::Tickled);
    else
        who->Tickle();
}

void MealTimeCharecter::OpenMouth(bool open)
{
    if (open)
    {
        HushAll();
        StopFeasting();
    }
    if (open || !isSad)
        Guest::OpenMouth(open);
    else if (isCrying)
        Cry();
    else
        who->Play("Sad");
}

SCENE_TYPE(MealTimeCharecter)
} // namespace Yumvale::MealTime
