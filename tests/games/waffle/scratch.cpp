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
    layer.SetSprite(Sprite::From(texture, {0, 0, 200, 100}));
    layer.InitializeTexture();

    EXPECT_FALSE(layer.EraseAtWorldPosition({0.9f, 0}));
    layer.Lift();
    EXPECT_TRUE(layer.EraseAtWorldPosition({-0.78f, -0.5f}));
    layer.EraseAtWorldPosition({-0.78f, 0.5f}); // two thirds
    EXPECT_FALSE(child.Sees("Next"));
    layer.EraseAtWorldPosition({-0.3f, 0.5f});
    EXPECT_TRUE(child.Sees("Next"));
}
