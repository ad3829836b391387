#pragma once

#include "games/pad/paint-box.h"
#include "toolkit/painting/painted-picture.h"

namespace Yumvale::Pad
{
// What is coloured, and its mask: as large, with one flat colour for each region.
struct LinePicture
{
    Sprite lines, mask;

    RECORD(LinePicture, FIELDS(lines, mask))
};

// The paper under the lines. A stroke stays in the region that it began in, whatever way the finger takes. One tap can
// fill a whole region.
class FillFromMaskTexture : public Component
{
public:
    void SetTextures(const LinePicture& picture);
    void DestroyTexture();
    std::pair<Vec2, Vec2> WayInOneRegion() const; // for a stroke near the middle of the page

private:
    Ref<PaintBox> paints;
    Sprite blankImage; // the paper itself
    Ref<Particles> sparkles;

    Common::PaintedPicture paper;
    std::shared_ptr<const Texture> maskTexture, lines;
    std::optional<Texel> currentColor; // of the region that is coloured, in the mask
    glm::ivec2 previousPos{0};

    bool IsOutline(glm::ivec2 texel) const;
    bool IsTiny(Texel region) const;
    std::optional<Texel> RegionAt(glm::ivec2 texel) const;
    bool Fills() const { return paints->InHand().shouldFloodFill && !paints->InHand().erase; }
    void Paint(glm::ivec2 to);
    void FillRegion();

    void Pressed() override;
    void Dragged() override;

    SCENE(FillFromMaskTexture, FIELDS(paints, blankImage, sparkles))
};
} // namespace Yumvale::Pad
