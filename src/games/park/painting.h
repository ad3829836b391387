// Brushes, crayons, a sponge, buckets of paint, and what can be painted on. A brush paints while a finger carries it
// over a canvas.
#pragma once

#include "games/park/drop-holder.h"
#include "games/park/saveable.h"
#include "toolkit/painting/painted-picture.h"

namespace Yumvale::Park
{
class PaintManager : public Component // a canvas
{
public:
    bool joinsStrokes = false; // a finger that leaves it and comes back has painted in between

    // From where that brush has been before, if it has; tells where it is now.
    glm::ivec2 Paint(std::optional<glm::ivec2> from, Vec2 to, Color color);
    void TextureCleanUp();

private:
    float brushRadius = 0.15f;

    Common::PaintedPicture painted;

    void FirstFrame() override { painted.Begin(*Get<Picture>()); }

    SCENE(PaintManager, FIELDS(joinsStrokes, brushRadius))
};

class ColorTool : public Component // a brush
{
public:
    void SpritChange(Color color);

private:
    Ref<Picture> coloringSprit;  // its tip
    bool MultiplaObject = false; // a crayon, which keeps its own colour
    Color individualColor;
    bool cleans = false; // a sponge
    Sound paintingAudio;

    Ref<PaintManager> canvas; // on which its stroke is
    std::optional<glm::ivec2> lastPos;
    bool isHeard = false;

    void Frame() override;
    void Disabled() override { Hear(false); }
    void Hear(bool paints);

    SCENE(ColorTool, FIELDS(coloringSprit, MultiplaObject, individualColor, cleans, paintingAudio))
};

// A tap brings the next colour; a brush that is put in takes it.
class ColorBucket : public DropHolder, public ISaveable
{
public:
    Json CaptureState() const override { return colorIndex; }
    void RestoreState(const Json& state) override;

private:
    std::vector<Color> colorList;
    Ref<Picture> whiteSprit; // the paint
    Sound tapSound;

    size_t colorIndex = 0;

    bool Accepts(const Entity& item) const override { return bool(item.Get<ColorTool>()); }
    void Captured(Entity& brush) override;
    void Created() override { whiteSprit->color = colorList.at(0); } // before it could count as white furniture
    void Tapped() override;

    SCENE(ColorBucket, FROM(DropHolder), FIELDS(colorList, whiteSprit, tapSound))
};
} // namespace Yumvale::Park
