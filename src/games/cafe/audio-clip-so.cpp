#include "games/cafe/audio-clip-so.h"

#include "services/sound-manager.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::DodozedAzer
{
namespace
{
const Sound& SoundOf(Clip clip) { return DataAssetNamed("cafe/sounds").As<AudioClipSO>()->clips[clip]; }
} // namespace

void Play(Clip clip, float delay) { Common::PlayWithOthers(SoundOf(clip), true, delay); }

void Loop(Clip clip) { SoundManager::instance->PlaySfxSound(SoundOf(clip), true); }

void Stop(Clip clip) { SoundManager::instance->StopSfx(SoundOf(clip)); }

SCENE_TYPE(AudioClipSO)
} // namespace Yumvale::DodozedAzer
