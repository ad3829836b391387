/*
 * Rubs, paints and traces in a scene and on bare data, then reads single texels and the points
 * that are left to see what a finger achieved. A stroke joins the place of one call to that of the
 * next until Rest or Lift ends it, so these calls decide whether two touches belong together. The
 * painters work on the picture's own texture, and that is where the results are read. The brushes
 * and most of the traces need no scene, since they work on coordinates alone.
 */
#include "child.h"
#include "stage/drawing.h"
#include "stage/physics.h"
#include "stage/texture.h"
#include "toolkit/painting/rubbed-cover.h"
#include "toolkit/painting/texture-painter.h"
#include "toolkit/painting/trace.h"

#include <gtest/gtest.h>

using Common::RubbedCover;
using Common::Trace;

namespace
{
// How much is seen of it, from 0 to 1.
float Seen(const Picture& picture, Vec2 world)
{
    // The picture's own alpha counts too, so a cover that fades out as a whole is seen less
    // although its texels stay as they are.
    glm::ivec2 texel = Common::TexelAt(picture, world);
    return float(picture.sprite.Texels2D()->At(texel.x, texel.y).a) / 255 * picture.color.a;
}
} // namespace

class RubbedCovers : public testing::TestWithParam<std::string>
{
};

TEST_P(RubbedCovers, AreDoneWhenThereIsEnough)
{
    Child child("Painting");
    RubbedCover& cover = *child.Finds<RubbedCover>(GetParam());
    Picture& picture = *cover.Get<Picture>();
    Vec2 middle(cover.object.Position());
    bool paints = GetParam() != "Flour";
    // Flour is there at first and is rubbed away, while the other two begin empty and are painted.
    // Seen is rounded to 0 or 1 and compared with paints, so rubbed means 0 for Flour and 1 for
    // the others.
    auto isRubbed = [&](Vec2 place) { return std::lround(Seen(picture, middle + place)) == paints; };
    int cleared = 0;
    cover.Cleared.Add(&cover, [&] { ++cleared; });

    EXPECT_FALSE(isRubbed({0, 0}));
    EXPECT_FALSE(cover.Rub(middle + Vec2(0, 4))) << "beside it";
    // Ends the stroke, or the next rub would be joined to the place beside the cover.
    cover.Rest();
    // The two rubs are 1.6 units apart and neither lies on the middle. It gets rubbed because the
    // way between them counts.
    EXPECT_TRUE(cover.Rub(middle - Vec2(0.8f, 0)));
    EXPECT_TRUE(cover.Rub(middle + Vec2(0.8f, 0))); // a fast finger
    EXPECT_TRUE(isRubbed({0, 0}));
    EXPECT_FALSE(isRubbed({0, 1}));
    // The same place again changes nothing, so there is nothing to report.
    EXPECT_FALSE(cover.Rub(middle + Vec2(0.8f, 0)));
    EXPECT_LT(cover.Part(), 0.6f);
    EXPECT_EQ(cleared, 0);
    for (float y : {0.9f, -0.9f})
    {
        // Without a rest, each row would begin with a slanting stroke from the end of the one
        // before and rub more than is meant.
        cover.Rest();
        cover.Rub(middle + Vec2(-1, y));
        cover.Rub(middle + Vec2(1, y));
    }
    // The part that was enough is passed somewhere in these rows, and rubbing on must not tell it
    // a second time.
    EXPECT_EQ(cleared, 1);
    child.Waits(1);
    // No stroke went further out than 1, so 1.62 was left over and had to be finished by the cover
    // itself. Cream is the one that keeps its bare sides.
    for (float side : {-1.62f, 1.62f})
        EXPECT_TRUE(GetParam() == "Cream" || isRubbed({side, 0})) << side << ": what was left has followed";
}
INSTANTIATE_TEST_SUITE_P(Toolkit, RubbedCovers, testing::Values("Flour", "Cream", "Piped"),
                         [](const auto& info) { return info.param; });

TEST(PaintedPicture, IsDoneWhereNothingCanBePainted)
{
    Child child("Painting");
    Picture& picture = *child.Finds<Picture>("Flour");
    picture.sprite = Sprite::From(std::make_shared<Texture>(9, 9), {0, 0, 9, 9});
    Common::PaintedPicture painted;
    EXPECT_EQ(painted.Covered(), 0);
    // The message has to be announced before the call that causes it.
    child.Expects("Flour shows nothing that could be painted on");
    painted.Begin(picture);
    // With nothing to paint on, the picture counts as fully covered, so that whoever waits for it
    // can go on.
    EXPECT_EQ(painted.Covered(), 1);
}

