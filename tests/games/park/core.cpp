/*
 * Checks the park's basic rules: how things fall, pile up, get thrown, are held or eaten, and how
 * the camera follows the fingers. Tests on the fixture place copies with Put and move them by
 * finger, in one go with Moves or in parts with Presses, Carries and Lifts where something has to
 * happen while the finger is down. Piles are read through downConnectedItem, which leads to the
 * item beneath, and ItemsAbove, which counts the other way. Falling and scrolling need time, so
 * waits stand between an action and its check. The FoodPark tests load the whole scene and depend
 * on what stands in it.
 */
#include "park-trial.h"

TEST_F(Park, WhatIsLetGoFallsToTheGroundAndStaysThere)
{
    Entity& apple = Put("Food", {0, -2});
    Moves(apple, {3, 3}); // in the sky
    child.Waits(1);
    EXPECT_NEAR(apple.object.Position().x, 3, 0.3);
    EXPECT_LT(apple.object.Position().y, 1.2f);
    // A kinematic body is no longer moved by gravity, so this shows that the fall has ended and
    // the apple won't sink further.
    EXPECT_EQ(apple.rigidbody2d->kind, BodyKind::Kinematic);
    Moves(apple, {-2, -3});
    EXPECT_NEAR(apple.object.Position().y, -3, 0.3);
    int behind = apple.Get<SortingGroup>()->order;
    Moves(apple, {-2, -4});
    // Lying lower means lying nearer to the viewer: at -4 the apple has to be drawn over what lies
    // at -3.
    EXPECT_GT(apple.Get<SortingGroup>()->order, behind);
}

TEST_F(Park, ASwingThrows)
{
    Entity& apple = Put("Food", {0, -2});
    Presses(1, {0, -2});
    // Two units in 0.2 seconds make a speed of 10 to the right. The finger leaves at x = 2, so
    // coming down beyond 2.5 can only be the throw.
    Carries(1, {0, -2}, {2, 2}, 0.2f);
    Lifts(1, 1.5f);
    EXPECT_GT(apple.object.Position().x, 2.5f);
}

TEST_F(Park, PilesGoAlongWithTheirLowestUpToTwelve)
{
    Entity &one = Put("Food", {0, -3}), &two = Put("Food", {2, -3}), &three = Put("Food", {4, -3});
    Moves(two, {0, -3});
    // Let go higher than the second one was, so that it finds the top of the pile and links to the
    // second, not to the lowest.
    Moves(three, {0, -2.6f});
    ASSERT_EQ(two.downConnectedItem, &one);
    ASSERT_EQ(three.downConnectedItem, &two);
    Moves(one, {4, -2});
    EXPECT_NEAR(three.object.Position().x, one.object.Position().x, 0.1);
    EXPECT_GT(three.object.Position().y, two.object.Position().y);
    EXPECT_EQ(one.ItemsAbove(), 2) << "a pile isn't put onto itself";

    Moves(two, {-3, -3});
    EXPECT_EQ(one.ItemsAbove(), 0);
    EXPECT_EQ(two.ItemsAbove(), 1);
    // The second is the foot of its own small pile by now. With it gone, the third must lose its
    // link and come down instead of hanging in the air.
    Destroy(two.object);
    child.Waits(1.5f);
    EXPECT_FALSE(three.downConnectedItem);
    EXPECT_LT(three.object.Position().y, 1);

    // Links the items directly, without fingers, to get exactly to the limit: eleven on top of the
    // first make twelve.
    Entity* top = &one;
    for (int i = 0; i < 11; ++i)
    {
        Entity& next = Put("Food", {0, -4});
        top->ConnectObject(next);
        top = &next;
    }
    EXPECT_EQ(one.ItemsAbove(), 11);
    Entity& thirteenth = Put("Food", {-6, -4});
    // Let go right at the top item, where a shorter pile would take it, so the refusal comes from
    // the height and not from a miss.
    Moves(thirteenth, Vec2(top->object.Position()));
    EXPECT_EQ(one.ItemsAbove(), 11);
    EXPECT_FALSE(thirteenth.downConnectedItem);
}

