/*
 * Works the props of the park by tap, drag and drop and checks what they show, play or let in.
 * Places are given in the world, reckoned from where the copy was put, so moving a prop means
 * moving its taps too. The music tests share one rule: a speaker that starts silences the other,
 * be it by a tap, a dancer or PlaySong. Checks between Presses and Lifts are about a prop still
 * under the finger.
 */
#include "games/park/bush-character.h"
#include "games/park/car-movement.h"
#include "games/park/food-cooking-manager.h"
#include "games/park/tap-props.h"
#include "games/park/wall-boundary.h"
#include "park-trial.h"
#include "stage/speaker.h"

TEST_F(Park, TheMusicOnTheStageIsForTheLastOneThatCame)
{
    Object& stage = Copy(OriginalNamed("park/MusicStage"), Vec3(0, -1, 0));
    Ref<Speaker> music = stage.Get<Speaker>();
    Character &kip = *Put("Kip", {-6, -2}).Get<Character>(), &taz = *Put("Taz", {6, -2}).Get<Character>();
    Moves(kip, {0.5f, 0.5f});
    EXPECT_EQ(kip.State(), CharcterStateType::dance);
    EXPECT_TRUE(music->IsPlaying());
    Moves(taz, {-0.5f, 0.5f});
    child.Waits(1);
    EXPECT_EQ(taz.State(), CharcterStateType::dance);
    EXPECT_FALSE(kip.dropRef);
    EXPECT_EQ(kip.State(), CharcterStateType::dance) << "beside it, until somebody takes him";
    EXPECT_TRUE(music->IsPlaying());
    // Kip lost the place to Taz, so his leaving must not stop the music; it stops when Taz goes.
    Moves(kip, {-6, -3});
    EXPECT_EQ(kip.State(), CharcterStateType::idle);
    EXPECT_TRUE(music->IsPlaying());
    Moves(taz, {6, -3});
    EXPECT_FALSE(music->IsPlaying());
    EXPECT_EQ(taz.State(), CharcterStateType::idle);
}

TEST_F(Park, AnUmbrellaOpensWhereItIsOfUse)
{
    Copy(OriginalNamed("park/UmbrellaStand"), Vec3(0, -2, 0));
    Copy(OriginalNamed("park/ClothesStand"), Vec3(-4, -2, 0));
    Entity& umbrella = Put("Umbrella", {4, -3});
    auto isOpen = [&] { return umbrella.object.Child("Open")->IsShown(); };
    EXPECT_FALSE(isOpen());
    // Checked with the finger still down, since on bare ground the umbrella must close again after
    // Lifts.
    Presses(1, {4, -3});
    EXPECT_TRUE(isOpen());
    Carries(1, {4, -3}, {3, -3});
    Lifts(1);
    EXPECT_FALSE(isOpen());
    Moves(umbrella, {0, -0.9f});
    EXPECT_TRUE(isOpen());
    Moves(umbrella, {-4, -0.9f}); // the one for clothes
    EXPECT_FALSE(isOpen());
}

TEST_F(Park, TheMusicBoxPlaysWhatIsPutIn)
{
    Object& box = Copy(OriginalNamed("park/MusicBox"), Vec3(0, -2, 0));
    Ref<Speaker> music = box.Get<Speaker>();
    child.TapsAt({-0.5f, -1});
    EXPECT_TRUE(music->IsPlaying());
    // A drag of 1.5 straight up must bring the pitch to 2 without counting as a tap, which would
    // stop the music.
    Presses(1, {0.52f, -1.5f});
    Carries(1, {0.52f, -1.5f}, {0.52f, 0});
    Lifts(1, 0.1f);
    EXPECT_NEAR(music->pitch, 2, 0.01);
    EXPECT_TRUE(music->IsPlaying());
    child.TapsAt({-0.5f, -1});
    EXPECT_FALSE(music->IsPlaying());

    Entity &record = Put("Record", {4, -3}), &apple = Put("Food", {6, -3});
    Moves(apple, {0, -1});
    EXPECT_FALSE(music->IsPlaying());
    Moves(apple, {6, -3});
    Moves(record, {-0.3f, -1});
    child.Waits(2);
    EXPECT_TRUE(music->IsPlaying());
    EXPECT_EQ(record.rigidbody2d->kind, BodyKind::Kinematic) << "it lies on the ground again";
    Moves(*Put("Kip", {-5, -3}).Get<Entity>(), Vec2(Copy(OriginalNamed("park/MusicStage"), Vec3(5, 0, 0)).Position()));
    EXPECT_EQ(box.GetInChildren<Animation>()->State(), "Stop") << "somebody dances to another song";
}

