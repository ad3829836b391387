/*
 * Begin copies the sprite's texels into a texture of the picture's own and keeps a second copy as
 * originals. Strokes change the texture, while originals decide what counts as part of the
 * picture. Count ticks off each texel at its first touch, and Covered and Left read those ticks.
 * Begin must come before strokes and conversions, which need the texture.
 */
#include "toolkit/painting/painted-picture.h"

namespace Common
{
namespace
{
bool IsSeen(Texel texel) { return texel.a > 1; }
} // namespace

glm::ivec2 TexelAt(const Picture& picture, Vec2 world)
{
    const Sprite& sprite = picture.sprite;
    Vec2 local = picture.object.ToLocal(Vec3(world, 0));
    Vec2 mirror{picture.flipX ? -1 : 1, picture.flipY ? -1 : 1};
    // The pivot is in units here: a sprite of 2 by 1 with its pivot at (1, 0.5) and 200 by 100
    // texels turns local (0.5, 0) into texel (150, 50).
    Vec2 part = (local * mirror + sprite.Pivot()) / sprite.Size();
    Vec2 size{sprite.Texels().width, sprite.Texels().height};
    // Places beside the picture are kept, so that a stroke can come in from outside, but bounded,
    // since a float too large for an int has no defined conversion. The same goes for NaN, which
    // is tested below.
    Vec2 place = glm::clamp(glm::floor(part * size), size * -8.f, size * 8.f);
    bool isCollapsed = std::isnan(place.x + place.y); // then it has no places
    return isCollapsed ? glm::ivec2(size * -8.f) : glm::ivec2(place);
}

void PaintedPicture::Begin(Picture& shown, bool clear)
{
    const Sprite sprite = shown.sprite;
    Area part = sprite.Texels();
    int width = int(part.width), height = int(part.height);
    originals = sprite.Texels2D()->Block(int(part.x), int(part.y), width, height);
    texels = std::make_shared<Texture>(width, height);
    if (!clear)
        texels->SetBlock(0, 0, width, height, originals);
    // From here the shown picture carries the copy, so another Begin without a new sprite takes
    // what has been painted as its original.
    picture = shown;
    picture->sprite = Sprite::From(texels, {0, 0, part.width, part.height}, sprite.Pivot() / sprite.Size());

    seen = int(std::count_if(originals.begin(), originals.end(), IsSeen));
    if (seen == 0)
        LogError(shown.object.Name() + " shows nothing that could be painted on");
    painted = 0;
    isPainted.assign(originals.size(), false);
}

float PaintedPicture::InTexels(float worldLength) const
{
    // A picture 4 units and 400 texels wide turns 0.35 into 35 texels. Measured by the width
    // alone, so texels are taken to be as high as they are wide.
    float width = std::abs(picture->sprite.Size().x * picture->object.WorldScale().x);
    return width > 0 ? std::min(worldLength / width, 1.f) * float(texels->Width()) : 0;
}

bool PaintedPicture::Shows(glm::ivec2 texel) const
{
    bool isWithin = texel.x >= 0 && texel.y >= 0 && texel.x < texels->Width() && texel.y < texels->Height();
    return isWithin && IsSeen(originals[IndexOf(texel)]);
}

PaintedPicture::Rows PaintedPicture::Reached(glm::ivec2 from, glm::ivec2 to, float radius) const
{
    // The end is exclusive, hence the 1 more: from (10, 10) to (20, 10) with a radius of 2.5 gives
    // x 7 to 23 and y 7 to 13. A stroke wholly outside is clamped to an empty range.
    glm::ivec2 reach(int(std::ceil(radius))), size{texels->Width(), texels->Height()};
    return {glm::clamp(glm::min(from, to) - reach, glm::ivec2(0), size),
            glm::clamp(glm::max(from, to) + reach + 1, glm::ivec2(0), size)};
}

void PaintedPicture::Count(size_t texel)
{
    if (isPainted[texel])
        return;
    isPainted[texel] = true;
    // Texels that the file leaves empty are ticked but add 0, so painted can't exceed seen.
    painted += IsSeen(originals[texel]);
}

float PaintedPicture::Covered() const
{
    if (!texels)
        return 0;
    return seen > 0 ? float(painted) / float(seen) : 1;
}

std::optional<Vec2> PaintedPicture::Left() const
{
    constexpr int parts = 5, step = 4; // to each side; every fourth texel tells enough
    std::array<int, parts * parts> left{};
    int width = texels->Width(), height = texels->Height();
    for (int y = 0; y < height; y += step)
        for (int x = 0; x < width; x += step)
            left[size_t(y * parts / height * parts + x * parts / width)] +=
                Shows({x, y}) && !isPainted[IndexOf({x, y})];
    auto most = std::max_element(left.begin(), left.end());
    if (*most == 0)
        return {};
    // Part 7 is column 2 of row 1, and its middle lies at 0.5 of the width and 0.3 of the height.
    int part = int(most - left.begin());
    return WorldAt((Vec2(part % parts, part / parts) + 0.5f) / float(parts) * Vec2(width, height));
}

Vec2 PaintedPicture::WorldAt(Vec2 texel) const
{
    const Sprite& sprite = picture->sprite;
    // Undoes TexelAt in reverse order: the pivot comes off first, then the mirroring. A change to
    // one needs the same in the other.
    Vec2 local = texel / Vec2(texels->Width(), texels->Height()) * sprite.Size() - sprite.Pivot();
    Vec2 mirror{picture->flipX ? -1 : 1, picture->flipY ? -1 : 1};
    return Vec2(picture->object.ToWorld(Vec3(local * mirror, 0)));
}
} // namespace Common
