/*
 * Plays the cupcake game from the customer's wish to the last bite and checks what the screen
 * shows on the way. The player's steps build on each other: ComesToTheKitchen, Bakes, Decorates
 * and FeedsCustomer each begin on the screen where the one before ends, so a test calls them in
 * this order and may stop early. One test plays a whole round for each entry of everyScreen. The
 * others disturb single steps with early, late or repeated touches, with going back, or with taps
 * in place of drags.
 */
#include "games/baking/cake-dragger-and-eater.h"
#include "games/baking/eatting-tobble.h"
#include "games/baking/player.h"
#include "round.h"
#include "toolkit/customers/feast.h"
#include "toolkit/hints/hint.h"
#include "toolkit/hints/shown-way.h"

using namespace Yumvale::CupCake;

class CupcakePlayer : public BakingPlayer
{
public:
    explicit CupcakePlayer(Options options = {}, const std::string& scene = "CupCake")
        : BakingPlayer(scene, std::move(options))
    {
    }

    // Waiting for Bake first lets a test call this right after the player is made.
    void ComesToTheKitchen()
    {
        WaitsFor("the customer's wish", [&] { return Sees("Bake"); });
        Taps("Bake");
    }
    void Decorates()
    {
        Chooses("Covers", 2, "mouldCover");
        GoesOn();
        Chooses("Creams", 2, "mouldCover");
        GoesOn();
        Chooses("Toppings/Pages", 1, "cream");
        TurnsPage("Toppings");
        Chooses("Toppings/Pages", 4, "cream"); // from the second page
        GoesOn();
        Waits(1);
        // The fill is compared exactly, so it has to arrive at 1 within the second before, with
        // cover, cream and toppings laid but no sticker yet.
        EXPECT_EQ(Finds<Picture>("Fill")->fill, 1);
        Chooses("Stickers/Pages", 1, "mouldCover"); // with the first one it is finished
        Waits(1.5f);
        EXPECT_EQ(Count("mouldCover/Decoration"), 1);
    }
    // Offers the cake until it is no longer visible, so the number of bites is not fixed here. The
    // customer is looked up once and stays the same for the whole cake.
    void FeedsCustomer(bool tapsFace = false)
    {
        Ref<CakeDraggerAndEater> cupcake = Finds<CakeDraggerAndEater>("CakeMain");
        WaitsFor("the customer", [&] { return cupcake->Get<Collider>()->IsOn(); });
        Ref<EattingTobble> customer = FindAny<EattingTobble>();
        while (cupcake->object.IsVisible())
        {
            // The mouth has to be empty and the cake at rest, or the next offer would fall into
            // the bite before it.
            WaitsFor("an empty mouth", [&] { return !customer->IsEating() && !cupcake->object.IsMoving(); });
            tapsFace ? Taps(customer->object.Name()) : Drags("CakeMain", customer->object.Name());
            // Gives the bite time to begin; otherwise the loop could look at the state from before
            // it.
            Waits(0.5f);
        }
    }
};

TEST_P(Round, EndsWithTheNextCustomer)
{
    CupcakePlayer child(screen);
    child.ComesToTheKitchen();
    child.Bakes();
    child.Decorates();
    child.FeedsCustomer();
    child.WaitsFor("the feast", [&] { return bool(FindAny<Common::FeastShow>()); });
    Ref<EattingTobble> first = FindAny<EattingTobble>();
    // The reference turns empty when its customer goes, so this holds only when the old one is
    // gone and a new one is there, not while the first still stands about.
    child.WaitsFor(
        "the next customer", [&] { return !first && FindAny<EattingTobble>(); }, 20);
}

INSTANTIATE_TEST_SUITE_P(Cupcake, Round, everyScreen, ScreenName);

TEST(Cupcake, WhoGoesBackAfterEachStepStillBakes)
{
    CupcakePlayer child({.aspect = 4 / 3.f, .seed = 3});
    child.goesBack = true;
    child.ComesToTheKitchen();
    child.Bakes(3);
    child.Decorates();
    child.FeedsCustomer();
    Ref<EattingTobble> first = FindAny<EattingTobble>();
    child.WaitsFor("once more", [&] { return child.Sees("Replay"); });
    child.Taps("Replay"); // while the feast is on
    // The limit is 3 here, against 20 in the round where the feast runs to its end: Replay has to
    // cut it short.
    child.WaitsFor(
        "the next customer", [&] { return !first && FindAny<EattingTobble>(); }, 3);
}

