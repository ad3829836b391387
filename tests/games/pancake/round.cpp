/*
 * Plays rounds of the pancake game through a scripted child who taps, swipes and waits, and checks
 * what the scene shows on the way. The calls on the child follow the order of the stations, from
 * the ingredients over bowl, pan, shape, sauce, toppings, face and icing to the guest, since each
 * step works with what the one before it left on screen. Pictures are judged by counting texels,
 * so amounts of sauce or icing are compared and not exact images. Other tests go wrong on purpose,
 * use unusual gestures, start in the middle or leave before the end.
 */
#include "round.h"
#include "games/pancake/batter-into-bowl.h"
#include "games/pancake/player.h"
#include "stage/scene.h"
#include "toolkit/rounds/station.h"

namespace
{
// The kind completes the asset's name, so "bottle" reads "pancake/collected-bottle". The set is
// filled by playing, so ask for it after the ingredients were collected.
const RuntimeSet<Ref<IngredientElement>>& Collected(const std::string& kind)
{
    return *DataAssetNamed("pancake/collected-" + kind).As<IngredientRuntimeSet>();
}

// An alpha of exactly 100 doesn't count yet, so the faint rim of a stroke is left out.
bool IsThere(Texel texel) { return texel.a > 100; }
// An opaque (90, 50, 20) passes. (200, 120, 40) fails on its red, and a grey fails because its
// green isn't above its blue.
bool IsBrown(Texel texel) { return IsThere(texel) && texel.r < 160 && texel.g > texel.b; }

// Counts in the sprite's own texels, not in screen pixels, so numbers are comparable for the same
// picture before and after a step.
int Seen(const Picture& picture, bool (*isCounted)(Texel) = IsThere) // texels
{
    const auto& texels = std::as_const(*picture.sprite.Texels2D()).Texels();
    return int(std::count_if(texels.begin(), texels.end(), isCounted));
}
} // namespace

TEST_P(Round, EndsWithTheNextPancake)
{
    PancakePlayer child(screen);
    child.CollectsIngredients();
    child.ChoosesBowl();
    child.FillsBowl();
    child.WhisksBatter();
    child.OilsPan();
    child.PoursBatter();
    child.BakesPancake();
    child.WaitsFor("the pancake on its plate", [&] { return child.Sees("ChooseShape"); });
    // What was collected decides what is baked: the bottle's name with "-cake" behind it names the
    // asset that holds the expected colour. With nothing collected, at(0) throws instead of
    // reading past the end.
    Ref<IngredientElement> bottle = Collected("bottle").items.at(0);
    auto baked = DataAssetNamed(bottle->Name() + "-cake").As<CookingData>();
    EXPECT_EQ(child.Finds<Picture>("Pancake/Look")->color, baked->cookedColor);

    child.ChoosesShape();
    child.PoursSauce();
    child.PoursSauce("Entry2");
    Picture& sauce = *child.Finds<Picture>("Sauce");
    // Taken after two sauces and before the spoon, because all three work on the same picture and
    // the earlier amount can't be had later.
    int poured = Seen(sauce);
    child.PoursSauce("Entry3"); // the spoon
    // The spoon has to take away more than a quarter: of 1000 texels, 749 may be left, but not
    // 750.
    EXPECT_LT(Seen(sauce), poured * 3 / 4);
    child.GoesOn();
    child.LaysToppings();
    child.GoesOn();
    child.ChoosesFace();
    child.PaintsPlate();
    EXPECT_GT(Seen(*child.Finds<Picture>("Top/Icing")), 100) << "on the pancake, too";
    child.GoesOn();
    child.FeedsGuest();
    child.WaitsFor(
        "the next round", [&] { return child.Sees("CollectIngredients"); }, 30);
}

INSTANTIATE_TEST_SUITE_P(Pancake, Round, everyScreen, ScreenName);

