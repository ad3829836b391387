// What is heard in the popcorn game.
#pragma once

#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Popcorn
{
using Common::LoopCommonSound;
using Common::PlayCommonSoundSpecific;
using Common::StopCommonSound;

// Names for the sounds that the popcorn game's code passes to the shared sound functions, so that
// a caller says what happens and not which recording is heard.
enum class Clip
{
    Arrival,
    PopsUp,
    Rain,
    IntoBasket,
    KernelTapped,
    KernelsFall,
    Whoosh,
    ButterMelts,
    CornPops,
    SaucePours,
    SprinklesFall,
    PopcornTapped,
    Scooped,
    IntoTub,
    MousePeeps,
    StickerSticks,
    CoinFalls,
    TubComes,
    Eaten,
    BombGoesOff,
    Disgusting,
    BouncesOff
};
} // namespace Yumvale::Popcorn
