/*
 * Checks hits, contacts and bodies by building small scenes and asking where things are. Queries
 * are made right after a change, without a frame between, because they must know the present
 * state. Contacts and falling bodies need time, so those tests advance it with Steps and then read
 * the diary that Feeler writes. Default shapes are one unit wide, and most expected numbers follow
 * from that and from steps of 0.02 seconds.
 */
#include "stage/physics.h"

#include "diary.h"
#include "stage/drawing.h"
#include "stage/scene.h"
#include "stage/time/frame.h"
#include "stage/time/smooth-motion.h"

#include <gtest/gtest.h>

namespace
{
// Each frame lasts 0.02 seconds, just one step of the physics, so 50 of them are a second and
// speeds can be worked out by hand.
void Steps(int count = 1)
{
    for (int i = 0; i < count; ++i)
        RunFrame(0.02f, false);
}

std::string Names(const std::vector<Hit>& hits)
{
    std::string names;
    for (const Hit& hit : hits)
        names += (names.empty() ? "" : " ") + hit.collider->object.Name();
    return names;
}

// Writes down what its object touches.
class Feeler : public Component
{
    void Touched(const Contact& contact) override { Write("+", contact); }
    void Parted(const Contact& contact) override { Write("-", contact); }
    // The name in front is the one that hears, the name behind is what it touches: "Hand+Cup" for
    // a beginning, "Hand-Cup" for an end.
    void Write(const std::string& what, const Contact& contact) { Note(object.Name() + what + contact.object.Name()); }

    LOCAL_SCENE(Feeler)
};

// Is gone at the first touch.
class Bubble : public Component
{
    // Destroys its object in the middle of reporting contacts, so the other side may not have
    // heard of the touch yet.
    void Touched(const Contact&) override { Destroy(object); }

    LOCAL_SCENE(Bubble)
};

class PhysicsTest : public testing::Test
{
protected:
    void SetUp() override { ReadDiary(); }
    void TearDown() override
    {
        EndStage();
        // Gravity doesn't belong to an object, so ending the stage isn't relied on to reset it for
        // the next test.
        SetGravity({0, -9.81f});
    }

    static Object& Make(const std::string& name, Vec3 place, Ref<Object> parent = {})
    {
        Object& object = CreateObject(name, parent);
        object.SetPosition(place);
        return object;
    }
    template <class Shape = BoxCollider> static Object& MakeTrigger(const std::string& name, Vec3 place)
    {
        Object& object = Make(name, place);
        object.Add<Shape>().trigger = true;
        return object;
    }
    static Object& MakeFloor()
    {
        // Two units high around -1, so the upper side lies at height 0 and a ball of radius 0.5
        // rests at 0.5.
        Object& floor = Make("Floor", {0, -1, 0});
        floor.Add<BoxCollider>().size = {20, 2};
        return floor;
    }
    static Object& MakeBall(Vec3 place)
    {
        Object& ball = Make("Ball", place);
        ball.Add<CircleCollider>();
        ball.Add<Body>();
        return ball;
    }
};
} // namespace

// ---- Hits ----

TEST_F(PhysicsTest, HitsComeFrontmostFirst)
{
    MakeTrigger("Far", {0, 0, 1});
    MakeTrigger("Table", {0, 0, 0}).Add<Picture>().order = 5;
    MakeTrigger("Plate", {0, 0, 0}).Add<Picture>().order = 7;
    MakeTrigger("Cloth", {0, 0, 0}).Add<Picture>().sortingLayer = SortingLayer("Min");
    Object& cake = Make("Cake", {0, 0, 0});
    // Stands for both parts, so they lie between the plate's 7 and the table's 5 in spite of their
    // 100 and 200.
    cake.Add<SortingGroup>().order = 6;
    for (int order : {100, 200})
    {
        Object& part = Make("Cake" + std::to_string(order), {0, 0, 0}, cake);
        part.Add<Picture>().order = order;
        part.Add<BoxCollider>();
    }
    MakeTrigger("Near", {0, 0, -1});
    // For hits depth comes before layer and order: Near wins without any picture, and Far is last
    // even behind the cloth in its lower layer. At equal depth the drawing order decides.
    EXPECT_EQ(Names(HitsAt({0, 0})), "Near Plate Cake200 Cake100 Table Cloth Far");
    EXPECT_EQ(FirstHitAt({0, 0}).collider->object.Name(), "Near");
    EXPECT_FALSE(FirstHitAt({3, 0}));
}

