/*
 * Paints glowing or covering strokes on the night paper. ResetBoard has to prepare the board
 * before the first touch. Pressed and Dragged both lead to UpdateTexture, which retouches the way
 * from the last position with the brush in hand and then makes the new position the last one.
 */
#include "games/pad/paint-manager-normal-coloring.h"

#include "stage/pointer.h"

using Common::PaintSpot;

namespace Yumvale::Pad
{
namespace
{
// Colour that grows denser from the rim inwards, around a white core. Nothing dims what glows brighter already.
void Glow(const PaintSpot& spot, float radius, Color color)
{
    // Runs from 0 at the rim to 1 in the middle. With radius 20, a distance of 10 gives 0.5, so
    // density 0.55 and no core; a distance of 2 gives 0.9, which is pure white.
    float inwards = std::max(1 - spot.distance / radius, 0.f);
    float density = (0.2f + 0.7f * inwards) * std::min(inwards / 0.15f, 1.f);
    float core = std::clamp((inwards - 0.68f) / 0.14f, 0.f, 1.f);
    if (Texel lit = ToTexel(Lerp(color.WithAlpha(density), {1, 1, 1, 1}, core)); lit.a >= spot.now.a)
        spot.now = lit;
}

void Cover(const PaintSpot& spot, float radius, Color color)
{
    // An empty spot starts from the same colour, fully transparent, so the soft rim fades without
    // a foreign tint.
    Color below = spot.now.a ? ToColor(spot.now) : color.WithAlpha(0);
    spot.now = ToTexel(Lerp(below, color, std::min(radius - spot.distance, 1.f)));
}
} // namespace

void PaintManagerNormalColoring::ResetBoard()
{
    Picture& shown = *Get<Picture>();
    shown.sprite = paper;
    glow.Begin(shown, true);
}

void PaintManagerNormalColoring::Pressed()
{
    paints->DisapearDrawer();
    lastPos = glow.TexelAt(Pointer::World());
    // From a place to itself: a mere tap leaves a dot.
    UpdateTexture(lastPos);
}

void PaintManagerNormalColoring::Dragged()
{
    glm::ivec2 now = glow.TexelAt(Pointer::World());
    if (now != lastPos)
        UpdateTexture(now);
}

void PaintManagerNormalColoring::UpdateTexture(glm::ivec2 to)
{
    const Brush& brush = paints->InHand();
    const float radius = float(brush.coloringRadius) * brushScale;
    glow.Retouch(lastPos, to, radius,
                 [&](const PaintSpot& spot)
                 {
                     if (brush.erase)
                         spot.now.a = 0;
                     else
                         (brush.isMarker ? Cover : Glow)(spot, radius, brush.color);
                 });
    lastPos = to;
    paints->HearStroke();
    if (brush.erase || !brush.isMarker)
        return;
    colorParticle->color = brush.color;
    colorParticle->object.SetPosition(Vec2(Pointer::World()));
    colorParticle->Play();
}

SCENE_TYPE(PaintManagerNormalColoring)
} // namespace Yumvale::Pad
