/*
 * Answers a press on the ladle with sounds, a turn of the bowl and a tap of its own.
 */
#include "waffle/waffle-ladle.h"

#include "services/is-pointer-over-ui.h"
#include "waffle/waffle-bowl.h"
#include "waffle/waffle-manager.h"

namespace Yumvale::Waffle
{
using State = ENUM::AnimationName;

void WaffleLadle::IsCollider(bool isEnabled)
{
    // A ladle may lack its collider or its animation; the stirring is heard even without the
    // latter.
    if (coll)
        coll->SwitchOn(isEnabled);
}

void WaffleLadle::PlayAnimation(State clipName)
{
    WaffleManager::Instance->PlayCommonSound(Clip::Stir);
    if (anim)
        anim->Play(NameOf(clipName));
}

void WaffleLadle::Pressed()
{
    // A press on a UI element is not meant for the ladle beneath it.
    if (Common::IsPointerOverUI::IsPointerOverUIElement())
        return;
    WaffleManager::Instance->PlayCommonSound(Clip::Pressed);
    bowl->PlayAnimation(State::Rotation);
    PlayAnimation(State::Tap);
}
} // namespace Yumvale::Waffle
