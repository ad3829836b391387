// Random play finds what nobody thinks of. Whatever a restless child has done to a game, a patient one must still be
// able to end the round; else there is a dead end. To search further than each run of the tests does:
//
//     for seed in {1..100}; do KITCHEN_SEED=$seed build/check/tests-everything --gtest_filter='*RestlessPlay*'; done
#include "everything/restless-child.h"
#include "menus/game-entries.h"

#include <gtest/gtest.h>
#include <set>

namespace
{
const std::map<std::string, std::string> leadsTo{{"PizzaMakingLoading", "PizzaMaking"}}; // without a finger

std::vector<std::string> Games() // that children can choose: others are still being made
{
    std::vector<std::string> games;
    for (const Menus::GameEntry& game : Menus::AllGames())
        games.push_back(leadsTo.contains(game.scene) ? leadsTo.at(game.scene) : game.scene);
    return games;
}

// A child leaves them when it likes.
const std::set<std::string> hasNoRounds{"FoodPark", "MonsterBurger", "Jigsaw", "ColouringPad"};
const std::set<std::string> goesOn{"ToddlerCafe"}; // with the next guest
} // namespace

class RestlessPlay : public testing::TestWithParam<std::string>
{
};

TEST_P(RestlessPlay, LeavesNoDeadEnd)
{
    const char* chosen = std::getenv("KITCHEN_SEED");
    unsigned seed = chosen ? unsigned(std::stoul(chosen)) : 1;
    RestlessChild child(GetParam(), seed, seed % 2 ? 4 / 3.f : 16 / 9.f);
    child.countsFeasts = goesOn.contains(GetParam());
    child.Plays(800);
    if (hasNoRounds.contains(GetParam()) || (child.EndsRound(100) && (!child.countsFeasts || child.EndsRound(100))))
        return;
    auto picture = std::filesystem::temp_directory_path() / ("stuck-" + GetParam() + ".png");
    child.TakesPicture(picture);
    FAIL() << "With seed " << seed << " the round can't be ended any more: " << picture;
}

INSTANTIATE_TEST_SUITE_P(Game, RestlessPlay, testing::ValuesIn(Games()), [](const auto& info) { return info.param; });
