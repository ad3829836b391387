#include "games/waffle/player.h"
#include "games/waffle/waffle-scratch.h"

#include <gtest/gtest.h>

namespace
{
// A layer of 100 by 100 texels around the origin whose lowest rows are scratched off already.
std::shared_ptr<Texture> PutLayer(WaffleScratch& layer, int clearRows)
{
    auto texture = std::make_shared<Texture>(100, 100, Texel{9, 9, 9, 255});
    texture->SetBlock(0, 0, 100, clearRows, std::vector<Texel>(size_t(100 * clearRows)));
    layer.object.SetPosition(Vec3(0));
    layer.SetSprite(Sprite::From(texture, {0, 0, 100, 100}));
    layer.InitializeTexture();
    return layer.Get<Picture>()->sprite.Texels2D();
}
} // namespace

TEST(WaffleScratch, IsDoneWhenSevenTenthsAreClear)
{
    for (int clearRows : {69, 70})
    {
        WafflePlayer child;
        child.Waits(1);
        WaffleScratch& layer = *FindAny<WaffleScratch>();
        PutLayer(layer, clearRows);
        layer.EraseAtWorldPosition({0, -0.2f}); // where nothing is left
        EXPECT_EQ(child.Sees("Next"), clearRows == 70);
    }
}

TEST(WaffleScratch, ErasesADiscAtTheNearestTexel)
{
    WafflePlayer child;
    child.Waits(1);
    WaffleScratch& layer = *FindAny<WaffleScratch>();
    auto texels = PutLayer(layer, 0);
    layer.EraseAtWorldPosition({7, 0}); // beside it
    EXPECT_EQ(texels->At(99, 50).a, 0);
    EXPECT_EQ(texels->At(99 - 28, 50).a, 0);
    EXPECT_EQ(texels->At(99 - 29, 50).a, 255);
    EXPECT_EQ(texels->At(99 - 20, 50 + 20).a, 255);
}
