#include "round.h"
#include "games/waffle/player.h"
#include "games/waffle/waffle-bowl.h"
#include "games/waffle/waffle-drag-obj.h"
#include "games/waffle/waffle-jelly.h"
#include "games/waffle/waffle.h"
#include "toolkit/customers/feast.h"

#include <gtest/gtest.h>

TEST_P(Round, EndsWithTheNextCustomer)
{
    WafflePlayer child(screen, "2_Submenu");
    child.Taps("WaffleMaking");
    child.WaitsFor("a customer", [] { return bool(FindAny<WaffleCharacter>()); });
    child.ComesToTheBowl();
    child.MixesBatter(2, 3);
    child.ChoosesShape(2);
    child.FillsMaker();
    child.Bakes();
    EXPECT_EQ(FindAny<Waffle>()->SideWaffle.Name(), "side-star");
    child.ServesWaffle();
    child.ThrowsFruits(3);
    child.SmashesFruits();
    child.SpreadsJam();
    child.Presses("Next");
    child.Decorates();
    child.Presses("Next");

    Ref<WaffleCharacter> first = child.Customer();
    child.WaitsFor("the meal", [&] { return first->IsFinal; });
    child.FeedsCustomer();
    child.WaitsFor("the feast", [&] { return bool(FindAny<Common::FeastShow>()); });
    child.WaitsFor("the next customer", [&] { return !first && FindAny<WaffleCharacter>(); });
}

INSTANTIATE_TEST_SUITE_P(Waffle, Round, everyScreen, ScreenName);

// Presses whatever it sees, again and again, also what is just leaving.
TEST(Waffle, ImpatientPressesSkipNoStep)
{
    WafflePlayer child({.aspect = 4 / 3.f, .seed = 3});
    child.ComesToTheBowl();
    Vec2 entry = FindObject(child.AnyEntry("Ingredients"))->Position(), bowl = FindObject("Bowl")->Position();
    child.Swipes(entry, bowl, 0.05f);
    FindAny<WaffleBowl>()->Match(ENUM::Number::One, Sprite::Named("waffle/ladle-flour"), {}, {}, {}); // the other hand
    child.Waits(1);
    EXPECT_TRUE(child.IsPanelIn("Bottles"));
    child.Drags(child.AnyEntry("Bottles"), "Bowl");
    child.WaitsFor("the button", [&] { return child.Sees("Next"); });
    child.Waits(0.1f);
    child.TapsAt(FindObject("Next")->Position() - Vec3(0.6f, 0, 0)); // it is still sliding in
    child.Swipes(entry, bowl, 0.05f);
    child.Waits(1);
    EXPECT_FALSE(child.Sees("Next")) << "the hand came after the step was left";

    child.WaitsFor("the shapes", [&] { return child.IsPanelIn("Shapes"); });
    for (int shape : {1, 2, 3})
        child.Taps(child.EntryName("Shapes", shape));
    child.Presses("Next");
    child.TapsAt(entry); // the panel is on its way out
    EXPECT_EQ(FindAny<WaffleMaker>()->Shape, ENUM::Shape::Flower);
    child.TapsAt(FindObject("Maker")->Position()); // too early
    child.WaitsForSpoon();
    child.DragsTo("Spoon", {23, 3}); // a miss
    child.FillsMaker();
    child.Bakes();
    child.WaitsToTouch("Waffle");
    child.DragsTo("Waffle", {20, 3}); // another one
    child.ServesWaffle();
    child.ThrowsFruits(1);
    child.SmashesFruits();
    child.SpreadsJam();
    child.Presses("Next");
    child.Decorates();
    child.Presses("Next");
    child.WaitsFor("the meal", [&] { return child.Customer().IsFinal; });
}

TEST(Waffle, TheLastBottlePouredGivesTheColour)
{
    WafflePlayer child;
    child.ComesToTheBowl();
    child.Drags(child.AnyEntry("Ingredients"), "Bowl");
    child.Drags(child.Entry("Bottles", 1), "Bowl");
    child.WaitsFor("the next bottle", [&] { return child.Sees("Next"); });
    child.DragsTo(child.Entry("Bottles", 3), {16, 0}); // beside the bowl
    EXPECT_EQ(FindAny<WaffleMaker>()->ColorType, ENUM::Color::Pink);
    child.Waits(2);
    EXPECT_TRUE(FindAll<WaffleDragObj>().empty());
}

TEST(Waffle, TapsInTheTankSmashFruitsAndTheirJamIsNeverGrey)
{
    WafflePlayer child;
    child.Waits(1);
    WaffleManager& game = *WaffleManager::Instance;
    game.BlenderActivityEnd();
    child.Waits(3);
    Thrown fruit;
    fruit.mainSp = Sprite::Named("pantry/blueberry");
    constexpr std::array colors{Color{0.94f, 0.25f, 0.25f}, Color{0.35f, 0.39f, 0.85f}, Color{0.56f, 0.81f, 0.29f}};
    for (size_t i = 0; i < 21; ++i)
    {
        fruit.color = colors.at(i % colors.size());
        game.GetResponse(ENUM::Number::Four, fruit);
    }
    EXPECT_EQ(game.fruitCount, 21);
    child.Waits(3);
    for (const auto& one : FindAll<WaffleFruit>())
        EXPECT_TRUE(std::abs(one->object.Position().x - 41.3f) < 3.3f && one->object.Position().y > -4.2f)
            << "it has left the tank";
    game.GetResponse(ENUM::Number::Four, fruit);
    child.Waits(1);
    EXPECT_EQ(game.fruitCount, 20) << "the tank is full: one more smashes one";
    for (int left = 19; left > 15; --left)
    {
        child.TapsAt({39, 2}); // above them
        child.TapsAt({39, 2}); // the masher is busy
        child.Waits(1);
        EXPECT_EQ(game.fruitCount, left);
        Color jam = game.jelly->GetColor();
        EXPECT_GT(std::max({jam.r, jam.g, jam.b}) - std::min({jam.r, jam.g, jam.b}), 0.5f);
    }
}
