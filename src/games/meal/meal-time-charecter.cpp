/*
 * Keeps the mood of one guest at the table: fed, sad, crying or feasting. Being passed over leads
 * from content to sad and then to crying, and being fed clears all of that. The flags also decide
 * which animations may interrupt, so a sad or feasting guest ignores the small reactions.
 */
#include "games/meal/meal-time-charecter.h"

#include "services/sound-manager.h"
#include "stage/animation.h"
#include "stage/scene.h"

namespace Yumvale::MealTime
{
using Common::Voice;
using Pomerix::GameUtilities::SoundManager;

void MealTimeCharecter::PlayEatingAnimation()
{
    StopFeasting();
    // The reset clears isEat too, so it must come before the flag is set.
    ResetFunctionality();
    isEat = true;
    fedAt = GameTime();
    Eat();
}

void MealTimeCharecter::AnimationAfterEatOtherCharecter()
{
    if (isEat)
        return;
    // The first time another one is fed makes it sad, the next time it cries, if it has a sound
    // for that.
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

// Until it is offered food itself.
void MealTimeCharecter::Cry()
{
    isCrying = true;
    who->Play("Cry");
    SoundManager::instance->PlaySFX(crying, cryingLoudly);
}

void MealTimeCharecter::ResetFunctionality()
{
    // Asks for the old mood, so it must run before the flags are cleared.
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
        crying->Stop();
        StopFeasting();
    }
    // Food that is taken away again brings back the old misery: isCrying outlasts the silence
    // while the mouth is open.
    if (open || !isSad)
        Guest::OpenMouth(open);
    else if (isCrying)
        Cry();
    else
        who->Play("Sad");
}

SCENE_TYPE(MealTimeCharecter)
} // namespace Yumvale::MealTime
