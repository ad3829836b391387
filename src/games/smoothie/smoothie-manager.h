// The juice bar: a customer wishes for a smoothie, and the child makes it, from the fruits to the straw.
#pragma once

#include "games/smoothie/clip.h"
#include "toolkit/hints/hint.h"
#include "toolkit/rounds/steps.h"

class Dropdown;

namespace Yumvale::Smoothie
{
class SmoothieBowl;
class SmoothieCharacter;
class SmoothieChopBoard;
class SmoothieFruitCutting;
class SmoothieItem;
class SmoothieJar;
class SmoothieMixer;
class SmoothieUIManager;
class TopPipeController;

class SmoothieManager : public Common::Steps, public Common::GameSounds<Clip>
{
private:
    enum class Station // of which one is shown, with the place in which it stands
    {
        Ordering,
        Cutting,
        Mixing
    };

    Sound bgMusic;
    std::vector<Ref<Object>> stations;
    Ref<SmoothieUIManager> ui;

    std::vector<Template<SmoothieCharacter>> characters; // one of them comes:
    int chIndex = -1;                                    // this one; below 0 any
    Ref<SmoothieCharacter> character;
    Ref<Object> characterCreatePos, characterPos; // where it comes from, and where it stands
    Ref<Object> characterAside;                   // and looks on, while the mixer is in the middle
    Ref<Object> mainObj;                          // for whoever tunes the game: asks for one of them
    Ref<Dropdown> inputField;                     // in their order

    Ref<SmoothieChopBoard> chopBoard;
    std::vector<Ref<SmoothieItem>> storeFruits; // the chosen ones, one of each kind
    Ref<SmoothieFruitCutting> cutting;
    std::vector<Ref<SmoothieBowl>> bowls;
    Ref<SmoothieMixer> mixer;
    Ref<TopPipeController> topPipe;
    std::vector<Ref<Object>> mixerPlaces, glassPlaces; // while it pours: on short, usual and long screens
    Ref<Object> table, mat, glassParent;
    Ref<SmoothieJar> glass; // the chosen one

    void FirstFrame() override;
    Routine Play();

    Routine FirstSceneActivity();
    Routine FirstToSecond();
    Routine SecondToThird();
    Routine FourthScene();
    Routine MixerPress();
    Routine MixerMovement();
    Routine PourActivity();
    void FillGlass(Color drink);
    Routine DecorateGlass();
    Routine GameEnd();

    void Show(Station station) { ShowStation(stations, size_t(station)); }
    void ShowWhereTo();
    void ShowFruit();
    Common::HintPoint GoalOfList() const;
    Routine AwaitWishedFruit();
    void HideNextButton(); // the board is empty
    Routine CustomerComes();
    void PlayGame(); // with another customer
    Routine AssignSliceFruitsToBowl();
    void ShowBowl();
    Routine BringBowl(Ref<SmoothieBowl> bowl, Sprite half);
    Routine BowlsLeave();

    SCENE(SmoothieManager,
          FIELDS(commonSounds, bgMusic, stations, ui, characters, chIndex, characterCreatePos, characterPos,
                 characterAside, mainObj, inputField, chopBoard, cutting, bowls, mixer, topPipe, mixerPlaces,
                 glassPlaces, table, mat, glassParent),
          CALLS(PlayGame))
};
} // namespace Yumvale::Smoothie
