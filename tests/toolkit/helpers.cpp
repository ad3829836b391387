/*
 * Tries small helpers that fit, move, swap and lift things, all in one scene. Most work by
 * themselves as time passes, so the tests let the child wait and compare places, sizes or names
 * with what the elapsed seconds should give. The view's aspect is fixed when the scene opens,
 * since the camera's size depends on it.
 */
#include "child.h"
#include "stage/drawing.h"
#include "stage/widgets.h"
#include "toolkit/lists/auto-scroll.h"
#include "toolkit/looks/update-layer.h"

#include <gtest/gtest.h>

using Pomerix::GameUtilities::AutoScroll;

class Helpers : public testing::Test
{
protected:
    Object& Thing(const std::string& name) const { return *child.Finds<Object>(name); }

    Child child{"Helpers", {.aspect = 1.6f, .services = false}};
};

TEST_F(Helpers, FitTheSceneToTheScreen)
{
    EXPECT_EQ(child.Finds<Camera>("Camera")->size, 4);
    Area wall = child.Finds<Picture>("Wall")->Bounds();
    // The camera's size is half the height of the view: 4 * 1.6 = 6.4 to each side, and 8 from
    // bottom to top.
    EXPECT_NEAR(wall.x, -6.4f, 1e-4f);
    EXPECT_NEAR(wall.height, 8, 1e-4f);
    EXPECT_EQ(child.Finds<Widget>("Safe")->AnchorMax(), Vec2(1, 1));
}

TEST(ResizeCamera, LeavesAViewThatIsTooWideForAll)
{
    Child child("Helpers", {.aspect = 2.1f, .services = false});
    EXPECT_EQ(child.Finds<Camera>("Camera")->size, 5);
}

TEST_F(Helpers, MoveByThemselves)
{
    auto list = child.Finds<ScrollView>("List");
    auto scroll = child.Finds<AutoScroll>("List");
    child.Waits(10);           // it stands still at first
    list->SetVerticalPlace(1); // from the top it turns at once
    child.Waits(1);
    // One second takes the list from 1 to 0.5, so it rolls half its way per second.
    EXPECT_NEAR(list->VerticalPlace(), 0.5f, 0.03f);
    scroll->IsScrollable(false);
    float left = list->VerticalPlace();
    child.Waits(1);
    EXPECT_EQ(list->VerticalPlace(), left);
    scroll->IsScrollable(true);
    child.Waits(1.5f);
    // From 0.5 it needs one second down to 0; the other half second brings it up to 0.25.
    EXPECT_NEAR(list->VerticalPlace(), 0.25f, 0.05f) << "down to the end and up again";

    EXPECT_EQ(child.Finds<Widget>("Marker")->Anchored(), Vec2(300, 0));
    EXPECT_FALSE(child.Sees("Splash")) << "gone after three seconds";
}

TEST_F(Helpers, ShowAWayAgainAndAgain)
{
    Object& hand = Thing("Hand");
    for (int pass = 0; pass < 3; ++pass)
    {
        // Each pass must begin exactly at the start again, and reach the end within 1.2 seconds.
        child.WaitsFor("the start", [&] { return hand.LocalPosition() == Vec3(0, 1, 0); });
        child.WaitsFor(
            "the end", [&] { return hand.LocalPosition().x > 1.95f; }, 1.2f);
    }
}

TEST_F(Helpers, SwapPicturesInTurn)
{
    std::string seen;
    // A name is added only when the picture changes, so the 200 frames shrink to the order of the
    // pictures.
    for (int i = 0; i < 200; ++i, child.Waits(1 / 60.f))
        if (std::string name = child.Finds<Picture>("Steam")->sprite.Name(); !seen.ends_with(name + " "))
            seen += name + " ";
    EXPECT_EQ(seen.substr(0, 39), "spark steam drop spark steam drop spark");
}

TEST_F(Helpers, BringPanelsIn)
{
    Object& panel = *FindObject("Screen")->Child("Panel");
    Ref<Widget> sign = panel.Child("Sign")->Get<Widget>();
    panel.Show();
    EXPECT_EQ(sign->Anchored().x, -1460);
    EXPECT_EQ(sign->object.Scale().x, 0.5f);
    child.Waits(0.4f);
    EXPECT_GT(sign->Anchored().x, -1460);
    // Interrupted halfway, the sign must begin anew and still end at 40 with scale 2, not at the
    // place where it was caught.
    panel.Hide(); // on its way
    panel.Show();
    child.Waits(0.8f);
    EXPECT_NEAR(sign->Anchored().x, 40, 0.01f);
    EXPECT_NEAR(sign->object.Scale().x, 2, 0.001f);
}

TEST_F(Helpers, LiftAllPicturesOfAThing)
{
    child.Finds<Common::UpdateLayer>("Jars")->ChangeSpriteOrderLayer();
    // The thing and the jar in it keep different orders, 13 and 10, instead of sharing one.
    EXPECT_EQ(child.Finds<Picture>("Jars")->order, 13);
    auto jar = Thing("Jars").Child("Jar")->Get<Picture>();
    EXPECT_EQ(jar->order, 10);
    EXPECT_EQ(jar->sortingLayer, SortingLayer("TopLayer"));
}
