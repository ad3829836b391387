// The sounds of the café: data/games/cafe/assets/sounds.json.
//
//     Play(Clip::fruitChopAudio);
#pragma once

#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::DodozedAzer
{
// clang-format off
enum class Clip
{
    // Whatever comes, goes and is put down.
    menuTapAudio, entryObjectAudio, exitObjectAudio, objDropAudio, plateDropAudio, stickerdropAudio,
    // Bread.
    toasterOnAudio, toastPourAudio, butterAudio, jamAudio, honeyAudio,
    // Noodles, pancakes and waffles.
    fireFlameAudio, noodleOnAudio, noodlePourAudio, saltAudio, cheeseAudio, batterPourAudio, panfilipAudio,
    panPourAudio, waffleJumpAudio, waffleCloseAudio, pipingBagAudio, toppingAudio,
    // Juice and milk.
    fruitChopAudio, iceDropAudio, sugarPourAudio, mixerAudio, mixerPourAudio, scoopDropAudio,
    milkPourAudio, chocolateAudio, suckAudio,
    // Customers, cleaning and stars.
    charFaceWeapAudio, rabAudio, sprayAudio, yayCheersAudio,
    popUpOpenAudio, starAppearAudio, starMoveAudio, lightAudio
};
// clang-format on

class AudioClipSO : public DataAsset
{
public:
    Common::SoundsBy<Clip> clips;

    DESCRIBED(AudioClipSO, FIELDS(clips))
};

void Play(Clip clip, float delay = 0);
void Loop(Clip clip); // until it is stopped, or the scene ends
void Stop(Clip clip);
} // namespace Yumvale::DodozedAzer
