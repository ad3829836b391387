/*
 * Drags food to guests, taps pages and carries a mug in one scene, and checks what the meals,
 * guests, steps and pages make of it. A guest takes a bite when its mouth is empty and it isn't
 * walking or full; otherwise the food goes back and keeps its bites. Pages remember which of them
 * were used, and that decides whether Next and Previous show. Food slides, guests chew and pages
 * move in their own time, so each touch is followed by a wait before the outcome is read.
 */
#include "child.h"
#include "stage/animation.h"
#include "stage/pointer.h"
#include "stage/touch/input.h"
#include "toolkit/customers/bites.h"
#include "toolkit/customers/meal.h"
#include "toolkit/hints/hint.h"
#include "toolkit/lists/pages.h"
#include "toolkit/rounds/steps.h"

#include <gtest/gtest.h>

namespace
{
class Cook : public Common::Steps
{
public:
    // Each co_await ends when its step is done, so told shows how far the routine has come. The
    // things are taken as Ref by value because the routine goes on after the caller's expression
    // has ended.
    Routine Pour(Ref<Object> mug, Ref<Object> guest)
    {
        co_await Enter(mug);
        told += "came ";
        co_await Tap(mug);
        told += "tapped ";
        co_await Carry(mug, guest);
        told += "carried ";
        co_await Leave(mug);
        told += "left ";
    }
    std::string told;

    LOCAL_SCENE(Cook)
};

// The values are the numbers that Offer takes. The last one has no page behind it and is there to
// make Offer throw.
enum Page
{
    Page1,
    Page2,
    Page3,
    Fruits,
    Vegetables // there are none
};

struct Meals : testing::Test
{
    Child child{"Meals"};
    Ref<Common::Pages> pages = child.Finds<Common::Pages>("Pages");
};
} // namespace

TEST_F(Meals, AreEatenBiteByBiteByWhoeverHasAnEmptyMouth)
{
    auto guest = child.Finds<Common::Guest>("Guest");
    auto biscuit = child.Finds<Common::Meal>("Biscuit");
    Vec3 home = biscuit->object.Position();
    child.DragsTo("Biscuit", {4, 2});
    child.Waits(1);
    EXPECT_EQ(biscuit->object.Position(), home) << "missed";
    guest->who->Play("Walk");
    child.Drags("Biscuit", "Guest");
    child.Waits(1);
    EXPECT_EQ(biscuit->object.Position(), home) << "nobody eats while walking";
    guest->who->Play("Idle");
    for (int bite = 0; bite < 3; ++bite)
    {
        EXPECT_TRUE(child.Sees("Biscuit"));
        child.Drags("Biscuit", "Guest");
        // The guest chews after each bite and would not take the next one yet, so the loop waits
        // before it drags again.
        child.WaitsFor("an empty mouth", [&] { return !guest->IsBusy(); });
    }
    EXPECT_FALSE(child.Sees("Biscuit")) << "in three bites";
}

TEST_F(Meals, AreServedByATouchOfTheGuestOnceTheHandHasShownIt)
{
    auto guest = child.Finds<Common::Guest>("Guest");
    auto bites = child.Finds<Common::Bites>("Biscuit");
    child.TapsAt(guest->mouth->Position());
    child.Waits(2);
    // A whole biscuit goes in three bites but has 2 left: the one about to be taken isn't counted.
    // So the two served bites below lead to 1 and 0, with the biscuit still there.
    EXPECT_EQ(bites->Left(), 2) << "it only giggles";
    Common::Hint::Drag(bites->object, guest->mouth);
    // A touch of the mouth serves the food once the hand has been seen showing that drag. Without
    // this wait the taps below would change nothing.
    child.WaitsFor("the hand", [] { return Common::Hint::IsSeen(); });
    child.Waits(0.5f);
    for (int left : {1, 0})
    {
        child.TapsAt(guest->mouth->Position());
        child.Waits(3);
        EXPECT_EQ(bites->Left(), left);
    }
}

TEST_F(Meals, AreRefusedByWhoHadItsPart)
{
    auto guest = child.Finds<Common::Guest>("Sharer");
    child.Drags("Biscuit", "Sharer");
    child.WaitsFor("an empty mouth", [&] { return !guest->IsBusy(); });
    EXPECT_TRUE(guest->IsFull());
    child.Drags("Biscuit", "Sharer");
    child.Waits(0.2f);
    EXPECT_EQ(guest->who->Get<Animation>()->State(), "Refuse");
    child.Waits(3);
    // The refused drag took no bite: 2 at first, less the one that filled this guest.
    EXPECT_EQ(child.Finds<Common::Bites>("Biscuit")->Left(), 1) << "the first bite alone was taken";
}

