// Random play finds what nobody thinks of. Whatever a restless child has done to a game, a patient one must still be
// able to end the round; else there is a dead end. To search further than each run of the tests does:
//
//     for seed in {1..100}; do KITCHEN_SEED=$seed build/check/tests-everything --gtest_filter='*RestlessPlay*'; done
#include "everything/restless-child.h"
#include "games/monster/base-burger.h"
#include "games/monster/constant.h"
#include "menus/game-entries.h"
#include "stage/speaker.h"

#include <gtest/gtest.h>
#include <set>

namespace
{
const std::map<std::string, std::string> leadsTo{{"PizzaMakingLoading", "PizzaMaking"}}; // without a finger

std::vector<std::string> Games(const std::set<std::string>& without = {}) // of those that children can choose
{
    std::vector<std::string> games;
    for (const Menus::GameEntry& game : Menus::AllGames())
        if (!without.contains(game.scene))
            games.push_back(leadsTo.contains(game.scene) ? leadsTo.at(game.scene) : game.scene);
    return games;
}

// A child leaves them when it likes.
const std::set<std::string> hasNoRounds{"FoodPark", "MonsterBurger", "ColouringPad"};
// With the next guest, meal or picture.
const std::set<std::string> goesOn{"ToddlerCafe", "AnimalCanteen", "MealTime", "Jigsaw"};

unsigned Seed()
{
    const char* chosen = std::getenv("KITCHEN_SEED");
    return chosen ? unsigned(std::stoul(chosen)) : 1;
}

float Aspect() { return Seed() % 2 ? 4 / 3.f : 16 / 9.f; }
} // namespace

class RestlessPlay : public testing::TestWithParam<std::string>
{
};

TEST_P(RestlessPlay, LeavesNoDeadEnd)
{
    RestlessChild child(GetParam(), Seed(), Aspect());
    child.countsFeasts = goesOn.contains(GetParam());
    child.Plays(800);
    if (hasNoRounds.contains(GetParam()) || (child.EndsRound(100) && (!child.countsFeasts || child.EndsRound(100))))
        return;
    auto picture = std::filesystem::temp_directory_path() / ("stuck-" + GetParam() + ".png");
    child.TakesPicture(picture);
    FAIL() << "With seed " << Seed() << " the round can't be ended any more: " << picture;
}

// Whoever is lost looks at the hand: that alone must lead through the round.
class ObedientPlay : public testing::TestWithParam<std::string>
{
protected:
    static void GetsThere(Habit habit)
    {
        RestlessChild child(GetParam(), Seed(), Aspect());
        const char* chosen = std::getenv("KITCHEN_HABIT");
        child.habit = chosen ? Habit(std::stoi(chosen)) : habit;
        child.countsFeasts = goesOn.contains(GetParam());
        if (child.Obeys(20))
            return;
        auto picture = std::filesystem::temp_directory_path() / ("by-habit-" + GetParam() + ".png");
        child.TakesPicture(picture);
        FAIL() << "With seed " << Seed() << " such hands don't end the round: " << picture;
    }
};

TEST_P(ObedientPlay, IsLedToTheEnd)
{
    RestlessChild child(GetParam(), Seed(), Aspect());
    auto hearsMusic = [&]
    { child.WaitsFor("the music", [&] { return child.Finds<Speaker>("backgroundAudioSource")->IsPlaying(); }); };
    hearsMusic();
    child.countsFeasts = goesOn.contains(GetParam());
    if (child.Obeys(20) && (!child.countsFeasts || child.Obeys(20)))
        return hearsMusic();
    auto picture = std::filesystem::temp_directory_path() / ("led-astray-" + GetParam() + ".png");
    child.TakesPicture(picture);
    FAIL() << "With seed " << Seed() << " the hand alone doesn't end the round: " << picture;
}

// Small children tap before they pull, and hold the tablet with a thumb on the glass. KITCHEN_HABIT=2 pulls only, 3
// taps twice.
TEST_P(ObedientPlay, GetsThereWithAThumbOnTheGlass) { GetsThere(Habit::RestsAThumb); }

class TappingPlay : public ObedientPlay
{
};
TEST_P(TappingPlay, GetsThereWithTapsAlone) { GetsThere(Habit::OnlyTaps); }

// A tap takes a thing where it is wanted: nobody needs to know where that is.
TEST_P(TappingPlay, EndsByTapsOnTheThingsAlone) { GetsThere(Habit::TapsTheThing); }

// It has no rounds, but must always be hungry again.
TEST(MonsterPlay, StillEats)
{
    using Yumvale::RadararEdiziz::Constant;
    RestlessChild child("MonsterBurger", Seed(), Aspect());
    child.Plays(800);
    for (int minute = 0; minute < 5 && !Constant::baseBurger; ++minute)
        child.Obeys(1);
    ASSERT_TRUE(Constant::baseBurger) << "nobody brings the next burger";
    Ref<Object> burger = Constant::baseBurger->object;
    for (int minute = 0; minute < 10 && burger; ++minute)
        child.Obeys(1);
    EXPECT_FALSE(burger) << "what lay on the table still lies there";
}

class WishedPlay : public testing::TestWithParam<std::string>
{
};

TEST_P(WishedPlay, IsLedToWhatTheGuestWishesFor)
{
    for (unsigned seed : {2, 3, 4})
    {
        SCOPED_TRACE(seed);
        RestlessChild child(GetParam(), seed, 16 / 9.f);
        child.countsFeasts = goesOn.contains(GetParam());
        EXPECT_TRUE(child.Obeys(20));
        EXPECT_GT(child.wishesGranted, 0);
    }
}

INSTANTIATE_TEST_SUITE_P(Game, WishedPlay,
                         testing::Values("PizzaMaking", "BurritoMaking", "SmoothieMaking", "WaffleMaking", "JuiceMaker",
                                         "PopCorn", "SandwichMaking", "Barbecue", "AnimalCanteen", "ToddlerCafe",
                                         "CreamBiscuit", "CupCake", "CakeMaking"),
                         [](const auto& info) { return info.param; });
INSTANTIATE_TEST_SUITE_P(Game, ObedientPlay, testing::ValuesIn(Games(hasNoRounds)),
                         [](const auto& info) { return info.param; });
// Where a piece belongs is for the child to find.
INSTANTIATE_TEST_SUITE_P(Game, TappingPlay,
                         testing::ValuesIn(Games({"FoodPark", "MonsterBurger", "ColouringPad", "Jigsaw"})),
                         [](const auto& info) { return info.param; });
INSTANTIATE_TEST_SUITE_P(Game, RestlessPlay, testing::ValuesIn(Games()), [](const auto& info) { return info.param; });
