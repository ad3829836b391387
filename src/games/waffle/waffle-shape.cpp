#include "games/waffle/waffle-shape.h"

#include "stage/texture.h"

namespace Yumvale::Waffle
{
namespace
{
Sprite Tinted(const Sprite& white, Color tint)
{
    if (!white || tint == Color{})
        return white;
    Area area = white.Texels();
    int width = int(area.width), height = int(area.height);
    std::vector<Texel> texels = white.Texels2D()->Block(int(area.x), int(area.y), width, height);
    for (Texel& texel : texels)
    {
        Color color = ToColor(texel);
        texel = ToTexel({color.r * tint.r, color.g * tint.g, color.b * tint.b, color.a});
    }
    auto tinted = std::make_shared<Texture>(width, height);
    tinted->SetBlock(0, 0, width, height, texels);
    return Sprite::From(tinted, {0, 0, area.width, area.height}, white.Pivot() / white.Size(), white.Name());
}
} // namespace

BakedWaffle Baked(const std::vector<WaffleShape>& shapes, ENUM::Shape shape, ENUM::Color color)
{
    BakedWaffle baked;
    for (const WaffleShape& record : shapes)
        if (record.shape == shape)
            for (const WaffleShape::WaffleColor& look : record.waffles)
            {
                if (look.colorType == color)
                {
                    baked.side = Tinted(look.waffleSprite, look.tint);
                    baked.front = Tinted(look.frontSprite, look.tint);
                }
                else if (look.colorType == ENUM::Color::White)
                    baked.jam = look.waffleSprite;
            }
    return baked;
}
} // namespace Yumvale::Waffle
