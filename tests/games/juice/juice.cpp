/*
 * Tries the juice game with quick, careless and impatient hands, from the choice of the jar to the
 * last sip. A JuicePlayer brings each test to the page it is about; from there the tests count
 * drops, ice cubes and stickers, look for the buttons that turn the pages, or ask the customer's
 * animation for its mood. Two tests tilt the world with Input::HoldArrow and set it back to zero
 * before they end.
 */
#include "games/juice/player.h"
#include "stage/animation.h"
#include "stage/touch/input.h"
#include "toolkit/customers/guest.h"
#include "toolkit/hints/hint.h"

#include <gtest/gtest.h>

TEST(Juice, PagesAreNeitherSkippedNorLostByQuickFingers)
{
    JuicePlayer child;
    child.Chooses("JarList", 1);
    // Both places are noted while the page is still, since the taps below go to fixed points and
    // not to whatever is moving there.
    Vec2 entry = child.Finds<Object>(child.Entry("JarList", 2))->Position(),
         next = child.Finds<Object>("Next")->Position();
    Ref<JuiceMakerJar> jar = FindAny<JuiceMakerManager>()->CurrentJar();
    child.Taps("Next");
    for (int i = 0; i < 3; ++i) // on what slides out and in
    {
        child.TapsAt(entry);
        child.TapsAt(next);
    }
    // Six taps during the change of pages may neither choose another jar nor turn a second page.
    EXPECT_EQ(FindAny<JuiceMakerManager>()->CurrentJar(), jar);
    child.WaitsFor("the ice", [&] { return child.Sees("IceList"); });
    EXPECT_FALSE(child.Sees("Previous")) << "the jar stays";
    EXPECT_FALSE(child.Sees("Next"));
}

TEST(Juice, ThePipesLeaveAlsoWhenTheyHaveHardlyCome)
{
    JuicePlayer child;
    child.Chooses("JarList", 1);
    child.GoesOn();
    child.WaitsForList("IceList");
    // A bare tap, because Chooses would wait 1.1 seconds more and give the pipes time to arrive.
    child.Taps(child.Entry("IceList", 1));
    child.WaitsFor("the button that leads on", [&] { return child.Sees("Next"); });
    child.Taps("Next");
    child.Waits(2);
    EXPECT_FALSE(child.Sees("Pipe1"));
}

TEST(Juice, OnlyIceLeadsOnFromThePipes)
{
    JuicePlayer child;
    child.ComesToThePipes();
    // Two seconds of juice fill the jar well, and still the way on stays closed until there is
    // ice.
    child.Holds("Pipe2", 2);
    EXPECT_GT(child.Drops(), 100);
    EXPECT_FALSE(child.Sees("Next"));
    child.Chooses("IceList", 1);
    EXPECT_TRUE(child.Sees("Next"));
}

TEST(Juice, TapsFillTheJarToo)
{
    JuicePlayer child;
    child.ComesToThePipes();
    EXPECT_FALSE(child.Sees("TiltHint"));
    for (int tap = 0; tap < 4; ++tap)
    {
        child.Taps("Pipe2");
        child.Waits(0.4f);
    }
    // That is an average of 15 drops for each tap.
    EXPECT_GE(child.Drops(), 60);
    EXPECT_TRUE(child.Sees("TiltHint")) << "now there is something that rolls";
}

TEST(Juice, EntriesRestForASecond)
{
    JuicePlayer child;
    child.ComesToThePipes();
    child.WaitsForList("IceList");
    // Entries 1, 2, 1, 2 in quick succession. Only the first gives a cube, so the whole list rests
    // and not just the entry that was tapped.
    for (int i = 0; i < 4; ++i)
        child.Taps(child.Entry("IceList", i % 2 + 1));
    EXPECT_EQ(child.IceCubes(), 1);
    child.Waits(1);
    child.Taps(child.Entry("IceList", 2));
    EXPECT_EQ(child.IceCubes(), 2);
}

// Back at the caps there is none any more, nor a straw; back at the pipes the jar is open.
TEST(Juice, GoingBackOpensTheJar)
{
    JuicePlayer child;
    child.ComesToThePipes();
    child.Holds("Pipe2", 1);
    child.Chooses("IceList", 1);
    child.GoesOn();
    child.Chooses("CapList", 1);
    child.GoesOn();
    child.Chooses("StrawList", 1);
    // One step back from the straws takes off the cap and the straw together.
    child.GoesBackTo("CapList");
    EXPECT_FALSE(child.Jar().IsCapped() || child.Jar().HasStraw());
    EXPECT_FALSE(child.Sees("Next"));
    child.Chooses("CapList", 2);
    // The second cap has to go as well, or no juice could be added at the pipes.
    child.GoesBackTo("IceList");
    child.Holds("Pipe2", 1);
    EXPECT_FALSE(child.Jar().IsCapped());
    // Ice is chosen again because Decorates begins by waiting for Next, which comes only after a
    // new choice.
    child.Chooses("IceList", 1);
    child.Decorates();
    // Going back from the stickers to the straws leaves the old straw in until another is chosen.
    child.GoesBackTo("StrawList");
    EXPECT_TRUE(child.Jar().IsCapped() && child.Jar().HasStraw());
    EXPECT_FALSE(child.Sees("Next") || child.Sees("Previous")) << "they come when something has been chosen again";
    child.Chooses("StrawList", 3);
    child.GoesOn();
    // The sticker has outlasted the way back and the new straw.
    EXPECT_EQ(child.Jar().sticker->ChildCount(), 1);
}