TEST_F(Park, LookingAroundWorksNothing)
{
    Ref<Speaker> music = Copy(OriginalNamed("park/MusicBox"), Vec3(0, -2, 0)).Get<Speaker>();
    Ref<TapToggleAnimation> door = Copy(OriginalNamed("park/Door"), Vec3(0, 1, 0)).Get<TapToggleAnimation>();
    for (Vec2 prop : {Vec2(-0.5f, -1), Vec2(0, 1.6f)})
    {
        // Worked out anew for each prop: the first round has moved the camera, so a point reckoned
        // earlier would miss the door.
        Vec2 finger = OnScreen(prop);
        float eye = Camera::Main()->object.Position().x;
        Presses(1, prop);
        Input::Move(1, finger + Vec2(300, 0));
        child.Waits(0.2f);
        Lifts(1);
        EXPECT_LT(Camera::Main()->object.Position().x, eye - 2);
    }
    EXPECT_FALSE(music->IsPlaying());
    EXPECT_FALSE(door->IsOn());
}

TEST_F(Park, OneSongIsPlayedAtATime)
{
    Ref<Speaker> box = Copy(OriginalNamed("park/MusicBox"), Vec3(0, -2, 0)).Get<Speaker>();
    Ref<Speaker> stage = Copy(OriginalNamed("park/MusicStage"), Vec3(12, -1, 0)).Get<Speaker>();
    // With the same sound on both, it is the speaker that has to be told apart, not the song.
    stage->sound = box->sound;
    child.TapsAt({-0.5f, -1});
    FoodCookingManager::instance->PlaySong(stage);
    EXPECT_FALSE(box->IsPlaying());
    // A tap on a playing box stops it. If the silenced box still counted itself as playing, this
    // tap would be spent on stopping it.
    child.TapsAt({-0.5f, -1}); // once is enough
    EXPECT_TRUE(box->IsPlaying());
    EXPECT_FALSE(stage->IsPlaying());
}

TEST_F(Park, ANewSongStopsTheOthers)
{
    Object &box = Copy(OriginalNamed("park/MusicBox"), Vec3(-6, -2, 0)),
           &stage = Copy(OriginalNamed("park/MusicStage"), Vec3(2, -1, 0));
    Character& kip = *Put("Kip", {6, -3}).Get<Character>();
    Ref<Speaker> boxMusic = box.Get<Speaker>(), stageMusic = stage.Get<Speaker>();
    child.TapsAt({-6.5f, -1});
    ASSERT_TRUE(boxMusic->IsPlaying());
    Moves(kip, {2, 0.5f});
    EXPECT_TRUE(stageMusic->IsPlaying());
    EXPECT_FALSE(boxMusic->IsPlaying());
    EXPECT_EQ(box.GetInChildren<Animation>()->State(), "Stop");
    child.TapsAt({-6.5f, -1});
    EXPECT_TRUE(boxMusic->IsPlaying()) << "one tap is enough";
    EXPECT_FALSE(stageMusic->IsPlaying());
}

TEST_F(Park, TheSunSetsAndComesBack)
{
    Object& sky = Copy(OriginalNamed("park/Sky"));
    child.Taps("Sun");
    child.Waits(0.2f);
    // The place is asked for again because the sun is on its way. A tap that counted here could
    // bring it back before the check.
    child.TapsAt(Vec2(sky.Child("Sun")->Position())); // no answer while it sets
    child.Waits(1.2f);
    EXPECT_FALSE(child.Sees("Sun"));
    EXPECT_TRUE(child.Sees("Star1"));
    child.Taps("Moon");
    child.Waits(1.2f);
    EXPECT_TRUE(child.Sees("Sun"));
    EXPECT_FALSE(child.Sees("Moon"));
    EXPECT_FALSE(child.Sees("Star1"));
}

TEST_F(Park, ACarRollsOnToTheEndOfItsRoad)
{
    Object& car = Copy(OriginalNamed("park/Car"), Vec3(-6, -3, 0));
    auto x = [&] { return car.Position().x; };
    Presses(1, {-6, -2.5f});
    // The finger climbs from y = -2.5 to -1, but the car must keep to its road at y = -3 and
    // follow along x alone.
    Carries(1, {-6, -2.5f}, {0, -1}, 0.3f);
    EXPECT_NEAR(x(), 0, 1);
    EXPECT_NEAR(car.Position().y, -3, 0.01);
    float letGo = x();
    Lifts(1, 2.5f);
    EXPECT_GT(x(), letGo + 1);
    Presses(1, {x(), -2.5f});
    // Both ends are worked out before the drag, so the finger goes 20 units on while the road's
    // end holds the car at x = 10.
    Carries(1, {x(), -2.5f}, {x() + 20, -2.5f}, 0.5f);
    EXPECT_LE(x(), 10.01f);
    Lifts(1);
}

