#include "games/canteen/play-animation-char.h"

#include "stage/animation.h"
#include "stage/scene.h"

namespace Yumvale::AnimalCanteen
{
namespace
{
const std::string& AnyOf(const std::vector<std::string>& states)
{
    return states.at(size_t(RandomInt(0, int(states.size()))));
}
} // namespace

void PlayAnimationChar::PlayRandomAnimation()
{
    if (guest->who->Get<Animation>()->IsPlaying("Idle"))
        guest->PlayAnimation(AnyOf(randAnimPlayClip), Common::Voice::Likes);
}

void PlayAnimationChar::PlayAnimationDelayTime()
{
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
    bool isBored = std::find(boredClip.begin(), boredClip.end(), now) != boredClip.end();
    if (isBored && GameTime() - since > boredFor)
        guest->who->Play("Idle");
    else if (now == "Idle" && GameTime() - since > patience)
        guest->PlayAnimation(AnyOf(boredClip), Common::Voice::Thinks);
}

SCENE_TYPE(PlayAnimationChar)
} // namespace Yumvale::AnimalCanteen
