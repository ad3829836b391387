// The sounds of the pad by what they are for: data/games/pad/assets/sounds.json.
//
//     PlaySound("Stuck");
#pragma once

#include "stage/data-asset.h"

namespace Yumvale::Pad
{
struct AudioData
{
    std::string id;
    Sound audioClip;

    RECORD(AudioData, FIELDS(id, audioClip))
};

class AudioLibrarySO : public DataAsset
{
public:
    Sound GetAudioClip(const std::string& id) const; // none where there is none, which is an error

private:
    std::vector<AudioData> audioCollection;

    DESCRIBED(AudioLibrarySO, FIELDS(audioCollection))
};

Sound SoundOf(const std::string& id);
void PlaySound(const std::string& id, bool canSame = false);
} // namespace Yumvale::Pad