TEST(Juice, AStickerFromTheCapLiesOnTheGlassWhenThatGoes)
{
    JuicePlayer child;
    child.ComesToThePipes(2);
    child.Chooses("IceList", 1);
    child.Decorates();
    Ref<Object> sticker = child.Finds<Object>("Stickers/Sticker");
    // The spot where a chosen sticker first lands on the glass. It is also where one from the cap
    // has to end up once the cap is gone, so later checks compare with it exactly.
    Vec2 belowFace = sticker->Position(), cap = child.Finds<Collider>("Cap")->Bounds().Centre();
    child.DragsTo("Stickers/Sticker", cap);
    child.GoesBackTo("StrawList");
    child.Chooses("StrawList", 1);
    child.GoesBackTo("CapList");
    EXPECT_EQ(Vec2(sticker->Position()), belowFace);

    const Vec2 held(-0.35f, 0); // near its edge
    // The finger takes the sticker 0.35 to the left of its middle, so it can still touch the jar
    // while its middle lies beside it. The checks ask about the middle.
    child.Swipes(belowFace + held, {1.65f, -2}, 0.5f);
    Vec2 besideGlass = sticker->Position();
    EXPECT_FALSE(child.Finds<Collider>("Glass")->Contains(besideGlass));
    child.Chooses("CapList", 2);
    EXPECT_EQ(Vec2(sticker->Position()), besideGlass) << "it was never on the cap";

    child.Swipes(besideGlass + held, {1.6f, 0.3f}, 0.5f);
    Vec2 besideCap = sticker->Position();
    EXPECT_FALSE(child.Finds<Collider>("Cap")->Contains(besideCap));
    // A mere tap must not move a sticker that already sticks.
    child.TapsAt(besideCap);
    child.Waits(1);
    EXPECT_EQ(Vec2(sticker->Position()), besideCap);
    child.Taps("Previous");
    // Although its middle lies beside the cap, the sticker belongs to it. It therefore has to move
    // to the glass when the cap goes, even with a finger resting on it.
    child.Holds("Stickers/Sticker", 3); // while the cap goes
    EXPECT_EQ(Vec2(sticker->Position()), belowFace);
}

TEST(Juice, AJarFullOfIceIsDrunkAsWell)
{
    JuicePlayer child;
    child.ComesToThePipes(3);
    child.Holds("Pipe2", 2);
    // The list moves by itself, so each of the twelve cubes comes from whichever entry is in view.
    for (int cube = 0; cube < 12; ++cube)
        child.ChoosesAny("IceList");
    child.Decorates();
    for (const Ref<Object>& ice : child.Jar().solid->Children())
        EXPECT_LT(ice->LocalPosition().y, 2.4f) << "it sticks out above the cap";
    child.Drags("Sticker", "Ice"); // in front of which is the glass
    EXPECT_EQ(child.Jar().sticker->ChildCount(), 1);
    child.GoesOn();

    child.WaitsFor("the finished drink", [&] { return child.CanServe(); });
    child.DragsTo("Glass", {4, 3}); // a miss
    child.Waits(1);
    // Counted after the miss, so that the comparison covers only the way to the customer. Drops
    // and cubes are added up because either could be lost.
    int drops = child.Drops(), ice = child.IceCubes();
    EXPECT_GT(ice, 2);
    child.Serves();
    EXPECT_EQ(child.Drops() + child.IceCubes(), drops + ice) << "nothing is spilt on the way";
    child.WaitsFor("an empty jar", [&] { return child.Drops() + child.IceCubes() == 0; });
}

TEST(Juice, StickersStayWhereTheyArePutAndFallBesideTheJar)
{
    JuicePlayer child;
    child.ComesToThePipes();
    child.Chooses("IceList", 1);
    child.Decorates();
    child.Drags("Sticker", "Cap");
    child.Drags(child.Entry("StickerList", 2), "Glass");
    EXPECT_EQ(child.Jar().sticker->ChildCount(), 2);
    // Let go in the air, the sticker can still be caught two seconds later. The same drag further
    // down is followed by 3.5 seconds without a catch, and then it is gone.
    child.DragsTo("Sticker", {-3, 3});
    child.Waits(2);
    child.Drags("Sticker", "Glass"); // there is time to catch it
    child.Waits(2);
    EXPECT_EQ(child.Jar().sticker->ChildCount(), 2);
    child.DragsTo("Sticker", {-3, 3});
    child.Waits(3.5f);
    EXPECT_EQ(child.Jar().sticker->ChildCount(), 1);
    // The new sticker is let go beside the jar too, but a tap on it sends it there.
    child.DragsTo(child.Entry("StickerList", 2), {3, 3});
    child.TapsAt({3, 3}); // this one means the jar, too
    child.WaitsFor("it to stick", [&] { return child.Jar().sticker->ChildCount() == 2; });
}

