#include "games/waffle/player.h"
#include "games/waffle/waffle-shape.h"

#include <gtest/gtest.h>

// A layer of 200 by 100 texels around the origin; its right half shows nothing from the start.
TEST(WaffleScratch, IsDoneWhenSevenTenthsOfWhatWasSeenAreGone)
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

    auto erase = [&](Vec2 place) { return layer.EraseAtWorldPosition(scale * place); };
    EXPECT_FALSE(erase({0.9f, 0}));
    layer.Rest();
    EXPECT_TRUE(erase({-0.78f, -0.5f}));
    erase({-0.78f, 0.5f}); // two thirds
    EXPECT_FALSE(layer.IsCleared());
    erase({-0.3f, 0.5f});
    EXPECT_TRUE(layer.IsCleared());
}

TEST(WaffleShape, KeepsAGoldenCrustAroundEachFlavour)
{
    auto plain = std::make_shared<Texture>(2, 1);
    const Texel crust{240, 180, 90, 255}, pocket{200, 200, 200, 255};
    plain->SetBlock(0, 0, 2, 1, {crust, pocket});
    WaffleShape::WaffleColor blue;
    blue.colorType = ENUM::Color::Blue;
    blue.waffleSprite = blue.frontSprite = Sprite::From(plain, {0, 0, 2, 1});
    blue.tint = {0.5f, 0.8f, 1};
    BakedWaffle baked = Baked({{ENUM::Shape::Star, {blue}}}, ENUM::Shape::Star, ENUM::Color::Blue);
    EXPECT_EQ(baked.front.Texels2D()->Block(0, 0, 2, 1), (std::vector<Texel>{crust, {100, 160, 200, 255}}));
}
