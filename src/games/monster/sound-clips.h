// The sounds of the diner, as the manager of the scene has them.
#pragma once

#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::RadararEdiziz
{
// clang-format off
enum class SoundClip
{
    bgAudio, doorKnockAudio, doorOpenAudio, slidingDoorAudio, mixerOnAudio, mixerLidOpenAudio, mixerLidCloseAudio,
    mixerPourAudio, panAudio, potAudio, fireLowAudio, fireHighAudio, monsterWalkAudio, monsterEatAudio,
    monsterMouthWaterAudio, monsterPointingAudio, monsterChiliAudio, monsterBlurpAudio, monsterLovedItAudio,
    monsterHatedItAudio, monsterHappyAudio, juicedrinkAudio, soupdrinkAudio, saltAudio, completeCook, freezedAudio,
    freezEffectAudio, tapAudio, dropAudio, mouthOpenAudio
};
// clang-format on

void Play(SoundClip clip, float delay = 0); // once; not while it sounds already
void Loop(SoundClip clip, float delay = 0);
void Stop(SoundClip clip);
} // namespace Yumvale::RadararEdiziz
