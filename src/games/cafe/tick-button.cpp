/*
 * Plays the tap sound and keeps isPressed set for others to read.
 */
#include "games/cafe/tick-button.h"

#include "games/cafe/audio-clip-so.h"

namespace Yumvale::DodozedAzer
{
void TickButton::Answer()
{
    Play(Clip::menuTapAudio);
    isPressed = true;
}

SCENE_TYPE(TickButton)
} // namespace Yumvale::DodozedAzer