TEST(Cupcake, TheHandTakesThePaperCupThatWasWishedFor)
{
    for (unsigned seed = 1; seed <= 4; ++seed)
    {
        SCOPED_TRACE(seed);
        CupcakePlayer child({.seed = seed});
        child.WaitsFor("the customer's wish", [&] { return child.Sees("Bake"); });
        child.Taps(FindAny<EattingTobble>()->object.Name() + "/Wish"); // leads to the kitchen like the button
        for (const char* panel : {"Bowls", "Flours", "Eggs", "Sugars", "Milks", "Butters", "Flavours", "Mixers"})
        {
            child.Chooses(panel);
            child.GoesOn();
        }
        child.WaitsForPanel("Cups");
        // The last character of the sprite's name is the number of the cup: a name that ends in 3
        // gives '3' - '0' = 3, so the third thing of Cups. This works for numbers of one digit.
        std::string cover = child.Finds<Picture>("Wish/Reminder/Wished/WishedCover")->sprite.Name();
        Ref<Object> cup = child.Finds<Object>(child.Thing("Cups", cover.back() - '0'));
        EXPECT_TRUE(Common::ShownWay::GripOn(*cup)) << cover;
    }
}

TEST(Cupcake, ATapChangesWhatWasChosenBefore)
{
    CupcakePlayer child;
    child.ComesToTheKitchen();
    child.Chooses("Bowls", 1);
    child.GoesOn();
    child.WaitsForPanel("Flours");
    child.Waits(0.5f); // the buttons rest after each press
    child.Taps("Previous");
    child.WaitsForPanel("Bowls");
    child.Taps(child.Thing("Bowls", 3));
    // The new bowl needs a moment to take the old one's place before the pictures are compared.
    child.Waits(1);
    EXPECT_EQ(child.Finds<Picture>("Mixing/Back")->sprite, Sprite::Named("bakery/bowl-3"));
}

// The panel is still sliding away, and the flour at work, when another one is dropped.
TEST(Cupcake, ASecondChoiceInAHurryTakesTheFirstOnesPlace)
{
    CupcakePlayer child;
    child.ComesToTheKitchen();
    child.Chooses("Bowls");
    child.GoesOn();
    child.WaitsForPanel("Flours");
    Ref<Object> panel = FindObject("Flours"), second = FindObject(child.Thing("Flours", 2));
    // Taken before the first choice, while the panel stands still, to compare with at the end.
    Vec3 rest = panel->Position();
    child.Chooses("Flours", 1);
    // The start is read at this moment, so the finger meets the second flour wherever the sliding
    // panel has carried it.
    child.Swipes(second->Position(), {0, -1}, 0.1f);
    child.WaitsFor("the flour", [&] { return child.Sees("Tipped"); });
    EXPECT_EQ(child.Finds<Picture>("Tipped")->sprite, Sprite::Named("bakery/flour-2-pour"));
    child.WaitsFor("the button that leads on", [&] { return child.Sees("Next"); });
    child.Waits(6); // a second routine would end by now
    EXPECT_LT(glm::distance(panel->Position(), rest), 0.01f);
    EXPECT_FALSE(child.Sees("FlourMain"));
}

namespace
{
// Returns the place of the second flour, not the thing itself, so that callers can go on tapping
// the same spot while the panel slides away and comes back.
Vec2 ComesToFlour(CupcakePlayer& child)
{
    child.ComesToTheKitchen();
    child.Chooses("Bowls");
    child.GoesOn();
    child.WaitsForPanel("Flours");
    return FindObject(child.Thing("Flours", 2))->Position();
}
} // namespace

// Each new one takes the list away again.
TEST(Cupcake, WhoPoursOnAndOnStillGetsOn)
{
    CupcakePlayer child;
    Vec2 flour = ComesToFlour(child);
    float seen = 0; // Next, without a pause
    for (int tap = 0; tap < 60 && seen < 1; ++tap)
    {
        child.TapsAt(flour);
        child.Waits(0.1f);
        // Next has to be seen in four rounds running: three give 0.9 and the fourth 1.2, which
        // ends the loop. One round without it starts again from 0.
        seen = child.Sees("Next") ? seen + 0.3f : 0;
    }
    // Stops the test here, since the rest of it needs a Next that can be tapped.
    ASSERT_GE(seen, 1) << "it is gone before a small child can tap it";
    child.WaitsFor("one more flour at work", [&] { return child.Sees("FlourMain"); });
    child.Taps("Next");
    child.WaitsForPanel("Eggs");
    child.Waits(6); // until that flour would have come back
    EXPECT_TRUE(child.Rests("Eggs") && !child.Sees("Flours") && !child.Sees("FlourMain"));
}

