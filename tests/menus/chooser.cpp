#include "child.h"
#include "menus/game-entries.h"
#include "stage/scene.h"
#include "stage/widgets.h"

#include <gtest/gtest.h>

TEST(Chooser, OffersWhatPlaysInItsOrder)
{
    auto games = Menus::AllGames();
    ASSERT_GT(games.size(), 1u);
    EXPECT_EQ(games.back().scene, "Strip");
    for (size_t i = 0; i < games.size(); ++i)
    {
        EXPECT_TRUE(SceneExists(games[i].scene) && games[i].house) << games[i].scene;
        EXPECT_TRUE(i == 0 || games[i - 1].order < games[i].order) << games[i].scene << " has no place of its own";
    }
}

TEST(Chooser, AHouseAnswersWhereverItIsSeen)
{
    struct Case
    {
        std::string house;
        Vec2 part; // of its picture
        std::string opens;
    };
    for (const Case& one :
         {Case{"MonsterBurger", {0.43f, 0.87f}, "MonsterBurger"},  // the eyes on its roof
          Case{"SandwichMaking", {0.9f, 0.8f}, "SmoothieMaking"}}) // beside the roof: the house behind
    {
        Child child("2_Submenu");
        child.Waits(2);
        Area picture = child.Finds<Widget>(one.house + "/Body/Whole")->WorldRect();
        child.TapsAt(Vec2(picture.x, picture.y) + one.part * Vec2(picture.width, picture.height));
        child.WaitsFor(one.opens, [&] { return ActiveScene() == one.opens; });
    }
}

TEST(Chooser, FindsTheChildWhereItLeft)
{
    Child child("2_Submenu", {.aspect = 4 / 3.f});
    auto place = [&] { return child.Finds<ScrollView>("Streets")->Place().x; };
    child.Waits(0.5f); // the village glides by, until a finger takes over
    child.Swipes({4, -2}, {-4, -2}, 0.5f);
    child.Waits(2);
    EXPECT_GT(place(), 0.1f) << "of a street that grows with each game";
    float left = place();
    child.Opens("SandwichMaking");
    child.Opens("2_Submenu");
    child.Waits(1);
    EXPECT_NEAR(place(), left, 0.01f);
    child.Waits(8);
    EXPECT_FALSE(child.Sees("PullHand")) << "shows a child that has pulled the village how to do so";
    while (place() > 0.01f) // the app remembers it as long as it runs, so in the next test too
        child.Swipes({-4, -2}, {4, -2}, 0.5f);
}