TEST_F(PhysicsTest, WhatStandsOnACanvasIsHitInTheOrderInWhichItIsDrawn)
{
    Object& shelf = Make("Shelf", {0, 0, 0});
    Canvas& canvas = shelf.Add<Canvas>();
    canvas.order = 3;
    Make("Salt", {0, 0, 0}, shelf).Add<Picture>();
    shelf.Child("Salt")->Add<BoxCollider>();
    MakeTrigger("Gull", {0, 0, 0}).Add<Picture>().order = 50;
    MakeTrigger("Sign", {0, 0, 0}).Add<Picture>().sortingLayer = SortingLayer("TopLayer");
    // The canvas has order 3 against the gull's 50, so it is its layer that puts the salt in
    // front. With the default layer below, the orders decide and the gull wins.
    EXPECT_EQ(Names(HitsAt({0, 0})), "Sign Salt Gull");
    canvas.sortingLayer = {};
    EXPECT_EQ(Names(HitsAt({0, 0})), "Sign Gull Salt");
}

TEST_F(PhysicsTest, HitsKnowThePresentPlace)
{
    Object& parent = Make("Parent", {0, 0, 0});
    Object& box = Make("Box", {0, 0, 0}, parent);
    BoxCollider& collider = box.Add<BoxCollider>();
    // Asks without a step in between, so each change to size, parent or switch must count at once.
    auto isAt = [](float x) { return bool(FirstHitAt({x, 0})); };
    EXPECT_TRUE(isAt(0.4f));
    for (float width : {3.f, 2.f, 1.f})
    {
        collider.size.x = width;
        // Tests 0.1 to both sides of the edge. The width shrinks from pass to pass, so an old,
        // larger shape would be noticed.
        EXPECT_TRUE(isAt(width / 2 - 0.1f) && !isAt(width / 2 + 0.1f)) << width;
    }
    parent.SetPosition(Vec2(5, 0));
    EXPECT_TRUE(!isAt(0.4f) && isAt(5.4f));
    // Twice as wide and mirrored, the box reaches from 4 to 6. A depth of 0 must not make it
    // vanish.
    parent.SetScale({-2, 1, 0});
    EXPECT_TRUE(isAt(5.9f) && !isAt(6.1f));
    parent.SetAngle(90);
    EXPECT_TRUE(!isAt(5.9f));
    // The quarter turn takes the offset (0, 1) to (-1, 0), so the middle moves from 5 to 4 and the
    // box reaches from 3.5 to 4.5.
    collider.offset = {0, 1};
    EXPECT_TRUE(!isAt(5.4f) && isAt(4));
    // Without width there is no area to hit, not even on the line itself.
    collider.size = {0, 1};
    EXPECT_TRUE(!isAt(4));
    collider.size = {1, 1};
    collider.SwitchOff();
    EXPECT_FALSE(isAt(4));
    collider.SwitchOn();
    EXPECT_TRUE(isAt(4));
    parent.Hide();
    EXPECT_FALSE(isAt(4));
}

