/*
 * Colours a page by finger and keeps each stroke inside one region of the mask. SetTextures has to
 * come before any touch. Pressed finds the region under the finger and remembers its mask colour,
 * Dragged carries the stroke on, and Paint and FillRegion change only texels whose mask has that
 * colour. Paper and mask share their coordinates, which is why the mask is fitted to the paper
 * first.
 */
#include "games/pad/fill-from-mask-texture.h"

#include "games/pad/audio-library.h"
#include "stage/pointer.h"

using Common::PaintSpot;

namespace Yumvale::Pad
{
namespace
{
// Its colours are names: none may be mixed out of two.
std::shared_ptr<const Texture> MaskOfSize(std::shared_ptr<const Texture> mask, int width, int height)
{
    if (mask->Width() == width && mask->Height() == height)
        return mask;
    // Each texel is taken whole from its nearest place to the upper left: from a mask 600 wide to
    // a paper 1200 wide, x = 601 reads 601 * 600 / 1200 = 300.
    auto fitting = std::make_shared<Texture>(width, height);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            fitting->Set(x, y, mask->At(x * mask->Width() / width, y * mask->Height() / height));
    return fitting;
}

Texel Mix(Texel one, Texel other, float part)
{
    return part >= 1 ? other : ToTexel(Lerp(ToColor(one), ToColor(other), part));
}
} // namespace

void FillFromMaskTexture::SetTextures(const LinePicture& picture)
{
    Picture& shown = *Get<Picture>();
    shown.sprite = blankImage;
    // Begin gets the picture with its blank sprite already set, and the paper's size, to which the
    // mask is fitted, is asked for only afterwards.
    paper.Begin(shown);
    maskTexture = MaskOfSize(picture.mask.Texels2D(), paper.Texels()->Width(), paper.Texels()->Height());
    lines = picture.lines ? picture.lines.Texels2D() : nullptr;
}

void FillFromMaskTexture::DestroyTexture()
{
    // The mask is gone after this, so SetTextures must run again before the next touch.
    Get<Picture>()->sprite = blankImage;
    paper = {};
    maskTexture = lines = nullptr;
}

std::pair<Vec2, Vec2> FillFromMaskTexture::WayInOneRegion() const
{
    // Goes through rows 20 texels apart and follows each run that stays in one region. Of the
    // stretches of 260 texels found this way, the one whose middle is nearest to the page's middle
    // wins. If there is none, the way leads level through the middle of the page.
    constexpr int length = 260, step = 20; // texels
    const Vec2 middle = Vec2(maskTexture->Width(), maskTexture->Height()) / 2.f;
    auto continues = [&](int x, int y, Texel region)
    {
        for (int beside : {-step, 0, step}) // as wide as a brush
            if (IsOutline({x, y + beside}) || maskTexture->At(x, y + beside) != region)
                return false;
        return true;
    };
    Vec2 end = middle + Vec2(length / 2, 0);
    float nearest = 1e6f;
    for (int y = 2 * step; y < maskTexture->Height() - 2 * step; y += step)
        for (int x = step, begun = x; x < maskTexture->Width() - step; x += step)
        {
            // The next run can begin one step further on. That makes x - begun negative here, so a
            // broken run is never taken below.
            if (!continues(x, y, maskTexture->At(begun, y)))
                begun = x + step;
            // With begun = 440 and x = 700 the run is just long enough, and its middle at 570 is
            // compared.
            if (float far = glm::distance(Vec2(x - length / 2, y), middle); x - begun >= length && far < nearest)
                nearest = far, end = {x, y};
        }
    return {paper.WorldAt(end - Vec2(length, 0)), paper.WorldAt(end)};
}

void FillFromMaskTexture::Pressed()
{
    previousPos = paper.TexelAt(Pointer::World());
    currentColor = RegionAt(previousPos);
    if (currentColor)
        Fills() ? FillRegion() : Paint(previousPos);
}

void FillFromMaskTexture::Dragged()
{
    glm::ivec2 now = paper.TexelAt(Pointer::World());
    // A fill was finished by the press, so moving on adds nothing.
    if (now == previousPos || Fills())
        return;
    // The press may have found only outline. Then the stroke takes the first region that the
    // finger reaches.
    if (!currentColor)
        currentColor = RegionAt(now);
    if (currentColor)
        Paint(now);
    previousPos = now;
}

// No finger aims at it, and a brush would hardly leave anything there.
bool FillFromMaskTexture::IsTiny(Texel region) const
{
    constexpr int tiny = 800; // texels
    // Counts through the whole mask, so this belongs to the choice of a region and not to each
    // texel of a stroke. A fill may take even the smallest region.
    return !Fills() && std::ranges::count(maskTexture->Texels(), region) < tiny;
}

// Some pictures have black lines that are regions of their own.
bool FillFromMaskTexture::IsOutline(glm::ivec2 texel) const
{
    constexpr int black = 40;
    // A blank page has no lines; white stands in for them, so nothing there is an outline.
    Texel line = lines ? lines->At(texel.x, texel.y) : Texel{255, 255, 255, 255};
    return std::max({line.r, line.g, line.b}) < black;
}

// On a line, or in a tiny one, it is the one that has most room beside it.
std::optional<Texel> FillFromMaskTexture::RegionAt(glm::ivec2 texel) const
{
    if (Texel region = maskTexture->At(texel.x, texel.y); !IsOutline(texel) && !IsTiny(region))
        return region;
    // Looks at every third texel of a square around the finger, 21 by 21 points, and counts how
    // many fall into each region.
    constexpr int reach = 30, step = 3;
    std::vector<std::pair<Texel, int>> regions;
    for (int y = texel.y - reach; y <= texel.y + reach; y += step)
        for (int x = texel.x - reach; x <= texel.x + reach; x += step)
        {
            if (IsOutline({x, y}))
                continue;
            Texel region = maskTexture->At(x, y);
            auto known = std::ranges::find(regions, region, &std::pair<Texel, int>::first);
            known == regions.end() ? void(regions.emplace_back(region, 1)) : void(++known->second);
        }
    auto largest = std::ranges::max_element(regions, {}, &std::pair<Texel, int>::second);
    // Nothing but outline all around gives no region.
    return largest == regions.end() ? std::nullopt : std::optional(largest->first);
}

void FillFromMaskTexture::Paint(glm::ivec2 to)
{
    const Brush& brush = paints->InHand();
    const Texel color = ToTexel(brush.color);
    auto paintAt = [&](const PaintSpot& spot)
    {
        if (brush.erase)
            return spot.original;
        const auto& pattern = brush.pattern;
        // The pattern is laid out from the page's corner, not from the stroke, so neighbouring
        // strokes join: at x = 300, a pattern 256 wide gives its column 44.
        return pattern ? pattern->At(spot.at.x % pattern->Width(), spot.at.y % pattern->Height()) : color;
    };
    const float radius = float(brush.coloringRadius);
    paper.Retouch(previousPos, to, radius,
                  [&](const PaintSpot& spot)
                  {
                      // Softens only the last texel of the rim: with radius 40, a distance of 39.5
                      // mixes half and half, and 39 or less covers fully.
                      if (maskTexture->At(spot.at.x, spot.at.y) == *currentColor)
                          spot.now = Mix(spot.now, paintAt(spot), radius - spot.distance);
                  });
    paints->HearStroke();
}

void FillFromMaskTexture::FillRegion()
{
    const Texel color = ToTexel(paints->InHand().color);
    const std::vector<Texel>& mask = maskTexture->Texels();
    std::vector<Texel>& texels = paper.Texels()->Texels();
    // One index means the same place in both lists because the mask has the paper's size.
    for (size_t i = 0; i < texels.size(); ++i)
        if (mask[i] == *currentColor)
            texels[i] = color;
    sparkles->object.SetPosition(Vec2(Pointer::World()));
    sparkles->Play();
    PlaySound("Filled", true);
}

SCENE_TYPE(FillFromMaskTexture)
} // namespace Yumvale::Pad
