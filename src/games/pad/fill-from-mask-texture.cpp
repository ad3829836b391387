#include "games/pad/fill-from-mask-texture.h"

#include "games/pad/clips.h"
#include "stage/pointer.h"
#include "toolkit/hints/hint.h"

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
    paper.Begin(shown);
    maskTexture = MaskOfSize(picture.mask.Texels2D(), paper.Texels()->Width(), paper.Texels()->Height());
    lines = picture.lines ? picture.lines.Texels2D() : nullptr;
}

void FillFromMaskTexture::DestroyTexture()
{
    Get<Picture>()->sprite = blankImage;
    paper = {};
    maskTexture = lines = nullptr;
}

void FillFromMaskTexture::Pressed()
{
    Common::Hint::Off();
    previousPos = paper.TexelAt(Pointer::World());
    currentColor.reset();
    if (IsOutline(previousPos))
        return;
    currentColor = maskTexture->At(previousPos.x, previousPos.y);
    if (paints->InHand().shouldFloodFill && !paints->InHand().erase)
        FillRegion();
    else
        Paint(previousPos);
}

void FillFromMaskTexture::Dragged()
{
    glm::ivec2 now = paper.TexelAt(Pointer::World());
    if (currentColor && now != previousPos)
        Paint(now);
}

// Some pictures have black lines that are regions of their own.
bool FillFromMaskTexture::IsOutline(glm::ivec2 texel) const
{
    constexpr int black = 40;
    Texel line = lines ? lines->At(texel.x, texel.y) : Texel{255, 255, 255, 255};
    return std::max({line.r, line.g, line.b}) < black;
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
        return pattern ? pattern->At(spot.at.x % pattern->Width(), spot.at.y % pattern->Height()) : color;
    };
    const float radius = float(brush.coloringRadius);
    paper.Retouch(previousPos, to, radius,
                  [&](const PaintSpot& spot)
                  {
                      if (maskTexture->At(spot.at.x, spot.at.y) == *currentColor)
                          spot.now = Mix(spot.now, paintAt(spot), radius - spot.distance);
                  });
    previousPos = to;
    paints->HearStroke();
}

void FillFromMaskTexture::FillRegion()
{
    const Texel color = ToTexel(paints->InHand().color);
    const std::vector<Texel>& mask = maskTexture->Texels();
    std::vector<Texel>& texels = paper.Texels()->Texels();
    for (size_t i = 0; i < texels.size(); ++i)
        if (mask[i] == *currentColor)
            texels[i] = color;
    sparkles->object.SetPosition(Vec2(Pointer::World()));
    sparkles->Play();
    Common::PlayCommonSoundSpecific(Clip::Filled, true);
    currentColor.reset(); // dragging on does nothing
}

SCENE_TYPE(FillFromMaskTexture)
} // namespace Yumvale::Pad
