/*
 * Makes the pictures of a baked waffle out of plain ones. Baked finds the records for a shape and
 * colour and has their sprites tinted texel by texel; Cover trims the front to where the jam lies.
 * Changed pictures go into new textures, so the plain sprites stay as they were.
 */
#include "games/waffle/waffle-shape.h"

#include "stage/texture.h"

namespace Yumvale::Waffle
{
namespace
{
// Plain waffles are drawn with golden dough and grey pits. The dough takes the flavour's colour; what is browned in the
// iron, the rims and the pits, stays warm and brown.
Color Flavoured(Color plain, Color flavour)
{
    constexpr Color white, shade{0.56f, 0.31f, 0.13f}, caramel{0.82f, 0.54f, 0.26f};
    constexpr float rim = 0.56f, paleRim = 0.74f, dough = 0.81f; // how light they are drawn
    float light = plain.g;
    // Up to 0.56 the plain colour stays, from 0.74 to 0.81 the flavour replaces it, and above that
    // it pales, at most 70 percent towards white. A light of 0.65 lies midway between rim and
    // paleRim and gives half of each.
    Color baked = light > dough ? Lerp(flavour, white, 0.7f * (light - dough) / (1 - dough))
                                : Lerp(plain, flavour, glm::smoothstep(rim, paleRim, light));

    constexpr float crust = 0.3f, darkest = 0.5f, lightest = 0.95f; // as full a colour has no grey in it
    float high = std::max({plain.r, plain.g, plain.b}), low = std::min({plain.r, plain.g, plain.b});
    float depth = std::clamp((high - darkest) / (lightest - darkest), 0.f, 1.f);
    Color pit = Lerp(shade, Lerp(caramel, flavour, 0.25f), depth);
    // Full grey counts 1, and a saturation of 0.3 or more counts 0. With high 0.8 and low 0.68 the
    // saturation is 0.15, so grey is 0.5. Black is left out, as it would divide by zero.
    float grey = high > 0 ? std::max(1 - (high - low) / high / crust, 0.f) : 0;
    return Lerp(baked, pit, grey).WithAlpha(plain.a);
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
    // The pivot is passed as a fraction of the size, and the name is kept because sprites are told
    // apart by it elsewhere.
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
        // The same index is used in both pictures, so front and jam must have equal texel sizes.
        // Before the first texel the unsigned index wraps round to a huge number, which the size
        // check then rejects: 0 - 2 is no neighbour.
        const size_t around[] = {i - over, i + over, i - rows, i + rows};
        if (std::none_of(std::begin(around), std::end(around),
                         [&](size_t near) { return near < below.size() && below[near].a > 0; }))
            texels[i].a = 0;
    }
    return With(texels, front);
}

// White supplies the jam for the other colours. Sprites without a matching record stay empty, and
// of several matches the last one counts.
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