TEST_F(PhysicsTest, EachShapeCoversItsOwnGround)
{
    struct Case
    {
        std::string name;
        std::function<void(Object&)> add;
        std::vector<Vec2> inside, outside;
    };
    auto polygon = [](std::vector<Vec2> points, bool open = false)
    {
        // Captures by value, since the points are gone when the case is finally run.
        return [=](Object& object)
        {
            auto& collider = object.Add<PolygonCollider>();
            collider.points = points;
            collider.open = open;
        };
    };
    // A vessel with walls 0.2 thick, as one outline that bends inward. The hollow must stay free,
    // so the shape may not be closed to its hull.
    const std::vector<Vec2> cup = {{-1, 1},   {-1, -1},      {1, -1},        {1, 1},
                                   {0.8f, 1}, {0.8f, -0.8f}, {-0.8f, -0.8f}, {-0.8f, 1}};
    for (const Case& one :
         std::vector<Case>{
             {"box",
              [](Object& object) {
                  object.Add<BoxCollider>().size = {2, 1};
              },
              {{0.9f, 0.4f}},
              {{0.9f, 0.6f}}},
             {"circle", [](Object& object) { object.Add<CircleCollider>(); }, {{0.3f, 0.3f}}, {{0.4f, 0.4f}}},
             {"upright capsule",
              [](Object& object) { object.Add<CapsuleCollider>(); },
              {{0, 0.9f}, {0.45f, 0.4f}},
              {{0.4f, 0.9f}}},
             {"lying capsule",
              [](Object& object) {
                  object.Add<CapsuleCollider>().size = {2, 1};
              },
              {{0.9f, 0}},
              {{0.9f, 0.4f}}},
             {"no size", [](Object& object) { object.Add<CircleCollider>().radius = 0; }, {}, {{0, 0}}},
             {"cup", polygon(cup), {{-0.9f, 0}, {0.9f, 0}, {0, -0.9f}}, {{0, 0}, {0, 0.9f}, {0, -1.1f}}},
             {"walls", polygon(cup, true), {}, {{-0.9f, 0}, {0, 0}}}})
    {
        // Away from the middle, and the points are shifted by the same (3, 2), so a shape that
        // ignored its place would fail.
        Object& object = Make("Thing", {3, 2, 0});
        one.add(object);
        for (Vec2 point : one.inside)
            EXPECT_TRUE(FirstHitAt(point + Vec2(3, 2))) << one.name << " " << point.x << " " << point.y;
        for (Vec2 point : one.outside)
            EXPECT_FALSE(FirstHitAt(point + Vec2(3, 2))) << one.name << " " << point.x << " " << point.y;
        // The next shape comes to the same place and would otherwise be hidden behind this one.
        Destroy(object);
    }
}

TEST_F(PhysicsTest, ASpriteLendsItsOutline)
{
    // An L, half clear as glass, with a speck of dust beside it.
    auto texture = std::make_shared<Texture>(200, 100);
    // In units around the middle the upright arm reaches from -1 to -0.5, the foot from -0.5 to
    // -0.2 in height, and the speck lies at (0.5, 0.3).
    for (int y = 0; y < 100; ++y)
        for (int x = 0; x < 200; ++x)
            if (x < 50 || y < 30 || (x == 150 && y == 80))
                texture->Set(x, y, {255, 255, 255, 90});
    Object& glass = Make("Glass", {10, 0, 0});
    auto& picture = glass.Add<Picture>();
    picture.sprite = Sprite::From(texture, {0, 0, 200, 100});
    // No points are given, so the outline comes from the picture, and it follows when the picture
    // is flipped.
    glass.Add<PolygonCollider>();
    auto covers = [](Vec2 point) { return bool(FirstHitAt(Vec2(10, 0) + point)); };
    EXPECT_TRUE(covers({-0.9f, 0.4f}) && covers({0.9f, -0.4f}) && covers({-0.53f, 0.4f}));
    // The speck doesn't count, and 0.03 beside the arm or above the foot is already free. Alpha 90
    // of 255 is enough to be solid.
    EXPECT_TRUE(!covers({0.5f, 0.3f}) && !covers({-0.47f, 0.4f}) && !covers({0, -0.17f}));
    picture.flipX = true;
    EXPECT_TRUE(!covers({-0.9f, 0.4f}) && covers({0.9f, 0.4f}));
}

TEST_F(PhysicsTest, ABoxFitsWhateverThePictureShows)
{
    Object& food = Make("Food", {10, 0, 0});
    auto& box = food.Add<BoxCollider>();
    box.fits = true;
    // There is no picture to fit yet, so the box has no area.
    EXPECT_FALSE(FirstHitAt({10, 0}));
    auto& picture = food.Add<Picture>();
    // Left entirely clear: the box goes by the sprite's rectangle and not by the texels that can
    // be seen.
    auto texture = std::make_shared<Texture>(400, 400);
    // The area is left, bottom, width and height. With its pivot in the lower left corner the wide
    // sprite reaches from 10 to 14, and flipped about that pivot from 6 to 10.
    for (auto [sprite, flip, bounds] : std::vector<std::tuple<Sprite, bool, Area>>{
             {Sprite::From(texture, {0, 0, 200, 100}), false, {9, -0.5f, 2, 1}},
             {Sprite::From(texture, {0, 0, 400, 100}, {0, 0}), false, {10, 0, 4, 1}},
             {Sprite::From(texture, {0, 0, 400, 100}, {0, 0}), true, {6, 0, 4, 1}}})
    {
        picture.sprite = sprite;
        picture.flipX = flip;
        EXPECT_EQ(box.Bounds(), bounds);
        // Goes from the centre to just inside the upper right corner, and on the next line to just
        // outside.
        EXPECT_TRUE(FirstHitAt(bounds.Centre() + Vec2(bounds.width, bounds.height) * 0.49f));
        EXPECT_FALSE(FirstHitAt(bounds.Centre() + Vec2(bounds.width, bounds.height) * 0.51f));
    }
}

