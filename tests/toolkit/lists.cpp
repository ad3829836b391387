/*
 * Swipes, taps and holds the entries of a scroll list and compares the events they raise with the
 * place the list ends at. One touch can become a tap, a scroll or a pull, and its direction and
 * length decide which; a long one can scroll first and pull later. VerticalPlace runs from 1 at
 * the top to 0 at the bottom and goes past these while a finger drags it too far. The last tests
 * cover a set of values and the marks that touches leave in the notes.
 */
#include "stage/touch/input.h"
#include "toolkit/events/variables.h"
#include "toolkit/lists/ui-tap-and-drag-selector.h"
#include "toolkit/toolkit-scene.h"

using Yumvale::Ramen::UITapAndDragSelector;

TEST_F(ToolkitScene, TellsATapFromAScrollAndAPullOut)
{
    // The entry keeps the address of heard, so it has to live until the last touch is over.
    struct Heard
    {
        std::string text;
        Vec3 centre{0}, size{0};
        void Tap() { text += "tap "; }
        void Begin(Vec3 at, Vec3 large) { text += "pull ", centre = at, size = large; }
        void End() { text += "let-go "; }
    } heard;
    auto entry = child.Finds<UITapAndDragSelector>("Entry");
    entry->OnTap.Add(&heard, &Heard::Tap);
    entry->OnDragBegin.Add(&heard, &Heard::Begin);
    entry->OnDragEnd.Add(&heard, &Heard::End);
    auto list = child.Finds<ScrollView>("List");

    // Turns pixels into world units, as the swipes are made in the world: 40 pixels are about 0.37
    // units.
    constexpr float pixel = 10 / 1080.f;
    // A way of {10, 15}, about 18 pixels long, is still a tap, while 40 pixels decide. Mostly
    // upwards scrolls, sideways pulls, and an even diagonal like {30, 30} counts as a pull. In the
    // last case the steeper way scrolls first, and the pull begins later in the same touch.
    struct
    {
        Vec2 way; // in pixels
        std::string heard;
        bool scrolls;
    } const touches[] = {{{4, 0}, "tap ", false},
                         {{10, 15}, "tap ", false}, // small fingers tremble
                         {{3, 40}, "", true},
                         {{40, 3}, "pull let-go ", false},
                         {{30, 30}, "pull let-go ", false},
                         {{450, 500}, "pull let-go ", true}}; // leaves the list at its side
    for (const auto& touch : touches)
    {
        heard.text.clear();
        // Halfway there is room to scroll in both directions. The short wait comes before the
        // entry's position is read, because the entry moves with the list.
        list->SetVerticalPlace(0.5f);
        child.Waits(0.1f);
        Vec2 from = entry->object.Position();
        child.Swipes(from, from + touch.way * pixel, 0.2f);
        EXPECT_EQ(heard.text, touch.heard) << touch.way.x << " " << touch.way.y;
        EXPECT_EQ(!Nearly(list->VerticalPlace(), 0.5f), touch.scrolls) << touch.way.x << " " << touch.way.y;
        child.Waits(1);
    }
    // centre and size are not cleared between touches, so they hold what the last pull told.
    EXPECT_NEAR(heard.size.x, 100 / 75.f, 1e-3f);
    EXPECT_NEAR(heard.centre.x, 0, 1e-3f);
}

TEST_F(ToolkitScene, ComesBackFromBeyondItsEndWhenTheEntryUnderTheFingerGoes)
{
    auto entry = child.Finds<Object>("Entry");
    auto list = child.Finds<ScrollView>("List");
    list->SetVerticalPlace(0.5f);
    child.Waits(0.1f);
    Vec2 finger = MiddleOnScreen(*entry);
    Input::Down(0, finger);
    // 30 steps of 20 pixels draw the list 600 pixels down, past its top end at 1.
    for (int step = 0; step < 30; ++step, child.Waits(0.02f))
        Input::Move(0, finger -= Vec2(0, 20));
    EXPECT_GT(list->VerticalPlace(), 1.01f);
    // The entry under the finger goes before the finger lifts. The list must still learn of the
    // release, or it would stay beyond its end.
    entry->Hide();
    Input::Up(0);
    child.Waits(1);
    EXPECT_NEAR(list->VerticalPlace(), 1, 1e-3);
}

TEST_F(ToolkitScene, DriftsFromTheTopToTheBottomAndBack)
{
    auto list = child.Finds<ScrollView>("List");
    Run("List.CanScroll(true)"); // half the way in a second
    // Nothing may move for 9.5 s, and the drift must start within the second after that.
    child.Waits(9.5f);
    EXPECT_EQ(list->VerticalPlace(), 1) << "whoever has just seen it reaches for what is there";
    child.WaitsFor(
        "the drift", [&] { return list->VerticalPlace() < 1; }, 1);
    child.Waits(1);
    EXPECT_NEAR(list->VerticalPlace(), 0.5f, 0.03f);
    // Three seconds at 0.5 a second: from 1 to 0 after two, then up to 0.5 in the third.
    child.Waits(2);
    EXPECT_NEAR(list->VerticalPlace(), 0.5f, 0.05f) << "at the bottom and on the way up";
}

TEST_F(ToolkitScene, HearsTheDragsOfAllEntries)
{
    Vec2 entry = child.Finds<Object>("Entry")->Position();
    child.Swipes(entry, entry + Vec2(1, 0), 0.2f);
    EXPECT_EQ(Notes(), "<>");
}

TEST(RuntimeSet, HoldsEachValueOnce)
{
    Yumvale::Ramen::IntSet set;
    for (int value : {3, 1, 3, 2})
        set.Add(value);
    // The second 3 was not added, so 3, 1, 2 stood there. Removing keeps the order of the others,
    // and removing a 7 that isn't in the set does nothing.
    set.Remove(1);
    set.Remove(7);
    EXPECT_EQ(set.items, (std::vector{3, 2}));
}

TEST_F(ToolkitScene, AnswersAFingerWhenItComesAndWhenItGoes)
{
    child.Taps("Jar");
    EXPECT_EQ(Notes(), "[].");
    // The brackets mark the finger's coming and going, the dot a tap. A finger that slides away
    // before it lifts still closes the bracket but earns no dot.
    child.Swipes({5, 3}, {5, 0}, 0.3f);
    EXPECT_EQ(Notes(), "[]") << "lifted elsewhere";
    child.Taps("Pull");
    EXPECT_EQ(Notes(), "[]click.") << "once, although it has a collider too";
    // A button that doesn't answer silences the press and release marks as well, not just the
    // click.
    child.Finds<Button>("Pull")->answers = false;
    child.TapsAt(child.Finds<Object>("Pull")->Position());
    EXPECT_EQ(Notes(), "");
}
