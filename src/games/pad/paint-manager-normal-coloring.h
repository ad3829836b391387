#pragma once

#include "games/pad/paint-box.h"
#include "toolkit/painting/painted-picture.h"

namespace Yumvale::Pad
{
// Paper for the night: lines glow on it, white hot in the middle. Those of the marker only cover it.
class PaintManagerNormalColoring : public Component
{
public:
    void ResetBoard();

private:
    Ref<PaintBox> paints;
    Sprite paper;            // as large as what is painted on it
    float brushScale = 0.5f; // its texels are larger than those of other pages

    Ref<Particles> colorParticle; // flies off the marker

    Common::PaintedPicture glow;
    glm::ivec2 lastPos{0};

    void UpdateTexture(glm::ivec2 to);

    void Pressed() override;
    void Dragged() override;

    SCENE(PaintManagerNormalColoring, FIELDS(paints, paper, brushScale, colorParticle))
};
} // namespace Yumvale::Pad