TEST(Brushes, HaveTheirShapes)
{
    // A texel is painted when its distance is at most the size. Round with 3: {8, 12} is 2.83 from
    // the start, {7, 12} is 3.61. Square with 2 takes the corner {3, 3}, which a circle would
    // miss. The triangle is wide where the stroke starts and narrow at its end, so {7, 11} is in
    // and {7, 18} is out; without a direction it paints nothing.
    struct
    {
        const char* brush;
        Vec2 from, to;
        float size;
        std::vector<Vec2> painted, left;
    } cases[]{
        {"round", {10, 10}, {20, 10}, 3, {{7, 10}, {8, 12}, {15, 13}, {23, 10}}, {{6, 10}, {7, 12}, {15, 14}}},
        {"square", {5, 5}, {5, 5}, 2, {{3, 3}, {7, 3}}, {{2, 5}, {5, 8}}},
        {"triangle", {10, 10}, {10, 20}, 4, {{10, 19}, {7, 11}, {13, 11}}, {{7, 18}, {10, 9}, {10, 21}}},
        {"triangle", {10, 10}, {10, 10}, 4, {}, {{10, 10}}}, // at rest
    };
    for (const auto& [name, from, to, size, painted, left] : cases)
    {
        auto brush = DataAssetNamed(std::string("common/") + name + "-brush").As<Common::BrushStrategyBase>();
        for (Vec2 texel : painted)
            EXPECT_LE(brush->Distance(texel, from, to, size), size) << name << texel.x << " " << texel.y;
        for (Vec2 texel : left)
            EXPECT_GT(brush->Distance(texel, from, to, size), size) << name << texel.x << " " << texel.y;
    }
}

TEST(TexturePainter, DrawsFromAPressUntilTheFingerLeaves)
{
    Child child("Painting");
    Picture& picture = *child.Finds<Picture>("Flour");
    // The flour comes with a cover that works on the same texture, so that has to go before the
    // painter is added.
    Destroy(Ref<Component>(picture.Get<RubbedCover>()));
    picture.object.Add<CircleCollider>().radius = 1;
    auto& painter = picture.object.Add<Common::TexturePainter2D>();
    child.Waits(0.1f);
    std::string told;
    painter.OnPaintingStarted.Add(&painter, [&] { told += "started "; });
    painter.OnPaintingStopped.Add(&painter, [&] { told += "stopped "; });
    Vec2 middle(picture.object.Position());
    // The flour no longer shows here, so what is seen further down was painted by the finger.
    EXPECT_EQ(Seen(picture, middle), 0);
    painter.CanDraw = false;
    child.Swipes(middle, middle + Vec2(0.5f, 0), 0.2f);
    EXPECT_EQ(told, "");
    painter.CanDraw = true;
    // The collider's radius is 1, so this swipe leaves it on the way. Painting starts and stops
    // once, and the two stay in this order.
    child.Swipes(middle, middle + Vec2(3, 0), 0.3f);
    EXPECT_EQ(told, "started stopped ");
    EXPECT_TRUE(painter.HasPainted());
    EXPECT_GT(Seen(picture, middle + Vec2(0.4f, 0)), 0.5f);

    painter.TextureResize(80, 60);
    // A new size begins with an empty texture. 80 by 60 texels make 0.8 by 0.6 units.
    EXPECT_FALSE(painter.HasPainted());
    EXPECT_EQ(picture.sprite.Size(), Vec2(0.8f, 0.6f));
    child.Expects("Width or Height cannot be less than 1. Resizing failed...");
    // A refused size must leave the picture as it was.
    painter.TextureResize(0, 60);
    EXPECT_EQ(picture.sprite.Size(), Vec2(0.8f, 0.6f));
}

TEST(Painting, IcingLiesOnWhatStandsThereToo)
{
    Child child("Painting");
    Picture &plate = *child.Finds<Picture>("Plate"), &bun = *child.Finds<Picture>("Bun/Icing");
    Vec2 middle(plate.object.Position()), beside = middle - Vec2(1.2f, 0);
    // The swipe starts on the bare plate and ends on the bun. Each place is painted on whatever
    // lies on top there, so the plate stays empty under the bun.
    child.Swipes(beside, middle, 0.3f);
    EXPECT_GT(Seen(plate, beside), 0.5f);
    EXPECT_GT(Seen(bun, middle), 0.5f);
    EXPECT_EQ(Seen(plate, middle), 0) << "below the bun";
    // Cleaning the plate also cleans the icing on what stands on it.
    plate.Get<Common::TexturePainter2D>()->TextureCleanUp();
    EXPECT_EQ(Seen(bun, middle), 0);
}

