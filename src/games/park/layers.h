// What lies lower in the view is nearer: it is drawn later, and touched first.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::Park
{
namespace Constant
{
inline int MapZ(float y) { return int((y - 5) / -10 * 900 + 100); } // the order of drawing
inline float Map(float y) { return (y + 14) / 46 * 2 - 2; }         // the depth
inline constexpr float INSIDE = 0.01f; // so much nearer than its seat, machine or plant is what lies in there
inline constexpr int MAXSTACKLENGTH = 10;
} // namespace Constant

// On the ground, roads and furniture: the layer of what comes to lie there.
class LayerHolder : public Component
{
public:
    SortingLayer layer;

    SCENE(LayerHolder, FIELDS(layer))
};

// The pond and the mud: what falls in splashes, and what has grown is gone. In the pond the others swim.
class SoftGround : public Component
{
public:
    bool isDeep = false;

    void Splash(Vec2 place) const;

private:
    Template<> splash;
    Sound splashSound;

    SCENE(SoftGround, FIELDS(isDeep, splash, splashSound))
};

// For furniture and machines: draws them in the order in which they stand.
class SetLayerOnStart : public Component
{
public:
    float FootY() const { return object.Position().y - above; } // on the ground
    bool IsRaised() const { return above > 0; }

private:
    SortingLayer layer;
    float above = 0; // how high over the ground: on a worktop

    void Enabled() override; // not where a template's own is switched off: inside other furniture

    SCENE(SetLayerOnStart, FIELDS(layer, above))
};
} // namespace Yumvale::Park
