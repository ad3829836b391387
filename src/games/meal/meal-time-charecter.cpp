#include "games/meal/meal-time-charecter.h"

#include "stage/animation.h"

namespace Yumvale::MealTime
{
using Common::Voice;

void MealTimeCharecter::PlayEatingAnimation()
{
    ResetFunctionality();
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

// Nobody wants to hear it for long: then it is only sad, until the next one eats.
void MealTimeCharecter::Cry()
{
    constexpr float aloud = 3;
    isCrying = true;
    who->Play("Cry");
    Common::PlayLooped(cryingLoudly);
    calmingDown.Cancel();
    calmingDown = After(aloud,
                        [this]
                        {
                            StopCrying();
                            if (who->Get<Animation>()->IsPlaying("Cry"))
                                who->Play("Sad");
                        });
}

void MealTimeCharecter::StopCrying()
{
    if (std::exchange(isCrying, false))
        Common::Silence(cryingLoudly);
}

void MealTimeCharecter::ResetFunctionality()
{
    if (isSad && !IsBusy())
        who->Play("Idle");
    StopCrying();
    isEat = isSad = false;
}

// ---- What else it answers ----

void MealTimeCharecter::PlayUnlessSad(const std::string& state, Voice voice)
{
    if (!isSad)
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
    if (isCrying && open)
        Common::Silence(cryingLoudly);
    if (open || !isSad)
        Guest::OpenMouth(open);
    else if (isCrying)
        Cry();
    else
        who->Play("Sad");
}

SCENE_TYPE(MealTimeCharecter)
} // namespace Yumvale::MealTime
