#include "menus/game-entries.h"
#include "stage/scene.h"

#include <gtest/gtest.h>

TEST(Chooser, OffersWhatPlaysInItsOrder)
{
    auto games = Menus::AllGames();
    ASSERT_GT(games.size(), 1u);
    EXPECT_EQ(games.back().scene, "Strip");
    for (size_t i = 0; i < games.size(); ++i)
    {
        EXPECT_TRUE(SceneExists(games[i].scene) && games[i].picture) << games[i].scene;
        EXPECT_TRUE(i == 0 || games[i - 1].order < games[i].order) << games[i].scene << " has no place of its own";
    }
}
