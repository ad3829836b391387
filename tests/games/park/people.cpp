/*
 * Lets people, pets and things of the park go on one another and checks who eats, wears, holds,
 * sits, swims or dances. The Park tests put copies on empty ground and carry them mainly with
 * Moves, which lasts about 1.3 seconds with its waits, so the outcome can often be read straight
 * after it. The FoodPark tests run on a furnished stage, find their people by name and use LetGoAt
 * or ThrowOut without a finger.
 */
#include "games/park/pot.h"
#include "park-trial.h"

namespace
{
// Asks the figure's own parts at each call, so it holds wherever somebody has been moved. The path
// has to match the names inside the original.
Vec2 MouthOf(const Character& somebody)
{
    return Vec2(somebody.object.Child("Look/Figure/Trunk/Head/Mouth")->Position());
}
} // namespace

TEST_F(Park, PeopleEatWhatComesToTheFaceOrTheTummyAndHoldAJar)
{
    Character& kip = *Put("Kip", {0, -2}).Get<Character>();
    for (Vec2 from : {Vec2(0, 0), Vec2(0.2f, 0.5f), Vec2(-0.1f, -1)})
    {
        // Eating destroys the apple, so it is kept in a Ref, which then tests false; a plain
        // reference would dangle.
        Ref<Object> apple = Put("Apple", {4, -3}).object;
        Moves(*apple->Get<Entity>(), MouthOf(kip) + from);
        EXPECT_FALSE(apple) << from.y;
    }
    Entity& honey = Put("Honey", {4, -3});
    // Let go where the first apple was eaten, so the kind of food decides between eating and
    // holding, not the place.
    Moves(honey, MouthOf(kip));
    EXPECT_TRUE(honey.isItemHold);
}

TEST_F(Park, ASmallHandTakesThemByAnEarAndAnUmbrellaByItsTop)
{
    Entity &nolla = Put("Nolla", {-3, -2}), &umbrella = Put("Umbrella", {4, -3});
    Entity& kip = Put("Kip", {0, -2});
    Moves(umbrella, Vec2(kip.object.Position()) + Vec2(0.8f, 0));
    // Stops here on failure: an umbrella that never was in the hand would pass the last check for
    // nothing.
    ASSERT_TRUE(umbrella.isItemHold);
    child.Swipes(Vec2(nolla.object.Position()) + Vec2(-0.45f, 1.4f), {-5, 2}, 0.3f);
    child.Swipes(Vec2(umbrella.object.Position()) + Vec2(0.3f, 2), {5, 0}, 0.3f);
    child.Waits(1);
    EXPECT_LT(nolla.object.Position().x, -4);
    EXPECT_FALSE(umbrella.isItemHold);
}

TEST_F(Park, SoupIsServedInItsPot)
{
    Copy(OriginalNamed("park/Stove"), Vec3(-5, -3, 0));
    Character& oru = *Put("Oru", {0, -2}).Get<Character>();
    Entity& pot = Put("Pot", {4, -3});
    Moves(pot, {-5, -2});
    Moves(Put("Carrot", {6, -3}), Vec2(pot.object.Position()));
    child.Waits(1.5f);
    ASSERT_TRUE(pot.Get<PotHandler>()->HasSoup());
    Moves(pot, MouthOf(oru));
    child.Waits(1);
    // Unlike an apple, the pot outlives the meal: the soup goes, and the pot must end up before
    // Oru.
    EXPECT_FALSE(pot.Get<PotHandler>()->HasSoup());
    EXPECT_TRUE(IsInFrontOf(pot.object, oru.object)) << "it can be taken again";
    EXPECT_LT(pot.Foot().y, oru.Foot().y);
}