TEST(Trace, IsFollowedInOrder)
{
    Trace trace;
    trace.Begin({{0, 0}, {1, 0}, {2, 0}, {2, 1}}, true);
    EXPECT_FALSE(trace.Follow({2, 1}, 0.6f)) << "the end first";
    trace.Lift();
    EXPECT_TRUE(trace.Follow({0.55f, 0}, 0.6f));
    // The finger at 0.55 is within 0.6 of the first point and, at 0.45, of the second one too. One
    // that doesn't move may pass just the first, or it would run ahead along the line.
    for (int frame = 0; frame < 9; ++frame)
        EXPECT_FALSE(trace.Follow({0.55f, 0}, 0.6f)) << "a finger that rests";
    EXPECT_EQ(*trace.Next(), Vec2(1, 0));
    // The way from 0.55 to 2 touches {1, 0} and {2, 0}, so both are passed in order and {2, 1} is
    // left.
    EXPECT_TRUE(trace.Follow({2, 0}, 0.6f)) << "a fast one passes two at once";
    EXPECT_EQ(trace.Left(), (std::vector<Vec2>{{2, 1}}));
    EXPECT_TRUE(trace.Follow({2, 0.9f}, 0.6f));
    EXPECT_TRUE(trace.IsDone());
}

TEST(Trace, GoesAroundEitherWayFromAnywhere)
{
    Trace trace;
    trace.BeginAround({{0, 0}, {2, 0}, {2, 2}, {0, 2}});
    EXPECT_FALSE(trace.Follow({1, 1}, 0.5f)) << "the middle";
    trace.Lift();
    // The first point reached is the start, and the second sets the direction: from {2, 2} to {2,
    // 0}. The points left are listed in the order in which the finger would meet them.
    for (Vec2 finger : {Vec2(2, 1.9f), {2, 0.1f}})
        EXPECT_TRUE(trace.Follow(finger, 0.5f));
    EXPECT_EQ(trace.Left(), (std::vector<Vec2>{{0, 0}, {0, 2}})) << "on from the finger";
    trace.Lift();
    // After a lift the rest may be taken from its far end. The first finger place is 1 away from
    // the nearest point left and passes none.
    for (Vec2 finger : {Vec2(1, 2), {0, 2}, {0, 0}}) // now from the other end
        trace.Follow(finger, 0.5f);
    EXPECT_TRUE(trace.IsDone());
}

TEST(Trace, GoesOnByItselfForAChildWhoOnlyTaps)
{
    Child child("Painting");
    RubbedCover& runner = *child.Finds<RubbedCover>("Flour");
    Trace trace;
    trace.Begin({{0, 0}, {1, 0}, {2, 0}}, true);
    int passed = 0;
    // The cover lends itself just to run the movement over time; it isn't rubbed here. The
    // function is called once for each point passed, and the second call adds no second run, so
    // passed ends at 3.
    auto goOn = [&] { trace.GoOnByItself(runner, [&] { ++passed; }); };
    goOn();
    goOn(); // mashing
    EXPECT_FALSE(trace.IsDone()) << "one sees it go";
    child.Waits(2);
    EXPECT_TRUE(trace.IsDone());
    EXPECT_EQ(passed, 3);
    trace.Begin({{0, 0}, {1, 0}}, true);
    goOn();
    // The new line begins while the old one still goes on by itself. That run must end with its
    // line and pass no point of this one.
    trace.Begin({{0, 1}, {1, 1}}, true);
    child.Waits(2);
    EXPECT_EQ(trace.Left().size(), 2u) << "another line waits for another tap";
}

TEST(Trace, IsFollowedAnyhowAndErased)
{
    Trace trace;
    // Without the true, the points may be passed in whatever order they are reached.
    trace.Begin({{0, 0}, {1, 0}, {2, 0}});
    trace.Follow({2, 0}, 0.1f);
    trace.Follow({1, 0}, 0.1f);
    EXPECT_EQ(trace.Left(), (std::vector<Vec2>{{0, 0}}));
    trace.Lift();
    // Erasing brings a passed point back at its old place in the line, after {0, 0}. {1, 0} is out
    // of reach and stays passed.
    trace.Forget({2, 0.05f}, 0.1f);
    EXPECT_EQ(trace.Left(), (std::vector<Vec2>{{0, 0}, {2, 0}}));
    trace.Finish();
    EXPECT_TRUE(trace.IsDone());
}
