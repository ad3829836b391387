/*
 * Lets the ladle stir, and on a press turns the bowl with it; without an animation only the sound
 * is heard, and without a collider switching it does nothing.
 */
#include "games/waffle/waffle-ladle.h"

#include "games/waffle/waffle-bowl.h"

namespace Yumvale::Waffle
{
using State = ENUM::AnimationName;

void WaffleLadle::IsCollider(bool isEnabled)
{
    if (coll)
        coll->SwitchOn(isEnabled);
}

void WaffleLadle::PlayAnimation(State clipName)
{
    PlayCommonSound(Clip::Stir);
    if (anim)
        anim->Play(NameOf(clipName));
}

void WaffleLadle::Pressed()
{
    PlayCommonSound(Clip::Pressed);
    bowl->PlayAnimation(State::Rotation);
    PlayAnimation(State::Tap);
}

SCENE_TYPE(WaffleLadle)
} // namespace Yumvale::Waffle