TEST_F(PhysicsTest, PointsGoAroundAnyShapeInEvenSteps)
{
    // Four arms with inner corners, and an island beside them.
    auto texture = std::make_shared<Texture>(300, 200);
    for (int y = 0; y < 200; ++y)
        for (int x = 0; x < 300; ++x)
            if ((x < 200 && (std::abs(x - 100) < 20 || std::abs(y - 100) < 20)) || (x > 250 && y < 50))
                texture->Set(x, y, {255, 255, 255, 255});
    std::vector<Vec2> points = PointsAround(Sprite::From(texture, {0, 0, 300, 200}, {0, 0}), 0.1f);
    // The cross has the same circumference as the square around it, 4 times 2 units, so 80 steps
    // of 0.1. The island adds nothing.
    EXPECT_NEAR(float(points.size()), 80, 2);
    EXPECT_NEAR(points.at(0).x, 2, 0.02f);
    float area = 0;
    for (size_t i = 0; i < points.size(); ++i)
    {
        Vec2 at = points[i], next = points[(i + 1) % points.size()], fromMiddle = glm::abs(at - 1.f);
        EXPECT_NEAR(glm::distance(at, next), 0.1f, 0.035f) << i; // shorter across a corner
        float near = std::min(fromMiddle.x, fromMiddle.y), far = std::max(fromMiddle.x, fromMiddle.y);
        // Seen from the middle, a point lies either on the long side of an arm, 0.2 from its axis,
        // or on its end, 1 away.
        EXPECT_TRUE(near < 0.22f && far < 1.02f && (near > 0.18f || far > 0.98f)) << at.x << " " << at.y;
        area += (at.x * next.y - at.y * next.x) / 2;
    }
    // Two bars of 0.8 less the shared 0.16 make 1.44. The sum is positive only if the points run
    // counter-clockwise.
    EXPECT_NEAR(area, 1.44f, 0.05f) << "counter-clockwise";
    EXPECT_TRUE(PointsAround({}, 1).empty());
    EXPECT_TRUE(PointsAround(Sprite::From(std::make_shared<Texture>(9, 9), {0, 0, 9, 9}), 0).empty());
}

TEST_F(PhysicsTest, QueriesReachAsFarAsTheySay)
{
    // Made out of order, so that the sorting by distance is really put to the test.
    for (int x : {3, 1, 2})
        MakeTrigger<CircleCollider>("Pea" + std::to_string(x), {x * 2, 0, 0});
    Object& wall = Make("Wall", {5, 0, 0});
    wall.layer = ObjectLayer("Item");
    auto& line = wall.Add<PolygonCollider>();
    line.open = true;
    line.points = {{0, -1}, {0, 1}};

    // The direction is five long but counts only as a direction, and the reach is 7. The second
    // pea has its middle at 4 and its rim at 3.5, which is where it is met.
    auto along = HitsAlong({0, 0}, {5, 0}, 7);
    EXPECT_EQ(Names(along), "Pea1 Pea2 Wall Pea3");
    EXPECT_NEAR(along.at(1).distance, 3.5f, 1e-4f);
    EXPECT_NEAR(along.at(1).point.x, 3.5f, 1e-4f);
    // Takes the layer Default only and leaves out the first pea. The third begins at 5.5, beyond
    // the reach.
    EXPECT_EQ(Names(HitsAlong({0, 0}, {1, 0}, 4.9f, {{"Default"}, *FindObject("Pea1")})), "Pea2");
    // A ray without length still finds what it starts in.
    EXPECT_EQ(HitsAlong({4, 0}, {0, 1}, 0).size(), 1);

    // The gap between the peas goes from 2.5 to 3.5. A box 0.9 wide fits into it and one of 1.1
    // touches both, also when its height is turned to lie across.
    EXPECT_EQ(Names(HitsInBox({3, 0}, {0.9f, 1})), "");
    EXPECT_EQ(HitsInBox({3, 0}, {1.1f, 1}).size(), 2);
    EXPECT_EQ(HitsInBox({3, 0}, {1, 1.1f}, 90).size(), 2);
    EXPECT_EQ(Names(HitsInCircle({4, 1}, 0.6f)), "Pea2");
    Ref<Collider> second = FindObject("Pea2")->Get<Collider>();
    EXPECT_EQ(Names(HitsWith(*second)), "");
    // The pea now reaches from 4.3 to 5.3. That crosses the wall at 5 but not the third pea at
    // 5.5, and 5.3 is then its point nearest to 9.
    second->offset = {0.8f, 0};
    EXPECT_EQ(Names(HitsWith(*second)), "Wall");
    EXPECT_NEAR(second->NearestPoint({9, 0}).x, 5.3f, 1e-4f);
}

