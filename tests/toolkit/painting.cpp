#include "child.h"
#include "stage/texture.h"
#include "toolkit/painting/rubbed-cover.h"
#include "toolkit/painting/trace.h"

#include <gtest/gtest.h>

using Common::RubbedCover;
using Common::Trace;

namespace
{
// How much is seen of it, from 0 to 1.
float Seen(const Picture& picture, Vec2 world)
{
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
    auto isRubbed = [&](Vec2 place) { return std::lround(Seen(picture, middle + place)) == paints; };
    int cleared = 0;
    cover.Cleared.Add(&cover, [&] { ++cleared; });

    EXPECT_FALSE(isRubbed({0, 0}));
    EXPECT_FALSE(cover.Rub(middle + Vec2(0, 4))) << "beside it";
    cover.Rest();
    EXPECT_TRUE(cover.Rub(middle - Vec2(0.8f, 0)));
    EXPECT_TRUE(cover.Rub(middle + Vec2(0.8f, 0))); // a fast finger
    EXPECT_TRUE(isRubbed({0, 0}));
    EXPECT_FALSE(isRubbed({0, 1}));
    EXPECT_FALSE(cover.Rub(middle + Vec2(0.8f, 0)));
    EXPECT_LT(cover.Part(), 0.6f);
    EXPECT_EQ(cleared, 0);
    for (float y : {0.9f, -0.9f})
    {
        cover.Rest();
        cover.Rub(middle + Vec2(-1, y));
        cover.Rub(middle + Vec2(1, y));
    }
    EXPECT_EQ(cleared, 1);
    child.Waits(1);
    EXPECT_TRUE(GetParam() == "Cream" || isRubbed({1.62f, 0})) << "what was left has followed";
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
    child.Expects("Flour shows nothing that could be painted on");
    painted.Begin(picture);
    EXPECT_EQ(painted.Covered(), 1);
}

TEST(Trace, IsFollowedInOrder)
{
    Trace trace;
    trace.Begin({{0, 0}, {1, 0}, {2, 0}, {2, 1}}, true);
    EXPECT_FALSE(trace.Follow({2, 1}, 0.6f)) << "the end first";
    trace.Lift();
    EXPECT_TRUE(trace.Follow({0.55f, 0}, 0.6f));
    for (int frame = 0; frame < 9; ++frame)
        EXPECT_FALSE(trace.Follow({0.55f, 0}, 0.6f)) << "a finger that rests";
    EXPECT_EQ(*trace.Next(), Vec2(1, 0));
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
    for (Vec2 finger : {Vec2(2, 1.9f), {2, 0.1f}})
        EXPECT_TRUE(trace.Follow(finger, 0.5f));
    EXPECT_EQ(trace.Left(), (std::vector<Vec2>{{0, 0}, {0, 2}})) << "on from the finger";
    trace.Lift();
    for (Vec2 finger : {Vec2(1, 2), {0, 2}, {0, 0}}) // now from the other end
        trace.Follow(finger, 0.5f);
    EXPECT_TRUE(trace.IsDone());
}

TEST(Trace, IsFollowedAnyhowAndErased)
{
    Trace trace;
    trace.Begin({{0, 0}, {1, 0}, {2, 0}});
    trace.Follow({2, 0}, 0.1f);
    trace.Follow({1, 0}, 0.1f);
    EXPECT_EQ(trace.Left(), (std::vector<Vec2>{{0, 0}}));
    trace.Lift();
    trace.Forget({2, 0.05f}, 0.1f);
    EXPECT_EQ(trace.Left(), (std::vector<Vec2>{{0, 0}, {2, 0}}));
    trace.Finish();
    EXPECT_TRUE(trace.IsDone());
}
