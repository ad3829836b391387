/*
 * Plays, loops and stops the sounds of the café, looking up each clip in one shared asset at every
 * call.
 */
#include "games/cafe/audio-clip-so.h"

namespace Yumvale::DodozedAzer
{
namespace
{
const Sound& SoundOf(Clip clip) { return DataAssetNamed("cafe/sounds").As<AudioClipSO>()->clips[clip]; }
} // namespace

void Play(Clip clip, float delay) { Common::PlayWithOthers(SoundOf(clip), true, delay); }

void Loop(Clip clip) { Common::PlayLooped(SoundOf(clip)); }

void Stop(Clip clip) { Common::Silence(SoundOf(clip)); }

SCENE_TYPE(AudioClipSO)
} // namespace Yumvale::DodozedAzer