// Knows nothing, drops everything in the wrong place first, rests where it should hurry, and chooses in other ways.
TEST(Pancake, WhateverIsDoneWronglyTheRoundEnds)
{
    PancakePlayer child({.aspect = 4 / 3.f, .seed = 3});
    child.knowsNothing = true;
    // The first half of the pair stays empty until there is something to do on the tray, so it
    // serves as the sign that both halves can be used.
    child.WaitsFor("a slot", [&] { return bool(child.NextOnTray().first); });
    child.LooksForHand();
    auto [right, slot] = child.NextOnTray();
    Ref<TrayItem> wrong;
    // Without a break the last item that the slot refuses is kept; which one it is doesn't matter.
    // The assertion below has to stop the test if there is none, as the rest dereferences it.
    for (const auto& item : FindAll<TrayItem>())
        if (!slot->Takes(item->SubElement()))
            wrong = item;
    ASSERT_TRUE(wrong);
    child.Swipes(PancakePlayer::GripOf(*wrong), slot->Middle(), 0.3f);
    child.Waits(1.5f);
    const Vec2 middle = child.Finds<Object>("Tray")->Position();
    // Height alone tells the crate from the lower end of the tray: with the tray's middle at 0,
    // the item has to be above -1.85 again.
    EXPECT_GT(wrong->object.Position().y, middle.y - 1.85f) << "back in the crate";
    child.Swipes(PancakePlayer::GripOf(*wrong), middle, 0.3f);
    child.Waits(0.5f);
    EXPECT_LT(glm::distance(middle, Vec2(wrong->object.Position())), 2) << "it stays where it was let go";
    // The item is excused from the comparison with itself, which would give a distance of 0 and
    // fail.
    for (const auto& item : FindAll<TrayItem>())
        EXPECT_TRUE(item == wrong || glm::distance(item->object.Position(), wrong->object.Position()) > 0.6f)
            << "it hides another one";
    child.CollectsIngredients();

    child.ChoosesBowl("Entry3");
    // The count before the miss is the measure: if it is the same afterwards, the ingredient
    // wasn't used up.
    int offered = child.Count("Ingredient");
    child.Swipes(child.NextInList()->Position(), {-4, 3}, 0.3f); // beside the bowl
    child.Waits(0.5f);
    EXPECT_EQ(child.Count("Ingredient"), offered);
    child.FillsBowl();

    child.WaitsFor("the whisks", [&] { return child.Sees("WhiskList"); });
    child.Taps("Bowl"); // without a whisk
    child.WhisksBatter();

    child.WaitsToTake("OilJug");
    // Moves the jug away from the pan and lets go, so that the oiling has to work from wherever
    // the jug is then.
    child.DragsTo("OilJug", {4, 3});
    child.OilsPan();
    child.WaitsToTake("Ladle");
    child.Carries("Ladle", "Cup", "Pan"); // empty
    child.PoursBatter();

    child.WaitsFor("the hint at the bubble", [] { return TimeScale() == 0; });
    // Rests for long while the game's time stands still, then taps where no bubble is. The baking
    // must still come to its end after both.
    child.Waits(20);
    child.TapsAt({0, -1}); // the pancake, not a bubble
    child.BakesPancake();

    child.WaitsFor("the shapes", [&] { return child.Sees("ShapeList"); });
    child.Waits(0.5f);
    child.DragsTo("Entry2", {-5, 3}); // beside the plate
    // The button to go on serves as the sign of a valid choice, so its absence shows that the drop
    // beside the plate chose nothing.
    EXPECT_FALSE(child.Sees("Next"));
    child.Taps("Entry4");
    child.GoesOn();
    child.WaitsFor("the sauces", [&] { return child.Sees("SauceList"); });
    child.Waits(0.5f);
    // A copy of the place, read before the swipe, since the swipe takes the bottle along.
    Vec2 bottle = child.Finds<Object>("Entry2")->Position();
    child.Swipes(bottle, bottle - Vec2(4, 0), 0.1f); // let go before it is tilted
    EXPECT_FALSE(child.Sees("Next"));
    child.Taps("Entry2");
    child.Waits(1);
    child.Taps("Surface"); // once is enough
    child.Waits(2);
    const Picture& sauce = *child.Finds<Picture>("Sauce");
    int chocolate = Seen(sauce, IsBrown);
    EXPECT_GT(chocolate, 1000);
    child.Taps("Entry1");
    child.Waits(3);
    // With 1200 brown texels before, more than 900 have to remain. A sauce poured over the old one
    // without limits would push the count below that.
    EXPECT_GT(Seen(sauce, IsBrown), chocolate * 3 / 4) << "the next sauce hides it";
    child.GoesOn();
    child.LaysToppings(3);
    child.DragsTo("Toppings/Topping2", {-5, 3}); // thrown off again
    child.Waits(0.5f);
    EXPECT_FALSE(child.Sees("Toppings/Topping2"));
    // The toppings on both sides of the removed one keep their names and places; nothing moves up
    // into the gap.
    EXPECT_TRUE(child.Sees("Toppings/Topping1") && child.Sees("Toppings/Topping3"));
    child.GoesOn();
    child.WaitsFor("the faces", [&] { return child.Sees("FaceList"); });
    child.Waits(0.5f);
    child.Drags("Entry3", "Surface");
    child.GoesOn();
    child.WaitsFor("the icing", [&] { return child.Sees("IcingList"); });
    child.Waits(1);
    child.Taps("Honey");
    child.Waits(1);
    EXPECT_TRUE(child.Sees("Next")) << "a tapped colour shows on the rim what it is for";
    child.PaintsPlate("Mint");
    child.GoesOn();

    // Waits until the guest has come to rest, not merely until it is seen.
    child.WaitsFor("the guest", [&] { return child.Rests("Guest"); });
    child.DragsTo("Grip", {5, 3});
    child.Waits(0.5f);
    child.FeedsGuest();
    child.WaitsFor(
        "the next round", [&] { return child.Sees("CollectIngredients"); }, 30);
}