TEST_F(Park, APlateAtAnotherFingerTakesFood)
{
    Entity &plate = Put("Plate", {0, -3}), &cookie = Put("Cookie", {4, -3});
    Presses(1, {0, -3});
    Carries(1, {0, -3}, {-2, -1});
    child.Waits(0.3f);
    // The first finger still holds the plate here. The cookie comes with another one and must then
    // travel on with the plate to -5.
    Moves(cookie, Vec2(plate.object.Position()));
    Carries(1, {-2, -1}, {-5, -2});
    Lifts(1);
    EXPECT_EQ(cookie.downConnectedItem, &plate);
    EXPECT_NEAR(cookie.object.Position().x, -5, 0.3);
}

TEST_F(Park, APileNeverStandsOnItself)
{
    Entity &one = Put("Food", {0, -3}), &two = Put("Food", {3, -3}), &three = Put("Food", {3, -3});
    two.ConnectObject(three);
    Presses(1, {3, -3});
    one.ConnectObject(two); // whoever put it there, a finger still has it
    Lifts(1);
    // Would close a circle from the first over the second and third back to the first, and a count
    // along such links would find no end. The call has to leave everything as it was: two above
    // the first, one above the second.
    three.ConnectObject(one);
    EXPECT_EQ(two.ItemsAbove(), 1);
    EXPECT_FALSE(one.downConnectedItem);
    EXPECT_EQ(one.ItemsAbove(), 2);
}

TEST_F(Park, SomebodyEatsAtTheMouthAndHoldsInTheNearerHand)
{
    Character& kip = *Put("Kip", {0, -2}).Get<Character>();
    Vec2 mouth(kip.object.GetInChildren<Animation>()->object.Position() + Vec3(0, 1.4f, 0));
    Entity& apple = Put("Food", {3, -3});
    // Eating destroys the apple, after which the plain reference may not be touched. The Ref turns
    // empty instead and can be asked.
    Ref<Object> eaten = apple.object;
    Moves(apple, mouth);
    EXPECT_FALSE(eaten);

    Entity& cup = Put("Item", {3, -3});
    child.Waits(5);
    // Half a unit to the right of Kip, so the right-hand side is nearer and the cup has to end up
    // at a greater x than his.
    Moves(cup, {0.5f, -2.3f});
    EXPECT_TRUE(cup.isItemHold);
    EXPECT_TRUE(kip.IsHolded());
    EXPECT_GT(cup.object.Position().x, kip.object.Position().x);
    Entity& other = Put("Item", {3, -3});
    Moves(other, {2, -3.5f}); // picking up something else changes nothing
    EXPECT_TRUE(kip.IsHolded());
    Moves(cup, {4, -3});
    EXPECT_FALSE(kip.IsHolded());
    EXPECT_FALSE(cup.isItemHold);
    // World scale, because a cup that was taken out of a hand must not keep a size that came from
    // what it hung on.
    EXPECT_NEAR(cup.object.WorldScale().x, 1, 0.01);
}

TEST_F(Park, PeopleSitUntilTheyArePickedUp)
{
    Copy(OriginalNamed("park/Seat"), Vec3(0, -2, 0));
    Character& kip = *Put("Kip", {4, -2}).Get<Character>();
    Moves(kip, {0.2f, -2});
    EXPECT_EQ(kip.State(), CharcterStateType::sit);
    Entity& cup = Put("Item", {4, -3});
    Moves(cup, Vec2(kip.object.Position()) + Vec2(0.4f, -0.3f));
    EXPECT_TRUE(cup.isItemHold);
    // Taking something into the hand is a change too, but it must not make a sitting figure stand
    // up.
    EXPECT_EQ(kip.State(), CharcterStateType::sit);
    Moves(kip, {-4, -3});
    EXPECT_EQ(kip.State(), CharcterStateType::idle);
    EXPECT_TRUE(kip.IsHolded());
    // Without a parent the figure is free of the seat; otherwise it would still go wherever the
    // seat goes.
    EXPECT_FALSE(kip.object.Parent());
}