TEST_F(Park, AHatIsWornWithBothHandsFree)
{
    Character& kip = *Put("Kip", {0, -2}).Get<Character>();
    Entity &hat = Put("PartyHatPink", {4, -3}), &other = Put("PartyHatMint", {5, -3});
    Moves(hat, Vec2(kip.object.Position()));
    EXPECT_TRUE(hat.isItemHold);
    EXPECT_FALSE(kip.IsHolded());
    EXPECT_GT(hat.object.Position().y, MouthOf(kip).y);
    // Let go at the same place as the first hat: the newcomer is worn and the first one loses its
    // hold.
    Moves(other, Vec2(kip.object.Position()));
    EXPECT_TRUE(other.isItemHold);
    EXPECT_FALSE(hat.isItemHold);
    Moves(other, {5, -3});
    EXPECT_FALSE(other.isItemHold);
    Moves(other, Vec2(kip.object.Position()) + Vec2(0, 1.9f)); // its rim on the hair
    EXPECT_TRUE(other.isItemHold);
}

TEST_F(Park, FriendsStandOnFriendsAndNotOnWhatLiesBehind)
{
    Entity &kip = Put("Kip", {0, -2}), &lolly = Put("RainbowLolly", {0, 0.1f}), &taz = Put("Taz", {4, -2});
    // Taz is let go 0.1 above the lolly's place and 2.2 above Kip's. The lolly is much nearer and
    // still must not be chosen.
    Moves(taz, {0, 0.2f});
    EXPECT_TRUE(taz.downConnectedItem == &kip);
    EXPECT_FALSE(lolly.upConnectedItem);
}

TEST_F(Park, WhatSomebodyHasNoUseForGoesToTheSeatBehindThem)
{
    Copy(OriginalNamed("park/Bench"), Vec3(0, -3, 0));
    Character &kip = *Put("Kip", {5, -2}).Get<Character>(), &nolla = *Put("Nolla", {-5, -2}).Get<Character>();
    Moves(kip, {0.5f, -1.5f});
    ASSERT_EQ(kip.State(), CharcterStateType::sit);
    Moves(nolla, {-0.1f, -1.5f});
    EXPECT_EQ(nolla.State(), CharcterStateType::sit);
}

TEST_F(Park, AHandTakesWhatIsPutWhereItWillHoldIt)
{
    Character& kip = *Put("Kip", {0, -2}).Get<Character>();
    Entity &ball = Put("Ball", {4, -3}), &teddy = Put("Teddy", {5, -3});
    Moves(ball, {0.95f, -2.4f});
    EXPECT_TRUE(ball.isItemHold);
    // The mirror of the ball's place, 0.95 to the other side. Both must be held at once, so the
    // second thing may not push out the first as a second hat does.
    Moves(teddy, {-0.95f, -2.4f});
    EXPECT_TRUE(teddy.isItemHold && ball.isItemHold);
    EXPECT_NEAR(teddy.object.Position().x, kip.object.Position().x - 0.95f, 0.2);
}

TEST_F(Park, WhoSatThereMakesRoom)
{
    Object& car = Copy(OriginalNamed("park/Car"), Vec3(-3, -3, 0));
    Character &kip = *Put("Kip", {2, -3}).Get<Character>(), &taz = *Put("Taz", {5, -3}).Get<Character>();
    Vec2 roof = Vec2(car.Position()) + Vec2(0, 1.8f);
    Moves(kip, roof);
    ASSERT_EQ(kip.State(), CharcterStateType::sit);
    // The same roof, (-3, -1.2), where Kip already sits. The two seconds after it give Kip time to
    // get down and be idle.
    Moves(taz, roof);
    child.Waits(2);
    EXPECT_EQ(taz.State(), CharcterStateType::sit);
    EXPECT_FALSE(kip.dropRef);
    EXPECT_EQ(kip.State(), CharcterStateType::idle);
}