TEST(Pancake, WhatNoSlotWaitsForShakesItsHeadAndStaysInTheCrate)
{
    // Odd seeds play on 16:9 and even ones on 4:3, so 4 and 32 get the narrow screen, 35 and 37
    // the wide one.
    for (unsigned seed : {4, 32, 35, 37})
    {
        PancakePlayer child({.aspect = seed % 2 ? 16 / 9.f : 4 / 3.f, .seed = seed, .frameRate = 30});
        child.WaitsFor("a slot", [&] { return bool(child.NextOnTray().first); });
        auto slot = child.NextOnTray().second;
        for (const auto& item : FindAll<TrayItem>())
        {
            // A tap on a fitting item would fill the slot, and the items after it would be tested
            // against a changed tray.
            if (slot->Takes(item->SubElement()))
                continue;
            Vec2 lay = item->object.Position();
            child.TapsAt(PancakePlayer::GripOf(*item));
            float shakes = 0;
            // Looks 15 times at intervals of 0.05, about 0.75 seconds, and keeps the widest swing.
            // A single look could catch the item just as it passes its resting place.
            for (int look = 0; look < 15; ++look, child.Waits(0.05f))
                shakes = std::max(shakes, std::abs(item->object.Position().x - lay.x));
            child.Waits(1.5f);
            EXPECT_GT(shakes, 0.1f) << item->SubElement().Name();
            EXPECT_LT(glm::distance(lay, Vec2(item->object.Position())), 0.05f) << item->SubElement().Name();
        }
    }
}

TEST(Pancake, ATapOnOneOfSeveralSlotsFillsThatOne)
{
    PancakePlayer child({.seed = 2});
    child.WaitsFor("the hand", [] { return PancakePlayer::SeesHand(); });
    child.Waits(1); // until all slots are there
    auto slots = FindAll<IngredientSlot>();
    // With one slot, front and back would be the same, and the two expectations below would
    // contradict each other.
    ASSERT_GT(slots.size(), 1);
    // Taps the last slot, as a tap that simply filled the first free one would go unnoticed at the
    // front.
    child.TapsAt(slots.back()->Middle());
    child.Waits(0.7f);
    EXPECT_TRUE(slots.front()->IsEmpty());
    EXPECT_FALSE(slots.back()->IsEmpty());
}