TEST_F(Park, FingersDontDisturbEachOther)
{
    std::vector<Entity*> foods;
    for (int i = 0; i < 5; ++i)
    {
        // Fingers 0 to 4 stand at x = -4, -2, 0, 2 and 4, each on a food of its own.
        foods.push_back(&Put("Food", {i * 2 - 4, -3}));
        Presses(i, {i * 2 - 4, -3});
    }
    Ref<Object> second = foods[1]->object;
    // Takes the food away from under finger 1 while it is held. From here on foods[1] points to
    // something destroyed, which is why the check below leaves out index 1.
    Destroy(second);
    Entity& under = Put("Food", {0, -3}); // a second one under the third finger
    // Two foods lie at this spot and finger 2 has one of them, so finger 7 has to get the other.
    Presses(7, {0, -3});
    for (int i = 0; i < 5; ++i)
        Carries(i, {i * 2 - 4, -3}, {i * 2 - 4, -1}, 0.1f);
    Carries(7, {0, -3}, {0, -4.2f}, 0.1f);
    child.Waits(0.2f);
    for (int i : {0, 2, 3, 4})
        EXPECT_NEAR(foods[size_t(i)]->object.Position().y, -1, 0.2) << i;
    EXPECT_NEAR(under.object.Position().y, -4.2f, 0.2);
    for (int i : {0, 1, 2, 3, 4, 7})
        Lifts(i, 0.1f);
    child.Waits(0.5f);
    // Once let go, the food has to be free for a new finger; a leftover claim of finger 2 would
    // keep it in place.
    Moves(*foods[2], {3, -4});
    EXPECT_NEAR(foods[2]->object.Position().x, 3, 0.3);
}

TEST_F(Park, TheCameraGoesWithAFingerOnFreeGround)
{
    auto x = [] { return Camera::Main()->object.Position().x; };
    float before = x();
    auto drags = [&](float way)
    {
        // Both screen points are worked out before the finger goes down, since the same world
        // point lies elsewhere on screen once the camera moves.
        Vec2 from = OnScreen({x(), 0}), to = OnScreen({x() + way, 0});
        Input::Down(1, from);
        child.Waits(0.1f);
        Input::Move(1, to);
        child.Waits(0.2f);
        Lifts(1, 0.1f);
    };
    drags(-3);
    // The ground follows the finger, so the camera goes the opposite way: a drag by -3 moves it by
    // +3.
    EXPECT_NEAR(x(), before + 3, 0.2);
    // Eight drags of 6 ask for 48 units to the left, more than there is, so the left edge of the
    // view has to stop at -20.
    for (int i = 0; i < 8; ++i)
        drags(6);
    EXPECT_NEAR(x() - Camera::Main()->View().width / 2, -20, 0.1);

    Entity& apple = Put("Food", {x(), -3});
    Presses(1, {x(), -3});
    float resting = x();
    child.Waits(0.5f);
    EXPECT_EQ(x(), resting);
    Carries(1, {x(), -3}, {x() + 8, -3});
    child.Waits(0.3f);
    EXPECT_GT(x(), resting + 3) << "at once";
    // The apple stays at the finger while the view moves on, near the right side and not where it
    // was picked up in the world.
    EXPECT_NEAR(apple.object.Position().x, x() + 7, 1.5f);
    Lifts(1);

    float atSide = x() + 8;
    Put("Food", {atSide, -1});
    float still = x();
    Presses(1, {atSide, -1});
    // Begins in the strip at the side where carrying makes the view move, and goes slowly inwards.
    // Picking something up there must not set the camera off.
    Carries(1, {atSide, -1}, {atSide - 1.6f, -1}, 1.5f);
    EXPECT_EQ(x(), still) << "slowly from there into the view";
    Lifts(1);
}

