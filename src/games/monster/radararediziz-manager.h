// Opens the diner, and has its sounds.
#pragma once

#include "games/monster/constant.h"
#include "games/monster/sound-clips.h"

namespace Yumvale::RadararEdiziz
{
class RadararEdizizManager : public Component, public Common::GameSounds<SoundClip>
{
public:
    void FalseGameObjectDisable();

private:
    Ref<Object> falseFridge, falseUtensil; // pictures of both panels, beside the table while the monster comes

    void Created() override { Constant::isHot = false; }
    void FirstFrame() override;

    SCENE(RadararEdizizManager, FIELDS(commonSounds, falseFridge, falseUtensil), CALLS(FalseGameObjectDisable))
};
} // namespace Yumvale::RadararEdiziz
