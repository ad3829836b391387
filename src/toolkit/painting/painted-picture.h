// A picture to paint on. It has texels of its own: what its file shows elsewhere stays as it is.
//
//     painted.Begin(*Get<Picture>(), true);
//     painted.Stroke(last, now, 20, [&](const PaintSpot& spot) { spot.now = spot.original; }); // rubbed free
#pragma once

#include "stage/drawing.h"
#include "toolkit/painting/brushes.h"

namespace Common
{
glm::ivec2 TexelAt(const Picture& picture, Vec2 world); // of its sprite, also beside it

struct PaintSpot
{
    glm::ivec2 at;         // counted from the lower left corner
    Texel& now;            // to be changed
    const Texel& original; // as the file has it
    float distance;        // from the way of the brush, in texels
};

class PaintedPicture
{
public:
    Ref<BrushStrategyBase> brush; // round where there is none

    void Begin(Picture& shown, bool clear = false); // clear: nothing is seen of it until it is painted
    explicit operator bool() const { return bool(texels); }

    glm::ivec2 TexelAt(Vec2 world) const { return Common::TexelAt(*picture, world); }
    Vec2 WorldAt(Vec2 texel) const;
    float InTexels(float worldLength) const; // of a brush
    bool Shows(glm::ivec2 texel) const;      // whether the file has anything there

    // change(spot) for each texel within the radius of the way, once; a way without a length is a dot.
    template <class Change> void Stroke(glm::ivec2 from, glm::ivec2 to, float radius, Change change);
    // The same, but it counts for nothing: shadows and shine around what was painted.
    template <class Change> void Retouch(glm::ivec2 from, glm::ivec2 to, float radius, Change change);

    // The part of what the file shows that a brush has been on; each texel counts once. All, where it shows nothing.
    float Covered() const;
    std::optional<Vec2> Left() const; // where most of it is left, in the world
    const std::shared_ptr<Texture>& Texels() const { return texels; }

private:
    struct Rows // of the texels that a stroke may reach
    {
        glm::ivec2 from, to;
    };
    Rows Reached(glm::ivec2 from, glm::ivec2 to, float radius) const;
    size_t IndexOf(glm::ivec2 texel) const { return size_t(texel.y) * size_t(texels->Width()) + size_t(texel.x); }
    void Count(size_t texel);

    Ref<Picture> picture;
    std::shared_ptr<Texture> texels;
    std::vector<Texel> originals;
    std::vector<bool> isPainted;
    int seen = 0, painted = 0; // texels
};

template <class Change> void PaintedPicture::Stroke(glm::ivec2 from, glm::ivec2 to, float radius, Change change)
{
    Retouch(from, to, radius,
            [&](const PaintSpot& spot)
            {
                change(spot);
                Count(IndexOf(spot.at));
            });
}

template <class Change> void PaintedPicture::Retouch(glm::ivec2 from, glm::ivec2 to, float radius, Change change)
{
    Rows rows = Reached(from, to, radius);
    for (int y = rows.from.y; y < rows.to.y; ++y)
        for (int x = rows.from.x; x < rows.to.x; ++x)
        {
            Vec2 here(x, y);
            float distance =
                brush ? brush->Distance(here, from, to, radius) : glm::distance(here, NearestOnLine(from, to, here));
            if (distance > radius)
                continue;
            Texel now = texels->At(x, y);
            change(PaintSpot{{x, y}, now, originals[IndexOf({x, y})], distance});
            texels->Set(x, y, now);
        }
}
} // namespace Common
