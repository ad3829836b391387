#include "games/waffle/waffle-shape.h"

#include "stage/texture.h"

namespace Yumvale::Waffle
{
namespace
{
// What is drawn in grey takes the flavour's colour; the crust stays golden.
Color Flavoured(Color baked, Color tint)
{
    constexpr float crust = 0.3f; // as full a colour has no grey in it
    float high = std::max({baked.r, baked.g, baked.b}), low = std::min({baked.r, baked.g, baked.b});
    float share = high > 0 ? std::max(1 - (high - low) / high / crust, 0.f) : 0;
    auto part = [share](float plain, float flavour) { return plain * Lerp(1.f, flavour, share); };
    return {part(baked.r, tint.r), part(baked.g, tint.g), part(baked.b, tint.b), baked.a};
}

std::vector<Texel> TexelsOf(const Sprite& sprite)
{
    Area area = sprite.Texels();
    return sprite.Texels2D()->Block(int(area.x), int(area.y), int(area.width), int(area.height));
}

Sprite With(const std::vector<Texel>& texels, const Sprite& plain)
{
    Area area = plain.Texels();
    auto changed = std::make_shared<Texture>(int(area.width), int(area.height));
    changed->SetBlock(0, 0, changed->Width(), changed->Height(), texels);
    return Sprite::From(changed, {0, 0, area.width, area.height}, plain.Pivot() / plain.Size(), plain.Name());
}

Sprite Flavoured(const Sprite& plain, Color tint)
{
    if (!plain || tint == Color{})
        return plain;
    std::vector<Texel> texels = TexelsOf(plain);
    for (Texel& texel : texels)
        texel = ToTexel(Flavoured(ToColor(texel), tint));
    return With(texels, plain);
}
} // namespace

Sprite BakedWaffle::Cover() const
{
    const int over = 2, rows = over * int(front.Texels().width); // texels over the jam's edge: else that is seen
    std::vector<Texel> texels = TexelsOf(front), below = TexelsOf(jam);
    for (size_t i = 0; i < texels.size(); ++i)
    {
        const size_t around[] = {i - over, i + over, i - rows, i + rows};
        if (std::none_of(std::begin(around), std::end(around),
                         [&](size_t near) { return near < below.size() && below[near].a > 0; }))
            texels[i].a = 0;
    }
    return With(texels, front);
}

BakedWaffle Baked(const std::vector<WaffleShape>& shapes, ENUM::Shape shape, ENUM::Color color)
{
    BakedWaffle baked;
    for (const WaffleShape& record : shapes)
        if (record.shape == shape)
            for (const WaffleShape::WaffleColor& look : record.waffles)
            {
                if (look.colorType == color)
                {
                    baked.side = Flavoured(look.waffleSprite, look.tint);
                    baked.front = Flavoured(look.frontSprite, look.tint);
                }
                else if (look.colorType == ENUM::Color::White)
                    baked.jam = look.waffleSprite;
            }
    return baked;
}
} // namespace Yumvale::Waffle