// ---- Contacts ----

TEST_F(PhysicsTest, ContactsComeWithWhateverMoves)
{
    Object& hand = MakeTrigger("Hand", {0, 0, 0});
    hand.Add<Feeler>();
    Object& cup = MakeTrigger("Cup", {3, 0, 0});
    Steps();
    EXPECT_EQ(ReadDiary(), "");
    hand.SetPosition(Vec2(2.5f, 0));
    Steps();
    EXPECT_EQ(ReadDiary(), "Hand+Cup");
    // A touch is told once when it begins, not again in each step.
    Steps(2);
    EXPECT_EQ(ReadDiary(), "");
    // This time the other one moves away, and the hand that stayed must hear of it too.
    cup.MoveXTo(6, 0);
    Steps(2);
    EXPECT_EQ(ReadDiary(), "Hand-Cup");
}

TEST_F(PhysicsTest, ContactsEndAtOnceWithTheCollider)
{
    Object& hand = MakeTrigger("Hand", {0, 0, 0});
    hand.Add<Feeler>();
    Object& cup = MakeTrigger("Cup", {0, 0, 0});
    cup.Add<Feeler>();
    auto touchAgain = []
    {
        Steps();
        EXPECT_EQ(ReadDiary(), "Hand+Cup Cup+Hand");
    };
    touchAgain();
    cup.Get<Collider>()->SwitchOff();
    // No step has run since: switching off tells both sides by itself.
    EXPECT_EQ(ReadDiary(), "Hand-Cup Cup-Hand");
    cup.Get<Collider>()->SwitchOn();
    touchAgain();
    cup.Hide();
    EXPECT_EQ(ReadDiary(), "Hand-Cup"); // what is hidden hears nothing
    cup.Show();
    touchAgain();
    Destroy(cup);
    EXPECT_EQ(ReadDiary(), "Hand-Cup");
    Steps();
    // The parting was told when the cup was destroyed, so the next step must not tell it again.
    EXPECT_EQ(ReadDiary(), "");
}

TEST_F(PhysicsTest, BothSidesHearOfAnEndingTouch)
{
    MakeTrigger("Bubble", {0, 0, 0}).Add<Bubble>();
    MakeTrigger("Hand", {0, 0, 0}).Add<Feeler>();
    Steps();
    // The bubble ends in its own callback. The hand still hears the beginning before the end,
    // whichever side is told first.
    EXPECT_EQ(ReadDiary(), "Hand+Bubble Hand-Bubble");
}

TEST_F(PhysicsTest, TheOwnerOfABodyHearsItsColliders)
{
    Object& train = Make("Train", {0, 0, 0});
    train.Add<Body>().kind = BodyKind::Kinematic;
    train.Add<Feeler>();
    Make("Wheel", {0, 0, 0}, train).Add<CircleCollider>();
    Make("Bell", {0, 0, 0}, train).Add<CircleCollider>(); // one body doesn't touch itself
    MakeTrigger("Rail", {0.9f, 0, 0});
    Steps();
    // Twice, because the wheel and the bell each touch the rail. The train has no collider itself
    // and hears for both through its body.
    EXPECT_EQ(ReadDiary(), "Train+Rail Train+Rail");
    EXPECT_EQ(FirstHitAt({-0.1f, 0}).Owner().Name(), "Train");
}