TEST(Juice, AFullJarThatIsTappedSpillsNothing)
{
    JuicePlayer child;
    child.ComesToThePipes();
    child.Holds("Pipe2", 3);
    // The last drops have to land before they are counted, or the number would change without a
    // tap.
    child.Waits(1);
    int drops = child.Drops();
    for (int tap = 0; tap < 10; ++tap)
    {
        child.Taps("Glass");
        child.Waits(0.5f);
    }
    EXPECT_EQ(child.Drops(), drops);
}

TEST(Juice, AFinishedJarIsTakenWhole)
{
    JuicePlayer child;
    child.ComesToThePipes();
    child.Chooses("IceList", 1);
    child.Decorates();
    Vec2 sticker = child.Finds<Object>("Sticker")->Position();
    child.GoesOn();
    // Once the stickers' page is left, a swipe that begins on the sticker must not pull it off.
    child.Swipes(sticker, {-3, 3}, 0.3f);
    EXPECT_EQ(Vec2(child.Finds<Object>("Sticker")->Position()), sticker);
    child.WaitsFor("the finished drink", [&] { return child.CanServe(); });
    // Serves takes the jar by the glass; here the cap is the handle, and the whole jar has to come
    // along.
    child.Drags("Cap", FindAny<JuiceMakerCharacter>()->object.Name());
    child.WaitsFor("a sip", [] { return FindAny<JuiceMakerCharacter>()->HasDrunk(); });
}

// They come back to the pipes.
TEST(Juice, AJarOverflowsAndTheCustomerSlips)
{
    JuicePlayer child;
    child.ComesToThePipes();
    Ref<JuiceMakerCharacter> customer = FindAny<JuiceMakerCharacter>();
    // Much longer than the jar needs to fill, so that juice runs over and reaches the floor.
    child.Holds("Pipe2", 7);
    child.WaitsFor("somebody who slips", [&] { return customer->guest->who->Get<Animation>()->IsPlaying("Falling"); });
    child.Waits(5);
    EXPECT_LT(child.Drops(), 400) << "what has run over comes back to the pipes";
    child.Chooses("IceList", 1);
    child.Decorates();
    child.GoesOn();
    child.Serves();
    // Waiting for exactly zero shows that the overflow has left no drop that the straw cannot
    // reach.
    child.WaitsFor(
        "an empty jar", [&] { return child.Drops() == 0; }, 20);
}

TEST(Juice, SpiltDropsMakeTheCustomerSlip)
{
    JuicePlayer child;
    child.ComesToThePipes();
    auto customer = FindAny<JuiceMakerCharacter>()->guest->who->Get<Animation>();
    child.Holds("Pipe2", 5);
    child.Waits(0.5f); // the last drops fall
    int full = child.Drops();
    Input::HoldArrow({-1, 0});
    child.Waits(2);
    EXPECT_TRUE(customer->IsPlaying("Falling"));
    Input::HoldArrow({0, 0});
    // Time to stand up again. The customer must be calm before the next check, or its fear could
    // not be told from the fall.
    child.Waits(4);
    EXPECT_LT(child.Drops(), full);
    EXPECT_TRUE(customer->IsPlaying("Idle"));
    Input::HoldArrow({0, 1}); // upside down
    child.Waits(0.2f);
    EXPECT_TRUE(customer->IsPlaying("Fear"));
    Input::HoldArrow({0, 0});
}

TEST(Juice, TheCustomerIsGladToBeTouchedAndAfraidAlsoWhileItDrinks)
{
    JuicePlayer child;
    child.ComesToThePipes();
    auto customer = FindAny<JuiceMakerCharacter>()->guest->who->Get<Animation>();
    child.Taps(FindAny<JuiceMakerCharacter>()->object.Name());
    // Only the beginning of the name is compared, as there may be more than one happy state.
    EXPECT_TRUE(customer->State().starts_with("Happy")) << customer->State();
    child.Holds("Pipe2", 3);
    child.Chooses("IceList", 1);
    child.Decorates();
    child.GoesOn();
    child.WaitsFor("the hand", [&] { return child.CanServe() && Common::Hint::IsSeen(); });
    child.Waits(0.5f);
    // A tap on the mouth is enough, without carrying the glass there.
    child.TapsAt(FindAny<JuiceMakerCharacter>()->guest->mouth->Position()); // where it leads: that serves the drink
    child.WaitsFor("a sip", [&] { return customer->IsPlaying("Sucking"); });
    Input::HoldArrow({0, 1}); // upside down
    child.Waits(0.1f);
    EXPECT_TRUE(customer->IsPlaying("Fear"));
    Input::HoldArrow({0, 0});
    // The fright only interrupts the drinking: upright again, the customer has to finish the jar.
    child.WaitsFor("an empty jar", [&] { return child.Drops() == 0; });
}
