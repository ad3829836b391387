#include "games/waffle/player.h"
#include "games/waffle/waffle-scratch.h"

#include <gtest/gtest.h>

// A layer of 200 by 100 texels around the origin; its right half shows nothing from the start.
TEST(WaffleScratch, IsDoneWhenSevenTenthsOfWhatWasSeenAreGone)
{
    WafflePlayer child;
    child.Waits(1);
    WaffleScratch& layer = *FindAny<WaffleScratch>();
    auto texture = std::make_shared<Texture>(200, 100);
    texture->SetBlock(0, 0, 100, 100, std::vector<Texel>(100 * 100, Texel{9, 9, 9, 255}));
    layer.object.SetParent({}, false);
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
    EXPECT_FALSE(child.Sees("Next"));
    erase({-0.3f, 0.5f});
    EXPECT_TRUE(child.Sees("Next"));
}