// ---- Bodies ----

TEST_F(PhysicsTest, ABallFallsLandsAndRests)
{
    MakeFloor();
    Object& ball = MakeBall({0, 3, -2});
    ball.Add<Feeler>();
    Steps(10);
    // Speed grows before each move, so ten steps fall 9.81 * 0.02 * 0.02 * (1 + ... + 10), about
    // 0.216. The formula gives the same sum.
    EXPECT_NEAR(ball.Position().y, 3 - 9.81f / 2 * 0.2f * 0.22f, 0.01f);
    EXPECT_EQ(ball.Position().z, -2);
    Steps(90);
    // Only the first ten characters, the length of this entry, since what follows doesn't matter
    // here.
    EXPECT_EQ(ReadDiary().substr(0, 10), "Ball+Floor");
    EXPECT_NEAR(ball.Position().y, 0.5f, 0.02f);
    Steps(100); // asleep by now
    EXPECT_EQ(ReadDiary().find('-'), std::string::npos);

    // A ball at rest must wake up when the ground goes, or it would hang in the air.
    FindObject("Floor")->Hide();
    Steps(20);
    EXPECT_LT(ball.Position().y, 0.2f);
}

TEST_F(PhysicsTest, APartWithAStillBodyGoesAlong)
{
    Object& ball = MakeBall({0, 0, 0});
    Object& handle = Make("Handle", {1, 0, 0}, ball);
    handle.Add<Body>().kind = BodyKind::Kinematic;
    Steps(50);
    EXPECT_LT(ball.Position().y, -4);
    // A kinematic body isn't left behind: it keeps its place in the parent while that falls nearly
    // five units.
    EXPECT_EQ(handle.LocalPosition(), Vec3(1, 0, 0));
    handle.Get<Body>()->kind = BodyKind::Dynamic; // falls from there on its own
    Steps(1);
    // It has to start from where its parent carried it. From its first place it would be more than
    // four units higher.
    EXPECT_NEAR(handle.Position().y, ball.Position().y, 0.3f);
}

TEST_F(PhysicsTest, ObjectAndBodyGoTogether)
{
    Object& ball = MakeBall({0, 0, 0});
    Body& body = *ball.Get<Body>();
    body.gravity = 0;
    body.SetVelocity({5, 0});
    body.SetSpin(90);
    Steps(50);
    EXPECT_NEAR(ball.Position().x, 5, 0.01f);
    EXPECT_NEAR(ball.WorldAngle(), 90, 5);
    ball.SetPosition(Vec2(-10, 3));
    Steps(10);
    // Placing the ball doesn't stop it: from -10 it goes on at 5 per second, one unit in 0.2
    // seconds.
    EXPECT_NEAR(ball.Position().x, -9, 0.01f);
    body.kind = BodyKind::Static;
    Steps(10);
    EXPECT_NEAR(ball.Position().x, -9, 0.01f);
    body.kind = BodyKind::Dynamic;
    body.mass = 2;
    body.Push({4, 0});
    // A push of 4 on a mass of 2 gives a speed of 2. That also shows that being static took away
    // the old 5.
    EXPECT_NEAR(body.Velocity().x, 2, 0.01f);
    ball.Hide();
    Steps(10);
    ball.Show();
    EXPECT_EQ(body.Velocity(), Vec2(0));
    SetGravity({0, 2});
    body.gravity = 1;
    Steps(50);
    EXPECT_NEAR(body.Velocity().y, 2, 0.01f);
}

TEST_F(PhysicsTest, MotionIsSeenToBeEven)
{
    Object& ball = MakeBall({4, 0, 0});
    ball.Get<Body>()->gravity = 0;
    ball.Get<Body>()->SetVelocity({6, 0});
    float before = 0;
    for (int frame = 0; frame < 12; ++frame)
    {
        // Frames of 1/60 second don't fit steps of 0.02, so some frames bring a step and others
        // none. Places as such would jerk.
        RunFrame(1 / 60.f, false);
        float present = ball.Position().x;
        {
            // While this lives, places read as they are drawn, 6 / 60 = 0.1 further in each frame.
            // The first two frames are left out, and at the end of the block the true place must
            // be back.
            SmoothMotion asDrawn;
            EXPECT_TRUE(frame < 2 || std::abs(ball.Position().x - before - 0.1f) < 1e-3f) << frame;
            before = ball.Position().x;
        }
        EXPECT_EQ(ball.Position().x, present);
    }
    // Twelve frames are 0.2 seconds, so 4 + 6 * 0.2.
    EXPECT_NEAR(ball.Position().x, 5.2f, 0.01f);
}