TEST_F(Meals, StepsFollowEachOtherAndMindNothingBeforeItsTurn)
{
    auto cook = child.Finds<Cook>("Cook");
    Ref<Object> mug = cook->object.Child("Mug");
    // Nothing waits for the routine here; it runs on by itself while the test goes on touching.
    cook->Pour(mug, *FindObject("Guest"));
    child.Waits(1);
    // This drag touches the mug, which is enough for the tap that is due. Carrying isn't awaited
    // at that moment, so the mug stays at x = -4, and it takes a second drag to bring it to the
    // guest.
    child.Drags("Mug", "Guest");
    EXPECT_EQ(cook->told, "came tapped ");
    EXPECT_NEAR(mug->Position().x, -4, 1e-3) << "it wasn't to be carried yet";
    child.Drags("Mug", "Guest");
    child.Waits(1);
    EXPECT_EQ(cook->told, "came tapped carried left ");
    EXPECT_FALSE(mug->IsShown());
}

TEST_F(Meals, AWishStandsBesideItsListWhenTheGuestDoesNotShowIt)
{
    auto guest = child.Finds<Common::Guest>("Guest");
    Sprite apple = Sprite::Named("pantry/apple");
    // Both are wished for, but the page of fruits has just the apple, so the bubble must pass over
    // the first wish. It also stays away while the guest shows the wish itself.
    pages->wishes = {Sprite::Named("pantry/cherry"), apple};
    guest->Wish(apple);
    pages->Offer(Fruits);
    child.Waits(1);
    EXPECT_FALSE(child.Sees("WishBubble"));
    guest->ForgetWish();
    child.Waits(1);
    EXPECT_TRUE(child.Sees("WishBubble"));
    EXPECT_EQ(child.Finds<Picture>("WishedThing")->sprite, apple) << "nobody offers cherries";
    // The wishes still stand, but this page offers none of them, so the bubble has to go.
    pages->Offer(Page1);
    child.Waits(1);
    EXPECT_FALSE(child.Sees("WishBubble"));
}

TEST_F(Meals, PagesWaitForTheirUseAndLeadBackAsFarAsTheirStation)
{
    // Opens a page and taps its list a tenth of a second later, while it still slides in. If that
    // tap counted as use, Next would show after the wait.
    auto offer = [&](Page page)
    {
        pages->Offer(page);
        child.Waits(0.1f);
        child.TapsAt(pages->List()->Position());
        child.Waits(1);
        EXPECT_FALSE(child.Sees("Next")) << "nothing on it counts while it slides";
    };
    offer(Page1);
    EXPECT_FALSE(child.Sees("Previous"));
    Input::Down(1, {10, 10});
    child.Waits(0.1f);
    Input::Move(1, {10, 300}); // it carries something
    // The page is used while another finger, moved 290 pixels, is still down. Next holds back
    // until that finger lifts.
    pages->Used();
    child.Waits(0.5f);
    EXPECT_FALSE(child.Sees("Next")) << "the hands are still busy";
    Input::Up(1);
    child.Waits(0.1f);
    child.Taps("Next");
    offer(Page2);
    child.Taps("Previous");
    child.Waits(1);
    EXPECT_TRUE(pages->Shows(Page1));
    EXPECT_TRUE(child.Sees("Next")) << "it was used before";
    pages->Unused();
    child.Waits(0.1f);
    EXPECT_FALSE(child.Sees("Next")) << "all was taken back";
    pages->Used();
    child.Waits(0.1f);
    // Page2 was offered before, so Next leads there without another call of Offer. It wasn't used,
    // so it shows no Next of its own.
    child.Taps("Next");
    child.Waits(1);
    EXPECT_TRUE(pages->Shows(Page2));
    EXPECT_FALSE(child.Sees("Next"));

    // Leaving ends the history as well: Page3, offered afterwards, has no way back to the pages
    // before it. Between the two there is no list, and asking for one or for a wish must be
    // harmless.
    pages->Leave();
    child.Waits(1);
    EXPECT_FALSE(child.Sees("Page2"));
    EXPECT_FALSE(pages->List() || pages->Wished({})) << "a hint may still ask";
    EXPECT_THROW(pages->Offer(Vegetables), std::invalid_argument);
    offer(Page3);
    EXPECT_FALSE(child.Sees("Previous"));
}