TEST_F(Park, TwoFriendsFitIntoTheBathroom)
{
    Copy(OriginalNamed("park/Bathroom"), Vec3(0, -3, 0));
    child.TapsAt({0, -1});
    child.Waits(0.5f);
    Character &kip = *Put("Kip", {5, -3}).Get<Character>(), &taz = *Put("Taz", {-5, -3}).Get<Character>();
    // Both are let go at one spot, so the gap of more than 0.4 has to come from the bathroom and
    // not from the finger.
    for (Character* one : {&kip, &taz})
        Moves(*one, {0.1f, -1.6f});
    EXPECT_TRUE(kip.dropRef && taz.dropRef);
    EXPECT_GT(std::abs(kip.object.Position().x - taz.object.Position().x), 0.4f) << "both are seen";
    Character& oru = *Put("Oru", {5, -3}).Get<Character>();
    Moves(oru, {0.1f, -1.6f});
    EXPECT_TRUE(taz.dropRef && oru.dropRef);
    EXPECT_FALSE(kip.dropRef) << "hidden behind the others";
    EXPECT_GT(std::abs(oru.object.Position().x - taz.object.Position().x), 0.4f);
}

TEST_F(Park, NobodyMissesTheCarForWhatLiesBehindOrBeforeIt)
{
    Object& car = Copy(OriginalNamed("park/Car"), Vec3(0, -3.9f, 0));
    Put("Apple", {0.2f, -2.4f});
    Put("Ball", {0.2f, -4.2f});
    Put("Teddy", {5, -3}).LetGoAt({0, -2.4f}); // in it
    Character& kip = *Put("Kip", {-5, -3}).Get<Character>();
    // With the car at y = -3.9 Kip is let go at -2.5 and at -2, just below and just above the
    // apple and the teddy at -2.4.
    for (float up : {1.4f, 1.9f})
    {
        Moves(kip, Vec2(car.Position()) + Vec2(0, up));
        EXPECT_EQ(kip.State(), CharcterStateType::sit) << up;
        Moves(kip, {-5, -3});
    }
}

TEST_F(Park, AFingerTakesWhoStandsInFront)
{
    Copy(OriginalNamed("park/LemonJuicer"), Vec3(-5, -1, 0));
    Copy(OriginalNamed("park/Seat"), Vec3(0, -1, 0));
    Entity &glass = Put("Glass", {5, -3}), &taz = Put("Taz", {5, -3}), &teddy = Put("Teddy", {5, -3});
    Put("Oru", {5, 0});
    glass.LetGoAt({-5, -0.4f});
    taz.LetGoAt({0, 0.4f});
    teddy.LetGoAt({5.8f, -0.1f});
    child.Waits(4);
    for (Entity* behind : {&glass, &taz, &teddy})
    {
        ASSERT_TRUE(behind->dropRef);
        // At y = 0.1 the finger is 0.55 above the new Kip's position and in line with the one
        // behind, so either could be meant.
        Vec2 place(behind->object.Position().x, 0.1f);
        Entity& kip = Put("Kip", {place.x, -0.45f});
        Presses(1, place);
        Carries(1, place, {place.x, -4});
        // Asked while the finger is still down: Kip must be in its grip and the one behind must
        // have kept its place.
        EXPECT_TRUE(kip.isClick && behind->dropRef) << behind->object.Name();
        Lifts(1);
        Destroy(kip.object);
    }
}

TEST_F(Park, WhoFallsLandsInTheSeatBelow)
{
    Copy(OriginalNamed("park/Seat"), Vec3(0, -0.4f, 0));
    Character& kip = *Put("Kip", {4, -2}).Get<Character>();
    Moves(kip, {0.1f, 3.5f});
    child.Waits(1);
    EXPECT_EQ(kip.State(), CharcterStateType::sit);
}