TEST_F(PhysicsTest, WhatMovesPushes)
{
    MakeFloor();
    Object& ball = MakeBall({1, 0.5f, 0});
    // It has no body and is moved by hand, yet it must push like one. Its right side is at 0, half
    // a unit from the ball.
    Object& hand = Make("Hand", {-0.5f, 0.5f, 0});
    hand.Add<BoxCollider>();
    Steps(100);
    EXPECT_NEAR(ball.Position().x, 1, 0.01f);
    for (int i = 0; i < 50; ++i)
    {
        hand.SetPosition(hand.Position() + Vec3(0.04f, 0, 0));
        Steps();
    }
    // The hand goes two units, its right side ends at 2, and the ball with radius 0.5 must be at
    // about 2.5 or further.
    EXPECT_GT(ball.Position().x, 2.45f);
    EXPECT_NEAR(ball.Position().y, 0.5f, 0.05f);
}

TEST_F(PhysicsTest, CollidersBelowABodyMoveWithIt)
{
    MakeFloor();
    Object& dumbbell = Make("Dumbbell", {0, 3, 0});
    // Has no collider itself and rests on those of its children, so their radius of 0.3 decides
    // its height.
    dumbbell.Add<Body>();
    for (float x : {-1.f, 1.f})
        Make("End", {x, 3, 0}, dumbbell).Add<CircleCollider>().radius = 0.3f;
    Steps(150);
    EXPECT_NEAR(dumbbell.Position().y, 0.3f, 0.02f);
    EXPECT_NEAR(dumbbell.WorldAngle(), 0, 1);
    EXPECT_EQ(Names(HitsAt({1, 0.3f})), "End");
    for (const Ref<Object>& end : dumbbell.Children())
        Destroy(end);
    Steps(50);
    // Without its ends nothing holds it, so it falls past the floor.
    EXPECT_LT(dumbbell.Position().y, -3);
}

TEST_F(PhysicsTest, TriggersAndIgnoredLayersHoldNothingUp)
{
    Object& floor = MakeFloor();
    Object& ball = MakeBall({0, 1, 0});
    ball.Add<Feeler>();
    // These two layers ignore each other, which means no support and also no word of a touch.
    ball.layer = ObjectLayer("Oil");
    floor.layer = ObjectLayer("Water");
    Steps(30);
    EXPECT_LT(ball.Position().y, -0.5f);
    EXPECT_EQ(ReadDiary(), "");
    floor.layer = ObjectLayer("Default");
    // A trigger holds nothing up either, but here the touch is told.
    floor.Get<Collider>()->trigger = true;
    Steps(50);
    EXPECT_LT(ball.Position().y, -3);
    EXPECT_EQ(ReadDiary().substr(0, 10), "Ball+Floor");
}

TEST_F(PhysicsTest, AHingeCarriesWhatItHolds)
{
    Object& lower = Make("Lower", {0, 0, 0});
    lower.Add<Body>().kind = BodyKind::Kinematic;
    Object& upper = MakeBall({0, -1, 0});
    auto& hinge = lower.Add<Hinge>();
    // Keeps the distance the two have at this moment, so the ball hangs one unit below and doesn't
    // jump to the hinge.
    hinge.holds = *upper.Get<Body>();
    Steps(100);
    EXPECT_NEAR(upper.Position().y, -1, 0.02f);
    for (int i = 0; i < 50; ++i)
    {
        lower.SetPosition(lower.Position() + Vec3(0, 0.04f, 0));
        Steps();
    }
    // Fifty times 0.04 lifts by two units, from -1 to 1, with some room for the joint to give.
    EXPECT_NEAR(upper.Position().y, 1, 0.1f);
    // Letting go frees the body at once, and in one second it falls almost five units.
    hinge.holds = {};
    Steps(50);
    EXPECT_LT(upper.Position().y, -2);
}
