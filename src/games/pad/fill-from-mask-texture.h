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

// The paper under the lines. A stroke stays in the region that it began in, whatever way the finger takes, unless that
// is small and the finger goes far beyond it. One tap can fill a whole region.
class FillFromMaskTexture : public Component
{
public:
    void SetTextures(const LinePicture& picture);
    void DestroyTexture();

private:
    Ref<PaintBox> paints;
    Sprite blankImage; // the paper itself
    Ref<Particles> sparkles;

    Common::PaintedPicture paper;
    std::shared_ptr<const Texture> maskTexture, lines;
    std::optional<Texel> currentColor; // of the region that is coloured, in the mask
    bool isSmall = false;              // that region
    glm::ivec2 begunAt{0}, previousPos{0};

    bool IsOutline(glm::ivec2 texel) const;
    std::optional<Texel> RegionAt(glm::ivec2 texel) const;
    void BeginStroke(glm::ivec2 at);
    bool Fills() const { return paints->InHand().shouldFloodFill && !paints->InHand().erase; }
    void Paint(glm::ivec2 to);
    void FillRegion();

    void Pressed() override;
    void Dragged() override;

    SCENE(FillFromMaskTexture, FIELDS(paints, blankImage, sparkles))
};
} // namespace Yumvale::Pad
