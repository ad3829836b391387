/*
 * Plays the smallest game through by touch: notes the wished fruit, finds it by tapping, tops the
 * ice and feeds it until the friend has gone.
 */
#include "round.h"

TEST_P(Round, OfTheSmallestGameEndsWithAFeast)
{
    Child child("IceCart", screen);
    child.WaitsFor("the wish", [&] { return child.Sees("Wished"); });
    child.Waits(1);
    Sprite wished = child.Finds<Picture>("Wished")->sprite;
    // A wrong fruit brings no ice, so the next is tried; once the ice is seen, the remaining
    // fruits are left alone.
    for (const char* fruit : {"Fruit1", "Fruit2", "Fruit3"})
        if (child.Sees(fruit) && !child.Sees("Ice"))
            child.Taps(fruit);
    child.WaitsFor("the list", [&] { return child.Sees("ToppingList") && !FindObject("ToppingList")->IsMoving(); });
    EXPECT_EQ(FindObject("Ice")->Child("Fruit")->Get<Picture>()->sprite, wished);
    child.Drags("ToppingList/View/Entries/Entry2", "Ice");
    child.WaitsFor("Next", [&] { return child.Sees("Next"); });
    child.Taps("Next");
    child.Waits(1);
    while (child.Sees("Ice"))
    {
        child.Drags("Ice", "Kip");
        child.Waits(2);
    }
    child.WaitsFor(
        "the next friend", [&] { return !child.Sees("Kip"); }, 30);
}
INSTANTIATE_TEST_SUITE_P(Example, Round, everyScreen, ScreenName);
