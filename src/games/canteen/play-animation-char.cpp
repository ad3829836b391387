/*
 * Watches each frame which state the guest's figure is in and since when: after patience seconds
 * of Idle or Thought it gets a bored clip, and after boredFor seconds of that it is sent back to
 * Idle. The glad clips start only out of Idle.
 */
#include "games/canteen/play-animation-char.h"

#include "stage/animation.h"
#include "stage/scene.h"

namespace Yumvale::AnimalCanteen
{
void PlayAnimationChar::PlayRandomAnimation()
{
    if (guest->who->Get<Animation>()->IsPlaying("Idle"))
        guest->PlayAnimation(OneOf(randAnimPlayClip), Common::Voice::Likes);
}

void PlayAnimationChar::PlayAnimationDelayTime()
{
    // The pause begins even if the figure was busy and nothing played: with calm at 7, a call at
    // second 10 shuts out others until 17.
    if (GameTime() < calmUntil)
        return;
    calmUntil = GameTime() + calm;
    PlayRandomAnimation();
}

void PlayAnimationChar::Frame()
{
    const std::string& now = guest->who->Get<Animation>()->State();
    if (std::exchange(state, now) != now)
        since = GameTime();
    double lasts = GameTime() - since;
    if (std::find(boredClip.begin(), boredClip.end(), now) != boredClip.end())
    {
        if (lasts > boredFor)
            guest->who->Play("Idle");
    }
    else if ((now == "Idle" || now == "Thought") && lasts > patience)
        guest->PlayAnimation(OneOf(boredClip), Common::Voice::Thinks);
}

SCENE_TYPE(PlayAnimationChar)
} // namespace Yumvale::AnimalCanteen
