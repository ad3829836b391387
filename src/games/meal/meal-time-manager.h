// The kitchen in the tree house. A wheel brings the pot, the grill and the ice-cream machine; the child chooses what
// cooks there and feeds Nolla, her little brother and their mother with it, for as long as it likes.
#pragma once

#include "games/meal/meal-time-charecter.h"
#include "games/meal/meal-time-food-list.h"
#include "games/meal/meal-time-station.h"
#include "stage/widgets.h"

namespace Yumvale::MealTime
{
enum class Clip
{
    Chosen,
    WheelTurns,
    Taken,
    Missed
};

class MealTimeManager : public Component, public Common::GameSounds<Clip>
{
public:
    static inline Ref<MealTimeManager> instance;

    Ref<MealTimeStation> Station() const { return Phase().station; } // that faces the child
    void ItemsComeForCoock(Template<MealTimeCoockingItem> food);
    void EatCharectersAnimationPlay(Ref<MealTimeCharecter> fed);
    void CharecterScrollBarAnimationPLay();
    Ref<Object> HungryMouth(size_t others = 0) const; // while so many others are already fed

private:
    struct OnWheel
    {
        Ref<MealTimeStation> station;
        Ref<MealTimeFoodScrolView> foods;
        float rotation = 0; // of the wheel, so that it faces the child

        RECORD(OnWheel, FIELDS(station, foods, rotation))
    };
    std::vector<OnWheel> phases;
    Ref<Object> phaseParent; // the wheel
    Ref<Button> nextButton, previousButton;
    Ref<MealTimeCharecter> nollaCharecter, motherCharecter, fizzwickCharecter;
    float inactivityTime = 10; // until they do something by themselves
    Sound bgClip;

    int phaseCount = 0; // the one that faces the child
    Template<MealTimeCoockingItem> chosen;
    int turn = 0; // asked for: forward or back
    Ref<MealTimeCharecter> whoLastTimeEat;
    float time = 0; // without a touch

    const OnWheel& Phase() const { return phases.at(size_t(phaseCount)); }

    void Created() override { instance = this; }
    void FirstFrame() override;
    void Frame() override;

    Routine HaveMeals();
    Routine ChooseFood(bool atAnyStation);
    Routine TurnWheel(int by);
    Routine Serve();
    Routine Celebrate();
    void ResetCharecters();

    std::array<Ref<MealTimeCharecter>, 3> Everybody() const;
    bool HaveAllEaten() const;
    void ForMotherCharecter(Ref<MealTimeCharecter> otherChild);

    SCENE(MealTimeManager, FIELDS(phases, phaseParent, nextButton, previousButton, nollaCharecter, motherCharecter,
                                  fizzwickCharecter, inactivityTime, bgClip, commonSounds))
};
} // namespace Yumvale::MealTime