TEST_F(Park, ABannerShowsNothingBeyondTheEnd)
{
    for (int i = 0; i < 5; ++i)
    {
        child.Swipes({Camera::Main()->object.Position().x - 4, 0}, {Camera::Main()->object.Position().x + 4, 0}, 0.3f);
        child.Waits(0.2f);
    }
    ASSERT_NEAR(Camera::Main()->View().x, -20, 0.1);
    // A lower viewport changes the proportions of the view and so how much is seen to the sides.
    // The left edge has to be held at the end again, without a finger moving.
    Camera::Main()->viewport = {0, 0, 1, 0.85f};
    child.Waits(0.1f);
    EXPECT_NEAR(Camera::Main()->View().x, -20, 0.1);
}

TEST_F(Park, TheViewWaitsWhileSomebodyCanTakeWhatIsCarried)
{
    float x = Camera::Main()->object.Position().x;
    Character& kip = *Put("Kip", {x + 7.5f, -2}).Get<Character>();
    Put("Ball", {x, -3});
    Presses(1, {x, -3});
    Carries(1, {x, -3}, Vec2(kip.object.Position()));
    // Read again, because the view may have moved while the ball was on its way. From here on it
    // has to stand still.
    x = Camera::Main()->object.Position().x;
    child.Waits(3);
    EXPECT_EQ(Camera::Main()->object.Position().x, x);
    Lifts(1);
    EXPECT_TRUE(kip.IsHolded());
}

TEST_F(Park, FriendsStandOnEachOtherAndOnAPlate)
{
    Entity &kip = Put("Kip", {0, -3}), &taz = Put("Taz", {4, -3}), &plate = Put("Plate", {-4, -3}),
           &ball = Put("Ball", {7, -3});
    Moves(taz, Vec2(kip.object.Position()) + Vec2(0.2f, 2.6f)); // a little above his head
    ASSERT_EQ(taz.downConnectedItem, &kip);
    // The feet are set at a fixed height on the one below, 1.1 above his position, and not where
    // the finger let go.
    EXPECT_NEAR(taz.Foot().y, kip.object.Position().y + 1.1f, 0.15);
    child.TapsAt(Vec2(taz.object.Position()));
    child.Waits(1);
    EXPECT_EQ(taz.downConnectedItem, &kip) << "a tap doesn't throw anybody down";

    Moves(ball, Vec2(taz.object.Position()) + Vec2(0.1f, 2.2f)); // falls onto the tower
    child.Waits(1);
    EXPECT_EQ(ball.downConnectedItem, &taz);
    Moves(taz, {4, -3});
    EXPECT_EQ(kip.Get<Character>()->State(), CharcterStateType::idle);
    Moves(kip, Vec2(plate.object.Position()));
    EXPECT_EQ(kip.downConnectedItem, &plate);
    EXPECT_NEAR(kip.Foot().y, plate.object.Position().y, 0.15);
}

TEST_F(Park, WhatFallsPastAPileLiesBeforeIt)
{
    Entity &one = Put("Food", {0, -3}), &two = Put("Food", {2, -3}), &umbrella = Put("Umbrella", {5, -3});
    Moves(two, {0, -3});
    ASSERT_EQ(two.downConnectedItem, &one);
    Moves(umbrella, {0, -2.3f}); // which stands on nothing
    child.Waits(1);
    // A lower foot means further in front, so the umbrella lies before the pile and isn't hidden
    // by it.
    EXPECT_LT(umbrella.Foot().y, one.Foot().y);
}