// As children do it who don't only tap and drag.
TEST(Pancake, FingersMayStirScrubSwipeAndTap)
{
    PancakePlayer child;
    child.CollectsIngredients();
    child.WaitsFor("the bowls", [&] { return child.Sees("LookList"); });
    child.Waits(0.5f);
    child.Taps("Entry2");
    child.WaitsFor("the ingredients", [&] { return child.Sees("IngredientList"); });
    auto isSugar = [](const Ref<Object>& entry)
    { return entry->Get<Common::ListEntry>()->Shown().Name().find("sugar") != std::string::npos; };
    long sugars = 0;
    size_t heaps = 0;
    child.WhileAt("FillBowl",
                  [&]
                  {
                      auto entries = child.All("Ingredient");
                      // Both numbers are kept as peaks, since entries leave the list while the
                      // station goes on and a count at the end would come too late.
                      sugars = std::max(sugars, std::count_if(entries.begin(), entries.end(), isSugar));
                      if (auto entry = child.NextInList())
                          child.TapsAt(entry->Position()); // again and again
                      heaps = std::max(heaps, child.All("SugarHeap").size());
                  });
    EXPECT_EQ(heaps, size_t(sugars)) << "one for each, however quickly it is tapped";
    child.WhisksBatter(0);
    Vec2 bowl = child.Finds<Object>("Floating")->Position();
    std::vector<Vec2> circles;
    // 60 radians in steps of 0.3 are about 200 points and nine and a half turns, flattened to 0.4
    // of their width.
    for (float angle = 0; angle < 60; angle += 0.3f)
        circles.push_back(bowl + Vec2(std::cos(angle), 0.4f * std::sin(angle)));
    child.Draws(circles, 6);

    child.WaitsFor("the pan", [&] { return child.Sees("PourBatter"); });
    child.WaitsToTake("OilJug");
    child.Taps("Pan");
    child.WaitsToTake("Brush");
    Vec2 pan = child.Finds<Object>("Pan")->Position();
    // One path serves both the brush and the ladle: from the middle of the pan to 1.5 on the left,
    // to the right, back, and to the middle again.
    std::vector<Vec2> strokes{pan, pan - Vec2(1.5f, 0), pan + Vec2(1.5f, 0), pan - Vec2(1.5f, 0), pan};
    child.Draws(strokes, 2); // the brush comes along
    child.WaitsToTake("Ladle");
    child.Taps("BatterBowl");
    child.WaitsToTake("Ladle");
    child.Taps("Pan");
    child.WaitsToTake("Ladle");
    child.Draws(strokes, 2);

    child.WaitsFor("the first flame", [] { return TimeScale() == 0; });
    child.BurstsFlame();
    child.Waits(3);
    Ref<Object> flame = child.Finds<Object>("FireBubble");
    float low = flame->Position().y;
    // Crosses the screen at the flame's height and returns one unit higher, so the finger covers a
    // band and not a single line.
    child.Draws({{-6, low}, {6, low}, {6, low + 1}, {-6, low + 1}}, 1);
    // Burst may mean destroyed, which empties the Ref, or merely hidden. The order of the test
    // keeps an empty Ref from being dereferenced.
    EXPECT_FALSE(flame && flame->IsShown());
}

TEST(Pancake, TapsOnThePanOilFillAndSpread)
{
    PancakePlayer child;
    // Shows one station and hides the others, which starts the round at the pan without playing
    // what comes before it.
    for (const auto& any : FindAll<Common::Station>(true))
        any->object.Show(any->object.Name() == "PourBatter");
    child.WaitsToTake("OilJug");
    // The wait sits in the loop's step, so it follows the fourth tap too and the last movement can
    // finish before the check.
    for (int tap = 0; tap < 4; ++tap, child.Waits(6))
        child.Taps("Pan");
    EXPECT_TRUE(child.Sees("BakePancake"));
}

TEST(Pancake, AChildMayLeaveWhileTheFirstBubbleWaits)
{
    PancakePlayer child;
    child.CollectsIngredients();
    child.ChoosesBowl();
    child.FillsBowl();
    child.WhisksBatter();
    child.OilsPan();
    child.PoursBatter();
    child.WaitsFor("the hint at the bubble", [] { return TimeScale() == 0; });
    child.PressesBack();
    child.PressesBack();
    child.WaitsFor("the chooser", [&] { return ActiveScene() == "2_Submenu" && !IsLoading(); });
    // The scene was left while time stood still. If that lasted beyond it, the next scene would
    // stand still as well, so collecting again below is part of the proof.
    EXPECT_EQ(TimeScale(), 1);
    child.Opens("PancakeMaking");
    child.CollectsIngredients();
}
