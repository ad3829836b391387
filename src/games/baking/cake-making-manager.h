// The story around the birthday cake: what Kip and the platypus think of before it is baked, its way to them, and the
// party in the garden.
#pragma once

#include "stage/component.h"

class Camera;

namespace Common
{
class Customer;
}

namespace Yumvale::CakeMaking
{
class CutcakeFinal;
class PlatipusScripts;

class CakeMakingManager : public Component
{
public:
    Event<> ReadyToBake, CakeEaten;

    void MakingCakeGoTOKip();
    void ExcitedAllCharacter();

private:
    Ref<Common::Customer> kip;
    Ref<PlatipusScripts> platipus;
    Ref<CutcakeFinal> cutcakeFinal;
    Ref<Camera> cameraMain;
    Ref<Object> progressBar;
    Ref<Object> fireworks, kipsPlace, kipsHat; // in the garden
    Sound bubble, blowing, allHappySoundEnter, partyMusic;

    void FirstFrame() override;
    Routine Intro();
    Routine MoveToParty();
    Routine BlowOutCandles();
    Routine Celebrate();

    SCENE(CakeMakingManager, FIELDS(kip, platipus, cutcakeFinal, cameraMain, progressBar, fireworks, kipsPlace, kipsHat,
                                    bubble, blowing, allHappySoundEnter, partyMusic))
};
} // namespace Yumvale::CakeMaking