TEST(FoodPark, GrowsNewFruitForWhatWasTaken)
{
    Child child("FoodPark");
    child.WaitsFor("a carrot", [&] { return child.Sees("Carrot"); });
    child.Waits(30);
    // Half a minute brings no second carrot while the first is in its place; taking it away is
    // what starts the growth.
    EXPECT_EQ(child.Count("Carrot"), 1);
    child.DragsTo("Carrot", {-2, -3});
    child.Waits(42);
    EXPECT_EQ(child.Count("Carrot"), 2);
}

TEST_F(Park, NothingGetsLostBehindFurniture)
{
    Object& cabinet = Copy(OriginalNamed("park/Cabinet"), Vec3(0, -2, 0));
    Entity& ball = Put("Ball", {5, -3});
    Moves(ball, {0, -1});
    child.Waits(1);
    EXPECT_TRUE(IsInFrontOf(ball.object, cabinet));
    EXPECT_GT(ball.Get<SortingGroup>()->order, cabinet.Get<SortingGroup>()->order);
    Moves(ball, {0.2f, -3.2f});
    EXPECT_NEAR(ball.object.Position().y, -3.2, 0.3) << "it lies before it anyway";
}

TEST_F(Park, WhatComesDownStaysInViewWhereAllIsFull)
{
    // The balls lie 0.3 apart from -19.5 to 19.2 and leave no free spot on the ground for the
    // apple.
    for (int i = 0; i < 130; ++i)
        Put("Ball", {i * 0.3f - 19.5f, -3});
    Entity& apple = Put("Apple", {3, -3});
    apple.ThrowOut({0, 0});
    child.Waits(1.2f);
    EXPECT_EQ(apple.rigidbody2d->kind, BodyKind::Kinematic);
    EXPECT_TRUE(Camera::Main()->View().Contains(Vec2(apple.object.Position())));
}

TEST_F(Park, ForgottenThingsMakeRoomForNewOnes)
{
    child.Waits(2);
    Ref<Object> first = Put("Cookie", {-8, -3}).object;
    // Makes the first cookie clearly older than the rest, so that it is the one to go.
    child.Waits(1.5f);
    Ref<Object> plate = Put("Plate", {-7, -3}).object, cat = Put("Cat", {-6, -3}).object;
    Put("Cookie", {-7, -3}).LetGoAt({-7, -2.7f});
    for (int i = 0; i < 40; ++i)
        Put("Cookie", {-5 + i * 0.3f, -3});
    child.Waits(2);
    EXPECT_FALSE(first);
    EXPECT_TRUE(plate) << "it carries something";
    EXPECT_TRUE(cat);
    // One cookie, the plate, the cat, the cookie on the plate and 40 more are 44; a single one had
    // to make room.
    EXPECT_EQ(FindAll<Entity>().size(), 43u);
}

TEST(FoodPark, WhoeverSitsInTheBoatKeepsTheirColoursByNightAndSoDoesPaint)
{
    Child child("FoodPark");
    child.Waits(1);
    Ref<Character> zib = child.Finds<Character>("Zib");
    zib->LetGoAt(Vec2(child.Finds<Object>("BoatSeat")->Position()) + Vec2(0, 0.5f));
    ASSERT_EQ(zib->State(), CharcterStateType::sit);
    Ref<Picture> paint = child.Finds<Object>("PaintBucket")->Child("Paint")->Get<Picture>();
    Color pink = paint->color;
    child.Taps("Sun");
    child.Waits(2);
    EXPECT_EQ(paint->color, pink);
    EXPECT_EQ(zib->object.GetInChildren<Picture>()->color, Color());
    // Proves that night has come. Without it the two unchanged colours above would say nothing.
    EXPECT_LT(child.Finds<Picture>("Hull")->color.r, 0.9f);
}

