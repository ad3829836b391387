/*
 * Draws with each kind of brush on small papers and counts or reads the texels afterwards. Most
 * papers start white and most brushes paint red, so what a brush has covered can be told exactly.
 * Clear texels stand for what lies outside the paper and must stay clear.
 */
#include "games/colouring/player.h"

namespace
{
constexpr Texel white{255, 255, 255, 255}, clear{255, 255, 255, 0}, red{255, 0, 0, 255};

ShapeBrush Crayon(int size)
{
    // The stamp is white all over, so a brush of size 10 covers a full square of 100 texels.
    ShapeBrush brush(Sprite::From(std::make_shared<Texture>(8, 8, white), {0, 0, 8, 8}), size);
    brush.SetBrushColor({1, 0, 0, 1});
    return brush;
}

int Count(const Texture& texture, Texel texel)
{
    return int(std::count(texture.Texels().begin(), texture.Texels().end(), texel));
}
} // namespace

TEST(Brushes, KeepToThePaperAndItsEdge)
{
    Texture paper(10, 10, white);
    paper.Set(3, 3, clear);
    paper.Set(4, 3, {255, 255, 255, 90});
    Crayon(10).DrawBrush(paper, {5, 5});
    EXPECT_EQ(paper.At(3, 3), clear);
    EXPECT_EQ(paper.At(4, 3), (Texel{255, 0, 0, 90}));
    // Of 100 texels, one stays clear and one turns red but keeps its alpha of 90.
    EXPECT_EQ(Count(paper, red), 98);
}

TEST(Brushes, StampsStayWholeNearTheEdge)
{
    Texture paper(20, 20, white);
    Crayon(6).DrawBrush(paper, {0, 19});
    // At the corner the stamp is pushed inwards, not cut off: 6 by 6 texels, with (5, 14) as its
    // inner corner.
    EXPECT_EQ(Count(paper, red), 36);
    EXPECT_EQ(paper.At(5, 14), red);
}

TEST(Brushes, MayBeLargerThanTheirPaper)
{
    Texture paper(5, 7, white);
    Crayon(60).DrawBrush(paper, {2, 3});
    EXPECT_EQ(Count(paper, red), 35);
    auto small = std::make_shared<const Texture>(3, 3, white);
    EraserBrush(small, 60).DrawBrush(paper, {2, 3});
    EXPECT_EQ(Count(paper, white), 35);
}

TEST(Brushes, PatternsLieStillUnderThePaper)
{
    auto pattern = std::make_shared<Texture>(2, 1, white);
    pattern->Set(1, 0, red);
    Texture paper(40, 40, clear), once = paper;
    // Black at first, so that a texel the brush misses cannot pass for part of the pattern.
    paper.Texels().assign(1600, {0, 0, 0, 255});
    PatternBrush brush(pattern, 12);
    brush.DrawBrush(paper, {11, 20});
    brush.DrawBrush(paper, {20, 20});
    // These columns run from the first stamp into the second. The colour goes by the column on the
    // paper, so no seam may show.
    for (int x = 12; x < 20; ++x)
        EXPECT_EQ(paper.At(x, 20), x % 2 ? red : white);
}

TEST(Brushes, WatercolourGrowsStronger)
{
    Texture paper(4, 4, white);
    ShapeBrush brush = Crayon(4);
    brush.blendWeight = 0.3f;
    brush.DrawBrush(paper, {2, 2});
    int once = paper.At(1, 1).g;
    brush.DrawBrush(paper, {2, 2});
    // Each stroke leaves 70 percent of the green: 255 becomes about 179, then about 125.
    EXPECT_NEAR(once, 179, 2);
    EXPECT_NEAR(paper.At(1, 1).g, 125, 3);
}

TEST(Brushes, FeltPenAndRollerCoverAtOnce)
{
    Texture paper(20, 20, white);
    paper.Set(10, 10, clear);
    RoundBrush pen(10);
    pen.SetBrushColor({1, 0, 0, 1});
    pen.DrawBrush(paper, {10, 10});
    EXPECT_EQ(paper.At(10, 10), clear);
    EXPECT_EQ(paper.At(10, 13), red);
    EXPECT_EQ(paper.At(5, 5), white) << "it is round";
    SquareBrush roller(10);
    roller.SetBrushColor({1, 0, 0, 1});
    roller.DrawBrush(paper, {10, 10});
    // 100 texels of the square less the clear one; the pen's circle lies within it.
    EXPECT_EQ(Count(paper, red), 99);
}
