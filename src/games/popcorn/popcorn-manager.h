// Leads through a round: corn is grown, popped, flavoured and sold to two friends, who catch treats with their mouths.
#pragma once

#include "games/popcorn/clip.h"
#include "toolkit/hints/hint.h"
#include "toolkit/rounds/steps.h"

class Picture;

namespace Common
{
class Guest;
}

namespace Yumvale::Popcorn
{
class CharacterCornCollectScene;
class CornPop;
class CornRegrow;
class CyclePopCorn;
class FoodSpawner;
class KernalPuring;
class PopCornTub;
class PopcornUI;
class PopedCornInMachineScene;
class TapKernalSingle;

class PopcornManager : public Common::Steps, public Common::GameSounds<Clip>
{
private:
    enum class Station // of which one is shown, with the place in which it stands
    {
        Arrival,
        Farming,
        Kernels,
        Machine,
        Flavour,
        Stand,
        Finale
    };

    Sound bgMusic;
    std::vector<Ref<Object>> stations;
    Ref<PopcornUI> panel;
    std::vector<Ref<Common::Guest>> characters; // two of them come; the first one is the big customer
    std::vector<Ref<Object>> standingPoints;
    std::vector<Ref<Object>> wishes;
    Ref<Object> seat;                  // from where the big customer watches the field
    std::vector<Ref<Object>> watering; // the cloud and the bucket take turns
    std::vector<Ref<CornRegrow>> plants;
    Ref<CyclePopCorn> basket;
    std::vector<Ref<TapKernalSingle>> allKernals;
    Ref<Object> curnalBucket; // that they fall into
    Ref<KernalPuring> kernalPuring;
    std::vector<Ref<CornPop>> hotKernels;
    Ref<Picture> popProgress;
    int totalCorns = 30; // that have to pop
    Ref<PopedCornInMachineScene> popedCornInMachineScene;
    Ref<PopCornTub> tub;
    Ref<CharacterCornCollectScene> collectPopCorn;
    Ref<FoodSpawner> endScene;

    void FirstFrame() override;
    Routine Play();

    Routine AwaitCustomers();
    Routine Farm();
    Routine FillBasket(Ref<Object> water);
    Routine TapKernels();
    Routine FillMachine();
    Routine PopCorn();
    Routine PopRest();
    Routine AddFlavour();
    Routine DecorateTub();
    Routine SellPopcorn();
    Routine FeedFriends();

    void Show(Station station) { ShowStation(stations, size_t(station)); }
    void HintPanel(Common::HintPoint goal); // while something can be taken out of it
    Routine AwaitNext();
    void PlayFontCharHappy();

    SCENE(PopcornManager, FIELDS(slideTime, commonSounds, bgMusic, stations, panel, characters, standingPoints, wishes,
                                 seat, watering, plants, basket, allKernals, curnalBucket, kernalPuring, popProgress,
                                 totalCorns, popedCornInMachineScene, tub, collectPopCorn, endScene))
};
} // namespace Yumvale::Popcorn
