/*
 * Plays the waffle game through WafflePlayer, first as a whole round on each of the screens and
 * then in tests of single rules. Some of them walk through the steps to the place they are about.
 * Others go round the steps and call the waffle or the smash machine directly, to reach states
 * that are hard to bring about by touch, such as a full tank.
 */
#include "round.h"
#include "games/waffle/player.h"
#include "games/waffle/waffle-maker.h"
#include "toolkit/customers/feast.h"
#include "toolkit/fingers/carrying.h"
#include "toolkit/hints/hand-tutorial-manager.h"

#include <gtest/gtest.h>

using Pomerix::GameUtilities::HandTutorialManager;

TEST_P(Round, EndsWithTheNextCustomer)
{
    WafflePlayer child(screen, "2_Submenu");
    child.Taps("WaffleMaking");
    child.WaitsFor("a customer", [] { return bool(FindAny<Common::Guest>()); });
    child.ComesToTheBowl();
    child.MixesBatter(2, 3);
    child.ChoosesShape(2);
    child.FillsMaker();
    child.Bakes();
    // Shape 2, chosen above, has to be the one that comes out of the maker.
    EXPECT_EQ(FindAny<Waffle>()->Get<Picture>()->sprite.Name(), "side-star");
    child.ServesWaffle();
    child.ThrowsFruits(3);
    child.SmashesFruits();
    child.SpreadsJam();
    child.Presses("Next");
    child.Decorates();
    child.Presses("Next");

    // The Ref turns false when this customer is gone, so the last wait cannot be met by the same
    // one.
    Ref<Common::Guest> first = child.Customer();
    child.FeedsCustomer();
    child.WaitsFor("the feast", [&] { return bool(FindAny<Common::FeastShow>()); });
    child.WaitsFor(
        "the next customer", [&] { return !first && FindAny<Common::Guest>(); }, 15);
}

INSTANTIATE_TEST_SUITE_P(Waffle, Round, everyScreen, ScreenName);

// Presses whatever it sees, again and again, also what is just leaving.
TEST(Waffle, ImpatientPressesSkipNoStep)
{
    WafflePlayer child({.aspect = 4 / 3.f, .seed = 3});
    child.ComesToTheBowl();
    // The places are kept as plain points, so that later touches can go there although the panel
    // has left.
    Vec2 entry = FindObject(child.AnyEntry("Ingredients"))->Position(), bowl = FindObject("Bowl")->Position();
    child.Swipes(entry, bowl, 0.05f);
    // Called directly, because the child's finger has only just let go of the first ingredient.
    // Two at once must still lead to the bottles and no further.
    FindAny<WaffleBowl>()->TakeIngredient(Sprite::Named("waffle/ladle-flour"), {}); // the other hand
    child.Waits(1);
    EXPECT_TRUE(child.IsPanelIn("Bottles"));
    child.Drags(child.AnyEntry("Bottles"), "Bowl");
    child.WaitsFor("the button", [&] { return child.Sees("Next"); });
    child.Taps("Next");
    child.Swipes(entry, bowl, 0.05f);
    child.Waits(1);
    EXPECT_FALSE(child.Sees("Next")) << "the hand came after the step was left";

    child.WaitsFor("the shapes", [&] { return child.IsPanelIn("Shapes"); });
    // Uses EntryName, which does not wait, so the three taps come in quick succession. The last
    // one decides: shape 3 is the flower.
    for (int shape : {1, 2, 3})
        child.Taps(child.EntryName("Shapes", shape));
    child.Presses("Next");
    child.TapsAt(entry); // the panel is on its way out
    // The tap on the leaving panel must not change the shape.
    EXPECT_EQ(FindAny<WaffleMaker>()->Shape, ENUM::Shape::Flower);
    child.TapsAt(FindObject("Maker")->Position()); // too early
    child.WaitsToTouch("Spoon");
    child.DragsTo("Spoon", {23, 3}); // a miss
    child.FillsMaker();
    child.Bakes();
    child.WaitsToTouch("Waffle");
    child.DragsTo("Waffle", {20, 3}); // another one
    child.ServesWaffle();
    child.ThrowsFruits(1);
    // Taps one fixed place in the tank and never looks for a fruit, unlike SmashesFruits.
    for (int tap = 0; tap < 100 && child.IsPanelIn("Fruits"); ++tap)
    {
        child.TapsAt({41.3f, -2}); // into the pot, also when that is empty
        child.Waits(0.2f);
    }
    // Strokes from the right side of the waffle this time, without starting at the pot.
    child.SpreadsJam(false);
    child.Presses("Next");
    child.Decorates();
    child.Presses("Next");
    child.FeedsCustomer();
}

