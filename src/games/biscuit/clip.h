// What is heard in the cream biscuit game.
#pragma once

#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::CreamBiscuits
{
using Common::LoopCommonSound;
using Common::PlayCommonSoundSpecific;
using Common::StopCommonSound;

enum class Clip
{
    CharacterEnter,
    BubblePops,
    DoughPlace,
    DicePlace,
    OvenDesigned,
    OvenDoor,
    TrayEnters,
    OvenRuns,
    OvenReady,
    CreamPours,
    MilkDrunk,
    BiscuitCreamed
};
} // namespace Yumvale::CreamBiscuits
