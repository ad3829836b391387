/*
 * Shows how a customer feels about a guess, and how it has its face wiped. Wiping may be asked for
 * again and again: it starts only when no other animation is going on.
 */
#include "games/cafe/character.h"

#include "stage/animation.h"

namespace Yumvale::DodozedAzer
{
using Common::Voice;

void Character::OffThoughtBubbleWithDelay()
{
    After(0.7f, [this] { ForgetWish(); });
}

void Character::PlayCorrectAnimation()
{
    who->Say(Voice::Likes);
    who->Play("Happy");
}

void Character::WipeFace()
{
    if (!IsPlayingAnimation() && !who->Get<Animation>()->IsPlaying("Face_Weap"))
        who->Play("Face_Weap");
}

void Character::StopWiping()
{
    // Anything else that is playing is left to finish.
    if (who->Get<Animation>()->IsPlaying("Face_Weap"))
        who->Play("Idle");
}

SCENE_TYPE(Character)
} // namespace Yumvale::DodozedAzer