// Neither one that was let go beside the bowl nor one that was wanted while another poured.
TEST(Waffle, TheLastBottlePouredGivesTheColour)
{
    WafflePlayer child;
    child.ComesToTheBowl();
    child.Drags(child.AnyEntry("Ingredients"), "Bowl");
    child.Drags(child.Entry("Bottles", 1), "Bowl");
    // Wanted while the first bottle may still pour, so it must not give the colour.
    child.Drags(child.Entry("Bottles", 2), "Bowl");
    child.WaitsFor("the next bottle", [&] { return child.Sees("Next"); });
    child.DragsTo(child.Entry("Bottles", 3), {16, 0});
    child.Waits(2);
    // Compared in whole bytes, which avoids the small errors of floating-point colours.
    EXPECT_EQ(ToTexel(child.Finds<Picture>("Batter")->color), (Texel{255, 179, 204, 255})) << "not pink";
    // Nothing may still be held after the miss.
    EXPECT_TRUE(FindAll<Common::Held>().empty());
    child.Drags(child.Entry("Bottles", 2), "Bowl");
    child.Waits(0.5f);
    // A further bottle can be poured after all, and Next stays while it does.
    EXPECT_TRUE(child.Sees("Pouring") && child.Sees("Next"));
}

TEST(Waffle, ATouchOfTheBatterBringsTheSpoonAlongAndOneOfTheWaffleTheLadle)
{
    WafflePlayer child;
    child.ComesToTheBowl();
    child.MixesBatter(1, 1);
    child.ChoosesShape(1);
    child.WaitsToTouch("Spoon");
    Vec2 bowl = FindObject("Bowl")->Position();
    // A mere tap on the batter takes the place of FillsMaker here.
    child.TapsAt(bowl - Vec2(0, 0.5f));
    child.WaitsFor("batter in the maker", [&] { return child.Sees("Waffle"); });
    child.Bakes();
    child.ServesWaffle();
    child.ThrowsFruits(1);
    child.SmashesFruits();
    child.WaitsToTouch("JamPot");
    child.Waits(3); // until the hand has shown the way, which is one more reason for the ladle to come
    for (int tap = 0; tap < 3 && !child.Sees("Next"); ++tap)
    {
        // The place is asked for anew before each tap, as the jam spread so far changes it.
        child.TapsAt(FindAny<WaffleScratch>()->Left().value());
        child.Waits(3);
    }
    EXPECT_TRUE(child.Sees("Next")) << "no jam";
}

TEST(Waffle, QuickTapsOnTheJamSpreadIt)
{
    WafflePlayer child;
    child.ComesToTheBowl();
    child.MixesBatter(1, 1);
    child.ChoosesShape(1);
    child.FillsMaker();
    child.Bakes();
    child.ServesWaffle();
    child.ThrowsFruits(1);
    child.SmashesFruits();
    child.WaitsToTouch("JamPot");
    Vec2 pot = FindObject("JamPot")->Position();
    // Taps ten times a second without a single stroke, so the ladle hardly gets time to come to
    // rest.
    for (int tap = 0; tap < 60 && !child.Sees("Next"); ++tap)
    {
        child.TapsAt(pot);
        child.Waits(0.1f);
    }
    EXPECT_TRUE(child.Sees("Next"));

    Ref<Object> ladle = FindObject("JamPot/Ladle");
    child.WaitsFor("the ladle on its way home", [&] { return ladle->IsMoving(); });
    // Copied before the tap, to measure how far the ladle is from there right after it. Under 1.5
    // means that it turned back from where it was caught.
    const Vec2 caught(ladle->Position());
    child.TapsAt(pot);
    EXPECT_LT(glm::distance(Vec2(ladle->Position()), caught), 1.5f) << "it leaps into the pot first";
}