TEST_F(Park, APileStaysTogetherInTheFridge)
{
    Copy(OriginalNamed("park/Fridge"), Vec3(0, -3, 0));
    Entity &plate = Put("Plate", {5, -3}), &cookie = Put("Cookie", {7, -3});
    Moves(plate, {0, -2.4f});
    Moves(cookie, Vec2(plate.object.Position()));
    ASSERT_TRUE(cookie.downConnectedItem);
    child.TapsAt({0.5f, -0.6f});
    child.Waits(1);
    EXPECT_FALSE(cookie.object.IsVisible()) << "it is closed";
    child.TapsAt({0.5f, -0.6f});
    child.Waits(1);
    // To the left and below the plate's middle, so that the finger meets the plate and not the
    // cookie on it.
    Vec2 rim = Vec2(plate.object.Position()) + Vec2(-0.5f, -0.25f);
    child.TapsAt(rim);
    // The plate's dropRef is still set, so the fridge still holds it, and the cookie is still
    // linked to it.
    EXPECT_TRUE(cookie.downConnectedItem && plate.dropRef) << "a tap moves nothing";
    Presses(1, rim);
    Carries(1, rim, {5, -3});
    child.Waits(0.4f);
    Lifts(1);
    EXPECT_TRUE(cookie.downConnectedItem);
    EXPECT_FALSE(cookie.object.Parent());
    EXPECT_NEAR(cookie.object.Position().x, 5, 0.5);
}

TEST_F(Park, HeavyPilesArentPushedFar)
{
    // Gives back how far the foot of a pile of above + 1 foods slides. It clears the ground at the
    // end, so the two calls below don't disturb each other, in whichever order they run.
    auto isPushed = [&](int above)
    {
        Entity& bottom = Put("Food", {0, -3});
        for (Entity* top = &bottom; above > 0; --above)
        {
            Entity& next = Put("Food", {0, -3});
            top->ConnectObject(next);
            top = &next;
        }
        child.Waits(0.1f);
        bottom.PushOut();
        child.Waits(2);
        float way = std::abs(bottom.object.Position().x);
        for (const Ref<Entity>& item : FindAll<Entity>())
            Destroy(item->object);
        return way;
    };
    EXPECT_LT(isPushed(3), isPushed(0) / 2);
}

TEST(FoodPark, AFingerTakesWhatItReachedOutForWhileTheParkWentBy)
{
    Child child("FoodPark");
    Ref<Object> bear = child.Finds<Object>("Taz");
    auto onScreen = [&] { return Camera::Main()->ToScreen(bear->Position()); };
    child.WaitsFor("the bear", [&] { return onScreen().x < Screen::Width() * 0.6f; });
    Vec2 seen(onScreen());
    child.Waits(0.2f);
    // Makes sure the view moves fast enough to matter: within 0.2 seconds the bear has gone over
    // 100 pixels to the left.
    ASSERT_LT(onScreen().x, seen.x - 100);
    // Aims at where the bear was, not at where it is, as a child does who saw it a moment ago.
    Input::Down(1, seen);
    child.Waits(0.1f);
    float eye = Camera::Main()->object.Position().x;
    Input::Move(1, seen + Vec2(0, 150));
    child.Waits(0.5f);
    // The bear has come back under the finger, and the view has stopped, or the two would part
    // again.
    EXPECT_NEAR(onScreen().x, seen.x, 30);
    EXPECT_EQ(Camera::Main()->object.Position().x, eye);
    Input::Up(1);
}

TEST(FoodPark, ShowsHowFarItReachesOnTheFirstVisitUntilAFingerComes)
{
    auto x = [] { return Camera::Main()->object.Position().x; };
    Child child("FoodPark");
    float home = x();
    child.Waits(5);
    EXPECT_GT(x(), home + 10);
    // High up on free ground, where the tap does nothing but end the movement.
    child.TapsAt({x(), 4.8f});
    float here = x();
    child.Waits(1);
    EXPECT_EQ(x(), here);
    child.Opens("FoodPark");
    child.Waits(5);
    // The second visit leaves the camera exactly where it starts.
    EXPECT_EQ(x(), home);
}
