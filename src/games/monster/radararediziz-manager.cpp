/*
 * Clears the opening pictures from the table, raises the requests of the first frame, and gives
 * the diner its sound functions, which look up the scene's sounds at each call so that callers
 * need no reference to the manager.
 */
#include "games/monster/radararediziz-manager.h"

#include "games/monster/base-burger.h"
#include "games/monster/constant.h"
#include "services/common-callbacks.h"

using Pomerix::GameUtilities::CommonCallbacks;

namespace Yumvale::RadararEdiziz
{
void RadararEdizizManager::FalseGameObjectDisable()
{
    constexpr float aside = 6;
    // The fridge leaves to the right and the utensils to the left; hiding waits for the end of the
    // slide, or they would vanish at once.
    falseFridge->MoveBy({aside, 0, 0}, 0.6f).Ease(Ease::InQuad).Then([this] { falseFridge->Hide(); });
    falseUtensil->MoveBy({-aside, 0, 0}, 0.6f).Ease(Ease::InQuad).Then([this] { falseUtensil->Hide(); });
}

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
    // Without a sound table in the scene the result is an empty Sound.
    return game ? game->commonSounds[clip] : Sound();
}
} // namespace

void Play(SoundClip clip, float delay) { Common::PlayWithOthers(SoundOf(clip), false, delay); }

void Loop(SoundClip clip, float delay) { Common::PlayLooped(SoundOf(clip), delay); }

void Stop(SoundClip clip) { Common::Silence(SoundOf(clip)); }

SCENE_TYPE(RadararEdizizManager)
} // namespace Yumvale::RadararEdiziz