TEST(Cupcake, WhoTurnsBackWhileTheFlourLeavesGetsMoreOfIt)
{
    CupcakePlayer child;
    Vec2 flour = ComesToFlour(child);
    // Taps on until Next and a flour at work are seen together, which is the moment that this test
    // is about.
    while (!child.Sees("Next") || !child.Sees("FlourMain"))
    {
        child.TapsAt(flour);
        child.Waits(0.1f);
    }
    child.Taps("Next");
    // It is enough to see the eggs; waiting until they rest would give the flour time to leave.
    child.WaitsFor("the eggs", [&] { return child.Sees("Eggs"); });
    child.Taps("Previous");
    child.TapsAt(flour);
    child.Waits(2.5f);
    EXPECT_TRUE(child.Sees("FlourMain"));
}

TEST(Cupcake, AQuickFingerGetsWhatItHasSeenThoughTheSecondPageIsPassing)
{
    CupcakePlayer child;
    child.ComesToTheKitchen();
    child.Bakes(1, true);
    for (const char* panel : {"Covers", "Creams"})
    {
        child.Chooses(panel, 1, "mouldCover");
        child.GoesOn();
    }
    child.WaitsForPanel("Toppings");
    child.Waits(1.5f);
    // Taken once while the first page rests. Later taps go to this spot, whatever is passing
    // there.
    Vec2 seen = child.Finds<Object>("Toppings/Pages/Entries/Entry1")->Position();
    // Three moments after going on, so that the tap meets the passing pages at different places.
    for (float moment : {0.6f, 0.8f, 1.05f})
    {
        SCOPED_TRACE(moment);
        child.Taps("Previous");
        child.Waits(1);
        child.GoesOn();
        child.Waits(moment);
        child.TapsAt(seen);
        child.Waits(1);
        // Whatever lies under the finger at that moment, the topping laid must be the first one,
        // which was seen there before.
        for (const Ref<Object>& topping : child.All("cream/Decoration"))
            EXPECT_EQ(topping->GetInChildren<Picture>()->sprite.Name(), "cupcake-topping-1");
        EXPECT_TRUE(child.Rests("Toppings/Pages/Entries/Entry1"));
    }
    // One topping for each of the three moments: no tap is lost and none counts twice.
    EXPECT_EQ(child.Count("cream/Decoration"), 3);
}

TEST(Cupcake, AToppingCanBeLaidAnewWhileStickersAreOffered)
{
    CupcakePlayer child;
    child.ComesToTheKitchen();
    child.Bakes();
    child.Chooses("Covers", 1, "mouldCover");
    child.GoesOn();
    child.Chooses("Creams", 1, "mouldCover");
    child.GoesOn();
    child.Chooses("Toppings/Pages", 1, "cream");
    child.GoesOn();
    child.WaitsForPanel("Stickers");
    // A short move leaves the topping on the cake, while the drop at {-5, 3} further down takes it
    // off. No sticker is laid yet, so the name can only mean the topping.
    child.DragsTo("Decoration", {0.5f, 0.2f});
    child.Waits(0.5f);
    EXPECT_TRUE(child.Sees("Decoration") && child.Sees("Stickers"));
    child.DragsTo("Decoration", {-5, 3});
    child.Waits(1.5f);
    EXPECT_FALSE(child.Sees("Decoration"));
    for (int sticker : {1, 3}) // the second is on its way when the first ends the decorating
        child.Taps(child.Thing("Stickers/Pages", sticker));
    child.Swipes(FindObject(child.Thing("Stickers/Pages", 5))->Position(), {0, -2.5f}, 2); // and a slow finger's third
    // The stickers 1, 3 and 5 all have to arrive, though the first one already ends the
    // decorating.
    EXPECT_EQ(child.Count("mouldCover/Decoration"), 3);
    child.FeedsCustomer(true);
}

TEST(Cupcake, ATapWhereTheHandLeadsBringsWhatItTakes)
{
    CupcakePlayer child;
    child.ComesToTheKitchen();
    for (const char* panel : {"Bowls", "Flours"})
    {
        child.WaitsForPanel(panel);
        child.WaitsFor("the hand", [] { return Common::Hint::IsSeen(); });
        child.Waits(0.3f);
        // Both panels get the same fixed spot, and no entry is named. The tap can only count as a
        // choice because the hand leads there, so the hand has to be seen first.
        child.TapsAt({0, -1.5f});
        child.GoesOn();
    }
}
