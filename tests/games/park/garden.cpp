/*
 * Checks what grows, rains, bursts and opens in the park. Watering is seen in two ways: the Sprout
 * appears, and the number of entities rises when fruit comes. Cans and packets pour while a finger
 * holds them near the seed, so those tests check between Presses and Lifts.
 */
#include "park-trial.h"

TEST_F(Park, SeedsBearWhenTheyWereWateredTwice)
{
    Copy(OriginalNamed("park/Seed"), Vec3(0, -3.5f, 0));
    Entity& can = Put("WateringCan", {5, -2});
    size_t before = FindAll<Entity>().size();
    Presses(1, {5, -2});
    Carries(1, {5, -2}, {1.1f, -1.5f}, 1);
    child.Waits(0.5f);
    EXPECT_TRUE(child.Sees("Sprout"));
    // The first watering brings the sprout but no fruit yet; that comes with the second, while the
    // finger still holds the can.
    EXPECT_EQ(FindAll<Entity>().size(), before);
    child.Waits(0.8f);
    EXPECT_TRUE(child.Sees("Sprout"));
    ASSERT_EQ(FindAll<Entity>().size(), before + 1);
    child.Waits(1.5f);
    EXPECT_FALSE(child.Sees("Sprout")) << "it has done its work";
    Lifts(1);
    EXPECT_EQ(FindAll<Entity>().size(), before + 1);
    Moves(can, {6, -3});
    // Carries the fruit away from the plant; the can has gone already. What is added later can't
    // come from water, and together with the first fruit it makes before + 2.
    for (const Ref<Entity>& item : FindAll<Entity>())
        if (!(item == &can))
            Moves(*item, {-5, -3});
    child.Waits(43);
    EXPECT_EQ(FindAll<Entity>().size(), before + 2) << "it bears again by itself";
}

TEST_F(Park, ACloudRainsWhereItIsPulled)
{
    Copy(OriginalNamed("park/Seed"), Vec3(3, -3.5f, 0));
    Object& cloud = Copy(OriginalNamed("park/RainCloud"), Vec3(0, 3, 0));
    Presses(1, {0, 3});
    child.Waits(0.5f);
    EXPECT_FALSE(child.Sees("Sprout"));
    Carries(1, {0, 3}, {3, -1});
    EXPECT_NEAR(cloud.Position().x, 3, 0.1);
    // The finger goes down to -1, but the cloud follows it sideways only and stays up in the sky.
    EXPECT_GT(cloud.Position().y, 1);
    EXPECT_TRUE(child.Sees("Sprout"));
    Lifts(1);
}

TEST(FoodPark, GoesAlongWithTheCloudAndNoFurther)
{
    Child child("FoodPark");
    child.TapsAt({-9, 4}); // no sweep
    Camera::Main()->object.SetPosition(Vec2(20, 0));
    child.Waits(0.1f);
    Ref<Object> cloud = child.Finds<Object>("RainCloud");
    Input::Down(1, MiddleOnScreen(*cloud));
    child.Waits(0.1f);
    // Holds the finger 20 pixels from the right edge, which makes the camera go on by itself with
    // the cloud in view.
    Input::Move(1, {Screen::Width() - 20, 900});
    child.Waits(4);
    EXPECT_GT(Camera::Main()->object.Position().x, 21);
    EXPECT_TRUE(Camera::Main()->View().Contains(Vec2(cloud->Position())));
    Input::Up(1);
}

TEST_F(Park, JuiceDoesntWater)
{
    Copy(OriginalNamed("park/Seed"), Vec3(0, -3.5f, 0));
    Put("JuicePacketApple", {5, -2});
    Presses(1, {5, -2});
    Carries(1, {5, -2}, {0.4f, -2}, 0.5f);
    child.Waits(1);
    EXPECT_FALSE(child.Sees("Sprout"));
    Lifts(1);
}

TEST_F(Park, ABalloonBurstsUnlessSomebodyHoldsIt)
{
    Put("Kip", {0, -2});
    Entity& held = Put("Balloon", {4, -3});
    Ref<Object> balloon = held.object;
    Moves(held, {0.5f, -2.4f});
    ASSERT_TRUE(held.isItemHold);
    // A little beside the middle of the balloon, while Kip still has it in his hand.
    child.TapsAt(Vec2(balloon->Position()) + Vec2(0.2f, 0));
    child.Waits(0.1f);
    ASSERT_TRUE(balloon);
    Moves(held, {5, -3});
    // Being pulled out of the hand and let go isn't a tap, so the balloon has to survive it.
    ASSERT_TRUE(balloon);
    child.TapsAt(Vec2(balloon->Position()));
    child.Waits(0.1f);
    EXPECT_FALSE(balloon);
}

TEST_F(Park, ADoorOpensAndCloses)
{
    Object& door = Copy(OriginalNamed("park/Door"), Vec3(0, -3, 0));
    // The leaf is narrowed to open: a width of 1 is closed, less than a half is open.
    auto width = [&] { return door.Child("Leaf")->Scale().x; };
    child.TapsAt({0, -2.4f});
    child.Waits(0.6f);
    EXPECT_LT(width(), 0.5f);
    child.TapsAt({0, -2.4f});
    child.Waits(0.6f);
    EXPECT_NEAR(width(), 1, 0.01);
}
