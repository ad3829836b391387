/*
 * Moves and animates the cupcake's customer: walking, thinking of the wish, admiring, opening the
 * mouth and eating. WalkTo hands back its tween so that callers can wait for the arrival.
 */
#include "games/baking/eatting-tobble.h"

#include "toolkit/baking/baking-machine.h"

using namespace Yumvale::Baking;

namespace Yumvale::CupCake
{
using Common::Voice;

Tween EattingTobble::WalkTo(const Object& place, float seconds)
{
    who->Play("Walk");
    return object.MoveTo(place.Position(), seconds).Ease(Ease::OutSine).Then([this] { PlayIdleAnimation(); });
}

void EattingTobble::PlayThinkAnimation()
{
    who->Play("Thought");
    who->Say(Voice::Thinks);
    // The thought gets its picture from the parts of the machine's wished object.
    for (const Ref<Object>& part : BakingMachine::instance->wished->Children())
        CopyShown(*part, thought);
    thinkbubble->Show();
    // Kept before the scale goes to 0, as the size it grows back to.
    float size = thinkbubble->Scale().x;
    thinkbubble->SetScale(0);
    thinkbubble->ScaleTo(size, 0.5f).Delay(0.3f).Ease(Ease::InOutQuint).OnStart([] { PlayCommonSound(Clip::Appears); });
}

void EattingTobble::Admire()
{
    who->Play("Reaction");
    who->Say(Voice::Surprised);
}

void EattingTobble::OpenMouth(bool open)
{
    // While it eats, taking up or missing the cake doesn't change its animation.
    if (!IsEating())
        who->Play(open ? "MouthOpen" : "Idle");
}

void EattingTobble::PlayEattingAnimation()
{
    PlayCommonSound(Clip::Eats);
    who->Play("Eating");
    eating = After(1.5f, [this] { who->Say(Voice::Likes); });
}

SCENE_TYPE(EattingTobble)
} // namespace Yumvale::CupCake
