/*
 * Plays one long burrito round the way a small child might: tapping too early, dropping things in
 * the wrong place, going back a page and holding a finger still. BurritoPlayer supplies the
 * ordinary steps, while raw Input calls make the touches that have to last or jump. It is a single
 * test, so each stage starts from what the stage before left behind, such as the food in the pan
 * or the plate in front of the oven. The checks ask that a clumsy touch neither blocks the way on
 * nor lets the child skip a stage.
 */
#include "games/burrito/burrito-draggable.h"
#include "games/burrito/oil-scene-burrito.h"
#include "games/burrito/player.h"
#include "stage/touch/input.h"

#include <gtest/gtest.h>

namespace
{
// The panel before stands again, and from there Next leads on at once.
void GoesBackAndOn(BurritoPlayer& child, const std::string& page, const std::string& before)
{
    child.WaitsForPage(page);
    child.Waits(0.2f);
    child.Taps("Previous");
    child.WaitsForPage(before);
    child.GoesOn();
    child.WaitsForPage(page);
}

bool Shows(const Object& thing, const std::string& picture)
{
    // Pictures that are switched off don't count, so a sprite that is merely prepared somewhere
    // below the thing isn't taken for a visible one.
    std::vector<Ref<Picture>> seen = thing.GetAllInChildren<Picture>();
    return std::any_of(seen.begin(), seen.end(),
                       [&](const Ref<Picture>& one) { return one->IsOn() && one->sprite.Name() == picture; });
}

// Counts whatever lies in Contents, not vegetables alone, which is why beans raise it later on.
int Vegetables(const BurritoPlayer& child) { return child.Finds<Object>("Contents")->ChildCount(); }
// Faster than a thing can follow: the finger is far from the list when the first one hangs on it.
void Flick(Child& child, const std::string& entry, Vec2 by)
{
    constexpr float pixels = 108; // a unit
    Vec2 from = MiddleOnScreen(*FindObject(entry));
    Input::Down(0, from);
    child.Waits(0.1f);
    // A single jump: with by = {-3, 0} the finger lands 324 pixels further left, with no positions
    // in between.
    Input::Move(0, from + pixels * by);
    child.Waits(0.1f);
    Input::Up(0);
}
} // namespace

