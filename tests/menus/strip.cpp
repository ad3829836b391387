// The strip of other apps that drifts by for ever.
#include "child.h"
#include "stage/widgets.h"

#include <gtest/gtest.h>

TEST(AppStrip, DriftsCoastsAndNeverEnds)
{
    // Two apps, each 100 wide with a gap of 16, make 232. After that distance the row looks the
    // same again.
    constexpr float lap = 2 * (100 + 16);
    Child child("Strip");
    child.Waits(0.5f);
    Ref<Widget> apps = child.Finds<Widget>("Apps");
    auto place = [&] { return apps->object.LocalPosition().x; };
    // The row must begin at or before the left edge of the strip and reach its right edge, or a
    // gap would show. Half a unit is allowed for rounding.
    auto isCovered = [&]
    {
        Area strip = child.Finds<Widget>("AppStrip")->Rect(), row = apps->Rect();
        return place() <= 0.5f && place() + row.width >= strip.width;
    };

    float before = place();
    child.Waits(1);
    // Half a world unit is 37.5 units of the strip, at 75 to one, and the drift goes to the left.
    EXPECT_NEAR(place() - before, -0.5f * 75, 3); // half a world unit in a second
    for (int second = 0; second < 20; ++second)
    {
        child.Waits(1);
        // The row has to jump back after a lap, so it gets no further than -232, with 5 to spare
        // for the last step.
        EXPECT_GE(place(), -lap - 5);
        EXPECT_TRUE(isCovered());
    }

    before = place();
    child.Holds("AppStrip", 1);
    EXPECT_NEAR(place(), before, 6) << "a resting finger stops it";
    child.links.clear();
    Ref<ScrollView> view = child.Finds<ScrollView>("AppStrip");
    child.Swipes({0, 4}, {-4, 4}, 0.2f);
    EXPECT_LT(view->velocity.x, -100) << "a swipe coasts";
    child.WaitsFor(
        "the end of the swipe", [&] { return view->velocity.x == 0; }, 5);
    EXPECT_TRUE(isCovered());

    for (std::string arrow : {"ToTheStart", "ToTheEnd"})
    {
        child.Waits(1);
        child.Taps(arrow);
        // The first app is at the edge both at 0 and a lap further at -232, so the nearer one
        // counts: at -229 the distances are 229 and 3.
        EXPECT_LT(std::min(-place(), lap + place()), 6) << "the first app is at the edge again";
    }

    child.Taps("AppButton");
    ASSERT_EQ(child.links.size(), 1u);
    EXPECT_TRUE(child.links[0] == "https://ramen.test" || child.links[0] == "https://waffle.test");
}
