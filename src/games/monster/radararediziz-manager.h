// Opens the diner, and has its sounds.
#pragma once

#include "games/monster/sound-clips.h"

namespace Yumvale::RadararEdiziz
{
class RadararEdizizManager : public Component, public Common::GameSounds<SoundClip>
{
private:
    void Created() override;
    void FirstFrame() override;

    SCENE(RadararEdizizManager, FIELDS(commonSounds))
};
} // namespace Yumvale::RadararEdiziz
