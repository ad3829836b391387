/*
 * Runs two checks on the waffle game with small textures made by hand, so the expected results can
 * be worked out. The first scratches a half-empty layer in two strokes and watches when it counts
 * as cleared. The second bakes a row of three texels in three flavours and looks at each texel of
 * the result.
 */
#include "games/waffle/player.h"
#include "games/waffle/waffle-shape.h"

#include <gtest/gtest.h>

// A layer of 200 by 100 texels around the origin; its right half shows nothing from the start.
TEST(WaffleScratch, IsEnoughWhenHalfOfWhatWasSeenIsGoneAndTheRestStays)
{
    WafflePlayer child;
    child.Waits(1);
    WaffleScratch& layer = *FindAny<WaffleScratch>(true);
    auto texture = std::make_shared<Texture>(200, 100);
    texture->SetBlock(0, 0, 100, 100, std::vector<Texel>(100 * 100, Texel{9, 9, 9, 255}));
    layer.object.SetParent({}, false);
    layer.object.Show();
    layer.object.SetPosition(Vec3(0));
    constexpr float scale = 1.4f;
    layer.object.SetScale(scale);
    layer.SetSprite(Sprite::From(texture, {0, 0, 200, 100}));
    layer.InitializeTexture();

    // Places are given in units of the unscaled layer, which spans x from -1 to 1 and y from -0.5
    // to 0.5, at 100 texels to a unit. The factor takes them to the world: 0.9 becomes 1.26.
    auto erase = [&](Vec2 place) { return layer.EraseAtWorldPosition(scale * place); };
    // This place lies in the half that was empty from the start, so nothing is erased.
    EXPECT_FALSE(erase({0.9f, 0}));
    layer.Rest();
    EXPECT_TRUE(erase({-0.78f, -0.5f})); // a third
    EXPECT_FALSE(layer.IsCleared());
    erase({-0.78f, 0.5f});
    EXPECT_TRUE(layer.IsCleared());
    child.Waits(2);
    EXPECT_EQ(layer.Get<Picture>()->color.a, 1);
}

// As drawn plain: an outline, golden dough, and the grey ground of a pit.
TEST(WaffleShape, BakesDoughOfEachFlavourWithWarmBrownPits)
{
    auto plain = std::make_shared<Texture>(3, 1);
    const Texel outline{132, 71, 26, 255}, dough{251, 207, 124, 255}, pit{143, 143, 143, 255};
    plain->SetBlock(0, 0, 3, 1, {outline, dough, pit});
    for (Color flavour : {Color{1, 0.83f, 0.25f}, Color{1, 0.64f, 0.72f}, Color{0.68f, 0.75f, 0.97f}})
    {
        WaffleShape::WaffleColor look;
        look.colorType = ENUM::Color::Blue;
        look.waffleSprite = look.frontSprite = Sprite::From(plain, {0, 0, 3, 1});
        look.tint = flavour;
        BakedWaffle baked = Baked({{ENUM::Shape::Star, {look}, {}, {}, {}}}, ENUM::Shape::Star, ENUM::Color::Blue);
        std::vector<Texel> texels = baked.front.Texels2D()->Block(0, 0, 3, 1);
        EXPECT_EQ(texels[0], outline);
        Color now = ToColor(texels[1]), ground = ToColor(texels[2]);
        EXPECT_LT(std::abs(now.r - flavour.r) + std::abs(now.g - flavour.g) + std::abs(now.b - flavour.b), 0.03f);
        // The pit was grey, with 143 in each channel, so these ratios fail unless the baking
        // colours it.
        EXPECT_TRUE(ground.r > 1.4f * ground.g && ground.g > 1.2f * ground.b) << "not brown";
    }
}
