// The hub on which the parts of the diner ask one another for something, without knowing who answers.
//
//     CallBack::RequestOpenMouth.Add(this, &MonsterController::OpenMouth); // answers from now on
//     CallBack::RequestOpenMouth();                                        // asks
#pragma once

#include "stage/event.h"

class Object;

namespace Yumvale::RadararEdiziz
{
// clang-format off
enum class MonsterAnimation // also the names of its states
{
    GREEN_MONSTER_IDLE, GREEN_MONSTER_POINT, GREEN_MONSTER_MOUTH_WATERING, GREEN_MONSTER_EATING, GREEN_MONSTER_BURPING,
    GREEN_MONSTER_WALK, GREEN_MONSTER_IDLE2, GREEN_MONSTER_HAPPY, GREEN_MONSTER_HAPPY2, GREEN_MONSTER_IDLE3,
    GREEN_MONSTER_FIRE, GREEN_MONSTER_SLEEP, GREEN_MONSTER_SOUP, GREEN_MONSTER_DISGUSTED, GREEN_MONSTER_JUICE,
    GREEN_MONSTER_ICE, GREEN_MONSTER_MOUTHOPEN, GREEN_MONSTER_CLOSE
};
// clang-format on
enum class UiButton
{
    Fridge,
    Utensil,
    crossBtn,
    defBtn // the fridge and the utensils
};
enum class CookingIngredients
{
    pot,
    pan,
    mixer
};

// A question that one component answers. Before there is one, and when it has gone, the answer is no.
class Query
{
public:
    template <class T> void Add(T* self, bool (T::*method)() const)
    {
        owner = self;
        answer = [self, method] { return (self->*method)(); };
    }
    bool operator()() const { return owner && answer(); }

private:
    Ref<Thing> owner;
    std::function<bool()> answer;
};

class CallBack
{
public:
    // The monster.
    static inline Event<> RequestMoveMonster; // through the door to the table
    static inline Event<MonsterAnimation> RequestMonsterAnimationPlay;
    static inline Event<> RequestOpenMouth;             // as high as the burger
    static inline Event<bool, float> RequestCloseMouth; // whether it chews then; seconds until it opens again
    static inline Event<Object&> RequestMovedFoodToMouth;
    static inline Event<Color> RequestSetJuiceColorOnMonsterAnime, RequestSetSoupColorOnMonsterAnime;
    static inline Query RequestIsPlayingMonsterAnime; // it takes nothing meanwhile
    static inline Event<> RequestStopBegging;         // its mouth is wanted

    // The eye of the scene: to the table, and to the side where something opens.
    static inline Event<Object&> RequestFollowCameraToMonster;
    static inline Event<> RequestCameraLeftMove, RequestCameraRightMove;
    static inline Event<> RequestDisableFalseObject; // it has arrived: the panels leave until they are called

    static inline Event<> RequestDestroyBaseBurger; // it is eaten

    // The fridge: beside the table, or below while something cooks.
    static inline Event<> RequestEntryFridgeFromRight, RequestExitFridgeToRight;
    static inline Event<> RequestEntryFridgeFromDown, RequestExitFridgeToDown;
    static inline Event<bool> RequestInteractStatusForFridgeFood; // bright, or a step dimmer

    // The buttons and the cupboard with the utensils.
    static inline Event<bool, UiButton> RequestActiveUiBtn; // shown or hidden
    static inline Event<> RequestTapAnyArrow;
    static inline Event<> RequestEntryReturnBtn, RequestExitReturnBtn;
    static inline Event<> RequestClickedUtensilButton, RequestEntryUtensil, RequestExitUtensil;

    // Cooking, and what comes of it.
    static inline Event<CookingIngredients> RequestActiveCookingIngredient;
    static inline Event<> RequestExitCookPanel;
    static inline Query RequestIsActiveCookPanel;
    static inline Event<bool> RequestPanFireOnOff, RequestPotFireOnOff;
    static inline Event<bool> RequestLidOfMixer; // open or closed
    static inline Query RequestIsTapMixer;       // it runs or pours
    static inline Event<Color> RequestCreateJuiceBottle, RequestCreateSoup;

    // Salt and pepper: into the middle, to one side, away. In so many seconds.
    static inline Event<float> RequestEntrySaltPepper, RequestMoveRightSaltPepper, RequestMoveLeftSaltPepper;
    static inline Event<> RequestMoveDownSaltPepper;
};
} // namespace Yumvale::RadararEdiziz