TEST(FoodPark, PeopleAndToysSwimInWaterOnly)
{
    Child child("FoodPark");
    child.Waits(0.5f);
    const Vec2 pond(57, -1), island(57, 2), path(48, -2);
    for (const char* swimmer : {"Kip", "Ball"})
        for (Vec2 place : {pond, island, pond, path})
        {
            Ref<Entity> one = child.Finds<Entity>(swimmer);
            one->LetGoAt(place);
            child.Waits(2);
            EXPECT_EQ(one->object.Child("Swimming")->IsShown(), place == pond) << swimmer << " at " << place.x;
        }
}

TEST_F(Park, AThumbAtTheRimDisturbsNeitherPanningNorCarrying)
{
    auto x = [] { return Camera::Main()->object.Position().x; };
    Entity& apple = Put("Food", {0, -3});
    // A place on the screen, not in the world like the others, so the thumb stays at the rim
    // however far the camera pans.
    Vec2 rim(60, 500);
    Input::Down(1, rim);
    child.Waits(0.3f);
    Input::Down(2, OnScreen({2, 0}));
    child.Waits(0.05f);
    // The ground follows the finger from x = 2 to x = -2, so a camera that began at 0 ends near 4.
    Input::Move(2, OnScreen({-2, 0}));
    child.Waits(0.3f);
    Lifts(2, 0.1f);
    float panned = x();
    EXPECT_NEAR(panned, 4, 0.3);
    Presses(2, {0, -3});
    Carries(2, {0, -3}, {panned, -2}, 1);
    EXPECT_EQ(x(), panned);
    EXPECT_NEAR(apple.object.Position().x, panned, 0.2);
    Lifts(2);
    Lifts(1);
}

TEST_F(Park, APetEatsFoodAndHoldsWhatElseItGets)
{
    Character& cat = *Put("Cat", {0, -2}).Get<Character>();
    Ref<Object> cheese = Put("Cheese", {4, -3}).object;
    Entity& ball = Put("Ball", {5, -3});
    Moves(*cheese->Get<Entity>(), Vec2(cat.object.Position()) + Vec2(0.4f, -0.3f));
    EXPECT_FALSE(cheese);
    Moves(ball, Vec2(cat.object.Position()) + Vec2(0.4f, -0.3f));
    EXPECT_TRUE(ball.isItemHold);
    EXPECT_GT(ball.object.Position().x, cat.object.Position().x) << "in the nearer hand";
}

TEST(FoodPark, WhoeverIsLetGoAtTheBandstandDances)
{
    Child child("FoodPark");
    Ref<Character> taz = child.Finds<Character>("Taz");
    for (Vec2 place :
         {Vec2(36.4f, 1.5f), Vec2(35, 0.2f), Vec2(36.4f, -0.3f)}) // also low, where mushrooms stand before it
    {
        taz->LetGoAt({40, -3});
        child.Waits(1);
        taz->LetGoAt(place);
        child.Waits(0.5f);
        EXPECT_EQ(taz->State(), CharcterStateType::dance) << place.x << " " << place.y;
    }
    Ref<Entity> teddy = child.Finds<Entity>("Teddy");
    teddy->LetGoAt({38, 0.3f});
    child.Waits(1.5f);
    EXPECT_LT(teddy->Foot().y, -0.45f) << "before it, not on its wall";
}

TEST(FoodPark, NothingIsLostBehindSomebodyBehindFurniture)
{
    Child child("FoodPark");
    Ref<Entity> umbrella = child.Finds<Entity>("Umbrella"), oru = child.Finds<Entity>("Oru");
    Entity& cat = *CopyShown(OriginalNamed("park/Cat")).Get<Entity>();
    // Worked out from Oru's position, so it has to come before Oru is sent off to (8, -4).
    cat.StandAt(Vec2(oru->object.Position()) + Vec2(0, -0.7f));
    oru->LetGoAt({8, -4});
    umbrella->object.SetPosition(Vec2(cat.object.Position()));
    umbrella->ThrowOut({0, 0}); // at nobody's hands
    child.Waits(2);
    EXPECT_LT(umbrella->Foot().y, child.Finds<Object>("DishWasher")->Position().y);
}