TEST(ClumsyHands, ChangeTheirMindAndMiss)
{
    BurritoPlayer child({.aspect = 4 / 3.f});
    child.WaitsForPage("Tortillas");
    child.Waits(2); // for the hand, where it ends a tap helps, too
    child.Taps("Dish");
    child.WaitsFor("a tortilla", [&] { return child.Sees("Tortilla"); });
    // A tap has already laid one tortilla, so this one has to replace it, and the sprite tells
    // which of them is on the dish.
    child.Takes("Tortillas", 3, "Dish");
    EXPECT_EQ(child.Finds<TortilaDish>("Dish")->SelectSprite().Name(), "tortilla-spinach");
    child.GoesOn();
    child.Waits(0.05f);
    child.TapsAt(FindObject("Dish")->Position()); // it makes room for the stove
    child.WaitsForDelivery("Jug");
    child.Waits(2);
    EXPECT_FLOAT_EQ(FindObject("Dish")->Scale().x, FindObject("DishAside")->Scale().x);
    child.DragsTo("Jug", {-4, 2});
    child.Waits(1);
    child.Taps("FryingPan");

    child.WaitsForPage("Vegetables");
    child.DragsTo("Vegetables/View/Entries/Entry1", {-5.5f, -4.5f});
    // Five pieces are one too few: Next stays hidden, and the sixth appears during the long wait
    // without another touch.
    for (int vegetable = 1; vegetable <= 5; ++vegetable)
        child.Takes("Vegetables", 2, "Pan");
    child.Waits(0.5f);
    EXPECT_EQ(Vegetables(child), 5);
    EXPECT_FALSE(child.Sees("Next"));
    child.Waits(12);
    EXPECT_EQ(Vegetables(child), 6) << "she thinks that these are enough";
    child.GoesOn();
    GoesBackAndOn(child, "Sauces", "Vegetables");
    // Scrolls the list so that Entry8 can be grabbed. It is set to the other end again before
    // Entry2 and Entry1 are used.
    child.Finds<ScrollView>("Sauces/View")->SetPlace({0, 0});
    child.Waits(0.1f);
    child.DragsTo("Sauces/View/Entries/Entry8", {-5.5f, 3});
    child.WaitsFor("a way on without any sauce", [&] { return child.Sees("Next"); });
    child.Finds<ScrollView>("Sauces/View")->SetPlace({0, 1});
    child.Waits(1.1f); // until the bottle is gone
    Flick(child, "Sauces/View/Entries/Entry2", {-3, 0});
    child.Waits(0.3f);
    child.TapsAt(FindAny<BeanDrag>()->object.Position()); // caught as it falls, it goes into the pan
    child.Taps("Sauces/View/Entries/Entry1");
    child.Waits(0.5f);
    // The tap on Entry1 came while the first can was still at work, so it must not have made a
    // second one.
    EXPECT_EQ(FindAll<BeanDrag>().size(), 1) << "one can at a time";
    EXPECT_FALSE(child.Sees("Next")) << "the can is still full";
    child.WaitsFor("the empty can", [] { return FindAny<BeanDrag>()->IsFalling(); });
    // Counted once the can is falling, when it has given all its beans. The tap that follows must
    // leave this number as it is.
    int fried = Vegetables(child);
    child.TapsAt(FindAny<BeanDrag>()->object.Position());
    child.WaitsFor("the end of that can", [] { return !FindAny<BeanDrag>(); });
    EXPECT_EQ(Vegetables(child), fried) << "beans out of an empty can";
    child.Taps("Sauces/View/Entries/Entry1");
    child.WaitsFor("other beans", [&] { return Vegetables(child) > fried; });
    // The last two children are the newest food. More than one unit between them means that the
    // second can's beans found a place of their own.
    std::vector<Ref<Object>> food = child.Finds<Object>("Contents")->Children();
    EXPECT_GT(glm::distance(food.at(food.size() - 1)->Position(), food.at(food.size() - 2)->Position()), 1)
        << "they hide those of the first can";
    child.GoesOn();
    child.Stirs();
    child.SpreadsFilling();
    EXPECT_TRUE(Shows(*FindObject("Burrito"), "tomato-slice")) << "what was fried comes along";

    child.Takes("Toppings", 1, "Burrito");
    child.GoesOn();
    GoesBackAndOn(child, "MoreToppings", "Toppings");
    child.Takes("MoreToppings", 1, "Burrito");
    child.GoesOn();
    child.WaitsForPage("Sprinkles");
    child.Drags("KetchupStand", "Burrito");
    // Pours until Next shows, with 30 taps as the limit. The assertion after it ends the test
    // here, since the following stages can't be reached without Next.
    for (int tap = 0; tap < 30 && !child.Sees("Next"); ++tap)
    {
        child.TapsAt(FindAny<KetchapDragable>()->object.Position());
        child.Waits(0.3f);
    }
    ASSERT_TRUE(child.Sees("Next")) << "also for who pours on and on";
    child.Taps("Next");
    child.TapsAt(FindObject("ShakerStand")->Position()); // while the tray leaves
    child.WaitsForPage("Folds");
    child.Waits(2);
    EXPECT_FALSE(child.Sees("Next")) << "it isn't folded yet";
    for (int flap = 0; flap < 3; ++flap)
    {
        child.TapsAt(FindObject("Burrito")->Position()); // beside all lines
        child.Waits(0.6f);
    }
    child.GoesOn();

    child.WaitsForPage("Ovens");
    child.Taps("Oven"); // none is chosen
    child.Takes("Ovens", 1, "Oven");
    // Input works in screen coordinates, while object positions are in the world, so the raw
    // touches below have to be converted.
    auto screen = [](Vec3 place) { return Camera::Main()->ToScreen(place); };
    // The finger goes down before there is anything to hold. The later Move, without a new Down,
    // has to pick up the burrito that has arrived under it.
    Input::Down(0, screen({3.6f, -2.6f, 0})); // and rests there until the plate has come
    child.WaitsFor("the plate", [&] { return child.Rests("Plate"); });
    child.Waits(0.3f);
    Input::Move(0, screen({3, 3, 0}));
    child.Waits(0.1f);
    // The finger has moved up to y = 3, so a burrito above 1 is following it and no longer lies on
    // its plate.
    EXPECT_GT(FindObject("Burrito")->Position().y, 1);
    EXPECT_TRUE(child.Finds<Animation>("OvenLook")->IsPlaying("Open")) << "whoever takes it wants it in there";
    Input::Up(0);
    child.Waits(1);
    EXPECT_EQ(FindObject("Burrito")->Position(), FindObject("OnPlate")->Position()) << "back on its plate";
    child.Drags("Burrito", "Oven");
    child.BurstsFire();
    child.TakesOutOfOven();

    // Three wrappers go on one after the other. The heart must not answer the first but has to
    // answer the second, and the last sprite shows that a wrapper can still be changed after that.
    child.Takes("Wrappers", 1, "Burrito");
    EXPECT_FALSE(child.Sees("Heart")) << "nobody has wished for that";
    child.Takes("Wrappers", 2, "Burrito");
    EXPECT_TRUE(child.Sees("Heart"));
    child.Takes("Wrappers", 3, "Burrito");
    EXPECT_EQ(child.Finds<Picture>("Wrapper")->sprite.Name(), "wrapper-cactus");
    child.GoesOn();
    child.Takes("Stickers", 1, "Burrito");
    child.GoesOn();
    child.WaitsForPage("Stamps");
    for (const char* stamp : {"1", "2"})
        child.Taps(std::string("Stamps/View/Entries/Entry") + stamp);
    // This finger stays down while the two tapped stamps do their work, so that a held stamp and
    // queued ones meet.
    Input::Down(0, MiddleOnScreen(*FindObject("Stamps/View/Entries/Entry3"))); // and a finger that takes its time
    child.Waits(0.05f);
    Input::Move(0, screen(FindObject("Burrito")->Position() + Vec3(2, 0, 0)));
    for (const char* print : {"print-sun", "print-star"})
        child.WaitsFor(print, [&] { return Shows(*FindObject("Burrito"), print); });
    child.Waits(2);
    Input::Up(0);
    child.WaitsFor("the print of the slow one", [&] { return Shows(*FindObject("Burrito"), "print-paw"); });
    // Counts from the end, because stickers lie on the wrapper too. With five children, 2 and 3
    // are the tapped prints, which must lie apart, and 4 is the print of the held stamp.
    std::vector<Ref<Object>> stuck = child.Finds<Object>("Wrapper")->Children();
    EXPECT_GT(glm::distance(stuck.at(stuck.size() - 3)->Position(), stuck.at(stuck.size() - 2)->Position()), 1)
        << "one print hides the other";
    EXPECT_LT(glm::distance(stuck.back()->Position(), FindObject("Stamp")->Position()), 0.1f) << "stamped beside it";
}