TEST(Waffle, AStickerPulledOntoAnotherReplacesItAndATappedOneGoesToAFreePlace)
{
    WafflePlayer child;
    child.Waits(1);
    // The waffle is laid out by hand, which spares the test the baking.
    Waffle& waffle = *FindAny<Waffle>(true);
    waffle.LieOn(FindObject("OnPlate"));
    waffle.object.Show();
    waffle.PlaceHolderActivation();
    auto holders = FindAll<WafflePlaceHolder>();
    auto look = [&](size_t holder) { return holders.at(holder)->Get<Picture>()->sprite.Name(); };
    // PlaceForSticker may find no place; value() then throws, and the test fails instead of
    // decorating somewhere by chance.
    auto decorate = [&](std::optional<Vec2> place, const char* with)
    { waffle.Decorate(place.value(), Sprite::Named(with)); };
    Vec2 first = holders.front()->object.Position();
    decorate(first, "pantry/cherry");
    decorate(first, "pantry/cream");
    EXPECT_EQ(look(0), "cream");
    // The second sticker must not slip to the neighbouring place.
    EXPECT_TRUE(holders.at(1)->IsEmpty());
    // Starts at 1, as the first place is taken. The waffle is complete only after the last one,
    // and the cream has to be there still.
    for (size_t i = 1; i < holders.size(); ++i)
    {
        EXPECT_FALSE(waffle.IsCompleteSticker());
        decorate(waffle.PlaceForSticker(), "pantry/cherry");
    }
    EXPECT_TRUE(waffle.IsCompleteSticker());
    EXPECT_EQ(look(0), "cream");
}

TEST(Waffle, TheHandShowsTheWishedShape)
{
    WafflePlayer child;
    child.ComesToTheBowl();
    child.MixesBatter(1, 1);
    child.WaitsFor("the shapes", [&] { return child.IsPanelIn("Shapes"); });
    child.Waits(1.5f);
    Vec2 hand = HandTutorialManager::instance->object.Position();
    // The names share what follows the hyphen: for a wish named "side-star" the hand has to point
    // at "upper-star".
    std::string wish = child.Finds<Picture>("WishedWaffle")->sprite.Name(), shown;
    for (const Ref<Object>& thing : child.All("Thing"))
        if (glm::distance(hand, Vec2(thing->Position())) < 0.3f)
            shown = thing->Get<Picture>()->sprite.Name();
    EXPECT_EQ(shown, "upper-" + wish.substr(wish.find('-') + 1));
}

TEST(Waffle, TapsInTheTankSmashFruitsAndTheirJamIsNeverGrey)
{
    WafflePlayer child;
    child.Waits(1);
    // Brings the tank into view, so that the taps further down reach it.
    Camera::Main()->object.SetPosition(Vec2(42, 0));
    WaffleSmashMachine& machine = *FindAny<WaffleSmashMachine>();
    auto count = [] { return FindAll<WaffleFruit>().size(); };
    const std::array fruits{Sprite::Named("pantry/peach"), Sprite::Named("pantry/blueberry")};
    constexpr std::array colors{Color{0.94f, 0.25f, 0.25f}, Color{0.35f, 0.39f, 0.85f}, Color{0.56f, 0.81f, 0.29f}};
    // The two fruits and three colours go round at different paces, so that each fruit comes in
    // each colour.
    for (size_t i = 0; i < 31; ++i)
        machine.Take(fruits.at(i % fruits.size()), colors.at(i % colors.size()), {41.4f, 6});
    EXPECT_EQ(count(), 31);
    EXPECT_FALSE(machine.HasRoom());
    child.Waits(3);
    // The tank reaches from about x 38 to 44.6, with its floor above -4.2.
    for (const auto& one : FindAll<WaffleFruit>())
        EXPECT_TRUE(std::abs(one->object.Position().x - 41.3f) < 3.3f && one->object.Position().y > -4.2f)
            << "it has left the tank";
    EXPECT_EQ(count(), 31) << "each waits for a tap";
    // Ten taps, each of which has to smash exactly one fruit, from 31 down to 21.
    for (size_t left = 30; left > 20; --left)
    {
        child.TapsAt({39, 2}); // above them
        child.Waits(1);
        ASSERT_EQ(count(), left);
        Color jam = machine.Juice();
        // Grey has three equal channels, a difference of 0. The first colour alone has 0.94 - 0.25
        // = 0.69, and no mixture may come down to 0.4.
        EXPECT_GT(std::max({jam.r, jam.g, jam.b}) - std::min({jam.r, jam.g, jam.b}), 0.4f);
    }
}
