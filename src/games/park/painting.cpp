/*
 * Each frame a carried tool looks for a canvas under its tip and paints a stroke on it from its
 * last texel, or cleans it. The tool keeps canvas and lastPos between frames, while the canvas
 * keeps the texels. A bucket gives its present colour to the brush put in, and again after each
 * tap.
 */
#include "games/park/painting.h"

#include "games/park/drag.h"
#include "games/park/tap-props.h"
#include "services/sound-manager.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/sounds/game-sounds.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::Park
{
SCENE_TYPE(PaintManager)
SCENE_TYPE(ColorTool)
SCENE_TYPE(ColorBucket)

namespace
{
constexpr float everywhere = 10000; // texels
}

glm::ivec2 PaintManager::Paint(std::optional<glm::ivec2> from, Vec2 to, Color color)
{
    // From 0..1 to a byte, clamped first so that it cannot wrap: 0.5 becomes 128.
    auto part = [](float value) { return uint8_t(std::lround(std::clamp(value, 0.f, 1.f) * 255)); };
    glm::ivec2 now = painted.TexelAt(to);
    // Without an earlier place the stroke starts and ends at the same texel and leaves a dot.
    painted.Stroke(from.value_or(now), now, painted.InTexels(brushRadius),
                   [&](const Common::PaintSpot& spot) {
                       // The original alpha stays, so paint does not fill what is transparent in
                       // the picture.
                       spot.now = {part(color.r), part(color.g), part(color.b), spot.original.a};
                   });
    return now;
}

void PaintManager::TextureCleanUp()
{
    // One dot at the corner, with a radius meant to reach over the whole picture.
    painted.Stroke({0, 0}, {0, 0}, everywhere, [](const Common::PaintSpot& spot) { spot.now = spot.original; });
}

void ColorTool::SpritChange(Color color)
{
    if (!MultiplaObject && !cleans)
        coloringSprit->TintTo(color, 0.2f);
}

void ColorTool::Frame()
{
    Vec2 tip(coloringSprit->object.Position());
    bool isCarried = Get<Drag>()->IsMovementStart();
    Ref<PaintManager> below = isCarried ? Common::FoundAt<PaintManager>(tip) : Ref<PaintManager>();
    Hear(bool(below));
    // Canvas and lastPos are kept on purpose: when the tip comes back, the next stroke runs
    // straight from where it left.
    if (!below && isCarried && canvas && canvas->joinsStrokes)
        return;
    // Another canvas, or none, ends the stroke; otherwise a line would be drawn from the old
    // place.
    if (!(canvas == below))
        lastPos.reset();
    canvas = below;
    if (!below)
        return;
    if (cleans)
        below->TextureCleanUp();
    else
        lastPos = below->Paint(lastPos, tip, MultiplaObject ? individualColor : coloringSprit->color);
}

void ColorTool::Hear(bool paints)
{
    // Called every frame, so only a change may start or stop the looped sound.
    if (std::exchange(isHeard, paints) == paints)
        return;
    if (paints)
        Common::PlayLooped(paintingAudio);
    else
        Common::Silence(paintingAudio);
}

void ColorBucket::Captured(Entity& brush) { brush.Get<ColorTool>()->SpritChange(colorList.at(colorIndex)); }

void ColorBucket::RestoreState(const Json& state)
{
    // Damaged, missing or too large: the first colour from Created stays.
    if (!state.is_number_unsigned() || state.get<size_t>() >= colorList.size())
        return;
    colorIndex = state.get<size_t>();
    whiteSprit->color = colorList.at(colorIndex);
}

void ColorBucket::Tapped()
{
    if (HasSlid())
        return;
    SoundManager::instance->PlaySfxSound(tapSound);
    // Round and round: with three colours, 2 is followed by 0. The list must not be empty.
    colorIndex = (colorIndex + 1) % colorList.size();
    whiteSprit->TintTo(colorList.at(colorIndex), 0.2f);
    if (currentDroppedItem)
        Captured(*currentDroppedItem);
}
} // namespace Yumvale::Park
