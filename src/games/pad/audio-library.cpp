/*
 * Turns the name of a sound into its clip through the pad's sound asset, and plays it.
 */
#include "games/pad/audio-library.h"

#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Pad
{
Sound AudioLibrarySO::GetAudioClip(const std::string& id) const
{
    // Searches from the front, so of two entries with one id the first wins.
    auto found = std::ranges::find(audioCollection, id, &AudioData::id);
    if (found != audioCollection.end())
        return found->audioClip;
    LogError(Name() + " has no sound \"" + id + '"');
    // A missing sound is logged and comes back empty.
    return {};
}

Sound SoundOf(const std::string& id) { return DataAssetNamed("pad/sounds").As<AudioLibrarySO>()->GetAudioClip(id); }

void PlaySound(const std::string& id, bool canSame) { Common::PlayWithOthers(SoundOf(id), canSame, 0); }

SCENE_TYPE(AudioLibrarySO)
} // namespace Yumvale::Pad
