#include "games/monster/radararediziz-manager.h"

#include "games/monster/base-burger.h"
#include "games/monster/constant.h"
#include "services/common-callbacks.h"
#include "services/sound-manager.h"

using Pomerix::GameUtilities::CommonCallbacks;
using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::RadararEdiziz
{
void RadararEdizizManager::Created() { Constant::isHot = false; }

void RadararEdizizManager::FirstFrame()
{
    CommonCallbacks::RaiseInterstitialAdsRequest();
    CommonCallbacks::RaiseLogEventSceneNameRequested();
}

// ---- Sounds ----

namespace
{
Sound SoundOf(SoundClip clip)
{
    auto game = FindAny<Common::GameSounds<SoundClip>>();
    return game ? game->commonSounds[clip] : Sound();
}
} // namespace

void Play(SoundClip clip, float delay) { Common::PlayWithOthers(SoundOf(clip), false, delay); }

void Loop(SoundClip clip, float delay) { SoundManager::instance->PlaySfxSound(SoundOf(clip), true, false, delay); }

void Stop(SoundClip clip) { SoundManager::instance->StopSfx(SoundOf(clip)); }

SCENE_TYPE(RadararEdizizManager)
} // namespace Yumvale::RadararEdiziz