TEST_F(Park, TheCarTakesSomebodyAlong)
{
    Object& car = Copy(OriginalNamed("park/Car"), Vec3(-6, -3, 0));
    Character& kip = *Put("Kip", {5, -3}).Get<Character>();
    Moves(kip, {-6, -1.2f});
    EXPECT_EQ(kip.State(), CharcterStateType::sit);
    // Pressed 0.3 above the car's position, well below the 1.8 where Kip was let go, so the finger
    // takes the car and not its passenger.
    Presses(1, {-6, -2.7f});
    Carries(1, {-6, -2.7f}, {0, -2.7f}, 0.5f);
    Lifts(1, 2);
    EXPECT_GT(car.Position().x, -1);
    EXPECT_NEAR(kip.object.Position().x, car.Position().x, 0.5);
}

TEST_F(Park, SixLeavesHideSomebody)
{
    Object& bush = Copy(OriginalNamed("park/Bush"), Vec3(0, -2, 0));
    child.Waits(1.5f);
    auto tapsAll = [&]
    {
        // Leaves are tapped by name, so each must be gone once tapped, or six taps would not bring
        // the count to zero. The second call needs all six grown back.
        EXPECT_EQ(child.Count("Leaf"), 6);
        for (int i = 0; i < 6; ++i)
            child.Taps("Leaf");
        EXPECT_EQ(child.Count("Leaf"), 0);
    };
    tapsAll();
    child.Waits(1.5f);
    EXPECT_TRUE(bush.Child("Look")->Get<Animation>()->IsPlaying("tap"));
    child.Waits(9);
    tapsAll();
}

TEST_F(Park, WhatFliesOutComesBack)
{
    Object& wall = CreateObject("SideBoundary");
    wall.SetPosition(Vec3(8, 0, 0));
    BoxCollider& box = wall.Add<BoxCollider>();
    box.size = {2, 20};
    box.trigger = true;
    wall.Add<WallBoundary>();
    Entity& apple = Put("Food", {5, -2});
    // Thrown from x = 5 towards the wall at 8. It must end left of 7.5 and be Kinematic again, as
    // things at rest are.
    apple.ThrowOut({0.4f, 0.25f});
    child.Waits(3);
    EXPECT_LT(apple.object.Position().x, 7.5f);
    EXPECT_EQ(apple.rigidbody2d->kind, BodyKind::Kinematic);
}

TEST_F(Park, ABrushPaintsInTheColourItWasDippedIn)
{
    Object &easel = Copy(OriginalNamed("park/Easel"), Vec3(0, -3, 0)),
           &bucket = Copy(OriginalNamed("park/PaintBucket"), Vec3(4, -3, 0));
    Entity& brush = Put("Brush", {6, -3});
    child.TapsAt({4, -2.5f});
    child.Waits(0.5f);
    Moves(brush, {4, -2.2f});
    child.Waits(0.5f);
    // Read from the bucket after the tap, so the test holds whatever colour the bucket has.
    Color paint = bucket.Child("Paint")->Get<Picture>()->color;
    EXPECT_EQ(brush.object.Child("Tip")->Get<Picture>()->color, paint);
    Presses(1, Vec2(brush.object.Position()));
    Carries(1, Vec2(brush.object.Position()), {-0.3f, -2});
    // The finger is still down from the line before, so this is one stroke, 0.6 wide, across the
    // canvas.
    Carries(1, {-0.3f, -2}, {0.3f, -2});
    Lifts(1);
    std::shared_ptr<Texture> canvas = easel.Child("Canvas")->Get<Picture>()->sprite.Texels2D();
    EXPECT_EQ(std::ranges::count(canvas->Texels(), ToTexel(paint)) > 500, true);
}

TEST(FoodPark, TheStageDoesntCoverTheMicrophone)
{
    Child child("FoodPark");
    Ref<Object> upper = child.Finds<Object>("Microphone")->Child("Upper");
    // The microphone stands away from where the camera begins, and a tap needs it on the screen.
    Camera::Main()->object.SetPosition(Vec2(38, 0));
    child.Waits(0.5f);
    float high = upper->Position().y;
    child.TapsAt(Vec2(upper->Position()));
    child.Waits(0.5f);
    EXPECT_LT(upper->Position().y, high - 0.3f);
}

TEST_F(Park, WhatIsInTheFridgeCanBeTakenWhileItIsOpen)
{
    Copy(OriginalNamed("park/Fridge"), Vec3(0, -3, 0));
    Entity &cheese = Put("Cheese", {5, -3}), &jam = Put("Jam", {7, -3});
    // The fridge starts open and takes the cheese; the first tap closes it and the second opens it
    // again.
    Moves(cheese, {0, -2.4f});
    ASSERT_TRUE(cheese.dropRef);
    child.TapsAt({0.5f, -1});
    child.Waits(1);
    // Behind the closed door the cheese has its collider off, so no finger can take it.
    EXPECT_FALSE(cheese.collider2d->IsActive());
    Moves(jam, {0, -1.4f});
    EXPECT_FALSE(jam.dropRef) << "it is closed";
    child.TapsAt({0.5f, -1});
    child.Waits(1);
    Moves(cheese, {5, -3});
    EXPECT_NEAR(cheese.object.Position().x, 5, 0.5);
}
