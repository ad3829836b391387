/*
 * Leads the meals: a food is chosen from the list of the station in front, cooked there, and
 * carried to mouths until the station has no items left. HaveMeals runs on without end and waits
 * on fields set from outside it: chosen comes from the list entries, turn from the two arrow
 * buttons. Each bite comes back through EatCharectersAnimationPlay, which marks the eater and lets
 * the others react. The isEat flags add up over servings at the first station; later they are
 * cleared after each one.
 */
#include "games/meal/meal-time-manager.h"

#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/hints/hint.h"
#include "toolkit/hints/patience.h"
#include "toolkit/rounds/rounds.h"

namespace Yumvale::MealTime
{
using Common::Hint;
using Common::Voice;

void MealTimeManager::FirstFrame()
{
    Common::OpenGame(bgClip);
    nextButton->Clicked.Add(this, [this] { turn = 1; });
    previousButton->Clicked.Add(this, [this] { turn = -1; });
    HaveMeals();
}

// At the pot the same food cooks again until everybody has eaten. From then on the child chooses the station, too.
Routine MealTimeManager::HaveMeals()
{
    co_await ChooseFood(false);
    // chosen is not cleared between servings, so Serve cooks the same food again.
    while (!HaveAllEaten())
        co_await Serve();
    co_await Celebrate();
    co_await TurnWheel(1);
    while (true)
    {
        co_await ChooseFood(true);
        co_await Serve();
        // Celebrate is not awaited here, unlike the first time, so the next choice can begin
        // during the dance.
        if (HaveAllEaten())
            Celebrate(); // they still dance when the child chooses what comes next
        ResetCharecters();
    }
}

// ---- The wheel and its lists ----

Routine MealTimeManager::ChooseFood(bool atAnyStation)
{
    chosen = {};
    while (!chosen)
    {
        Ref<MealTimeFoodScrolView> foods = Phase().foods;
        // Cleared for each station, because ItemsComeForCoock refuses food as long as a turn is
        // pending.
        turn = 0;
        foods->SlideIn();
        // Buttons show only where a neighbour exists, which keeps phaseCount within phases. With
        // three phases, the next button is hidden at index 2, since 3 < 3 fails.
        nextButton->object.Show(atAnyStation && phaseCount + 1 < int(phases.size()));
        previousButton->object.Show(atAnyStation && phaseCount > 0);
        Hint::Tap(foods);
        co_await Until([this] { return chosen || turn != 0; });
        Hint::Off();
        nextButton->object.Hide();
        previousButton->object.Hide();
        foods->SlideOut();
        // Without a food it was a button that ended the wait, so the wheel turns and the loop
        // offers the next list.
        if (!chosen)
            co_await TurnWheel(turn);
    }
}

void MealTimeManager::ItemsComeForCoock(Template<MealTimeCoockingItem> food)
{
    // The first decision counts: a second food, or one tapped after a button, is ignored.
    if (chosen || turn != 0)
        return;
    chosen = food;
    Common::PlayCommonSoundSpecific(Clip::Chosen);
    Common::GoesWell();
}

Routine MealTimeManager::TurnWheel(int by)
{
    // Changed before the turn, as Phase() below must already give the new station's angle. The
    // range isn't checked here; callers must keep it.
    phaseCount += by;
    Common::PlayCommonSoundSpecific(Clip::WheelTurns);
    co_await phaseParent->TurnTo({0, 0, Phase().rotation}, 1).Ease(Ease::InOutSine);
}

void MealTimeManager::CharecterScrollBarAnimationPLay()
{
    for (const Ref<MealTimeCharecter>& one : Everybody())
        one->PlayUnlessSad("Wiggle", Voice::Thinks);
}

// ---- Cooking and eating ----

Routine MealTimeManager::Serve()
{
    for (const Ref<MealTimeCharecter>& one : Everybody())
        one->PlayUnlessSad("Reaction", Voice::Surprised);
    Ref<MealTimeStation> station = Station();
    co_await station->Cook(chosen);
    Hint::Drag(
        [station]
        {
            // Asked anew each time, since the front item changes as pieces are eaten or missed.
            auto items = station->Items();
            return items.empty() ? Ref<Object>() : items.front()->object;
        },
        [this] { return HungryMouth(); });
    // Missed pieces leave the station as well, so a serving can end with somebody still hungry.
    co_await Until([&] { return station->Items().empty(); });
    Hint::Off();
    co_await Seconds(2);
}

void MealTimeManager::EatCharectersAnimationPlay(Ref<MealTimeCharecter> fed)
{
    whoLastTimeEat = fed;
    fed->PlayEatingAnimation();
    for (const Ref<MealTimeCharecter>& child : {nollaCharecter, fizzwickCharecter})
        if (child != fed)
        {
            child->AnimationAfterEatOtherCharecter();
            if (fed != motherCharecter)
                ForMotherCharecter(child);
        }
}

// She looks after the other child. The last piece she would have liked herself.
void MealTimeManager::ForMotherCharecter(Ref<MealTimeCharecter> otherChild)
{
    // The eaten piece has already left the station here, so no items means it was the last one.
    if (!motherCharecter->IsSad() && Station()->Items().empty())
        motherCharecter->PlaySadAnimation();
    else
        motherCharecter->PlayAnimation(otherChild == nollaCharecter ? "Nolla_Mother_Concerned_Nolla"
                                                                    : "Nolla_Mother_Concerned_Fizzwick",
                                       Voice::Thinks);
}

Routine MealTimeManager::Celebrate()
{
    // Clears isEat, so the next round counts from nothing. It comes before the feasting flags, and
    // whoLastTimeEat stays for the dance.
    ResetCharecters();
    for (const Ref<MealTimeCharecter>& one : Everybody())
        one->isFeasting = true;
    Ref<MealTimeCharecter> guest = whoLastTimeEat;
    DelayedCall cheering = Every(0.3f, 2,
                                 [this, guest]
                                 {
                                     for (const Ref<MealTimeCharecter>& one : Everybody())
                                         if (one != guest && one->isFeasting)
                                             one->who->Play(RandomInt(0, 2) ? "Happy1" : "Happy2");
                                 });
    co_await guest->Feast();
    // Has to stop before the flags are cleared and the routine ends, or the beat would go on
    // without the dance.
    cheering.Cancel();
    for (const Ref<MealTimeCharecter>& one : Everybody())
        one->isFeasting = false;
}

void MealTimeManager::Frame()
{
    // Any use of the pointer starts the count again, so idling needs an unbroken rest of
    // inactivityTime.
    time = Pointer::RestedFor() > 0 ? time + FrameTime() : 0;
    if (time < inactivityTime || HaveAllEaten())
        return;
    time = 0;
    for (const Ref<MealTimeCharecter>& one : Everybody())
        one->PlayRandomIdle();
}

// Who got nothing stays as sad as before.
void MealTimeManager::ResetCharecters()
{
    // Skipping those who haven't eaten lets their sadness carry over, so being passed over again
    // can make them cry.
    for (const Ref<MealTimeCharecter>& one : Everybody())
        if (one->isEat)
            one->ResetFunctionality();
}

std::array<Ref<MealTimeCharecter>, 3> MealTimeManager::Everybody() const
{
    return {nollaCharecter, motherCharecter, fizzwickCharecter};
}

bool MealTimeManager::HaveAllEaten() const
{
    auto all = Everybody();
    return std::all_of(all.begin(), all.end(), [](const auto& one) { return one->isEat; });
}

Ref<Object> MealTimeManager::HungryMouth(size_t others) const
{
    auto all = Everybody();
    // Lowest first: crying gives -1, sad 0, others the time they were last fed. If Nolla ate at
    // 40, the mother at 25 and Fizzwick is sad, the order is Fizzwick, mother, Nolla. Equal values
    // keep the order of Everybody.
    std::ranges::stable_sort(all, {}, &MealTimeCharecter::HungrySince);
    std::vector<Ref<Object>> mouths;
    for (const Ref<MealTimeCharecter>& one : all)
        if (!one->IsBusy())
            mouths.push_back(one->mouth);
    // Empty is tested first, as size() - 1 would wrap around. With two free mouths, asking for
    // number 2 gives the last one, at index 1.
    return mouths.empty() ? Ref<Object>() : mouths[std::min(others, mouths.size() - 1)];
}

SCENE_TYPE(MealTimeManager)
} // namespace Yumvale::MealTime
