/*
 * Cuts one piece of a puzzle out of the picture. A mask says how much of each texel belongs to the
 * piece: first the plain rectangle is filled in, then each of the four edges gets a knob added or
 * cut out, or stays straight. The block of the picture around the piece is then shaded near the
 * outline and cleared where the mask is 0. The turned knobs are made once when Knob is built, so
 * every cut only looks them up.
 */
#include "games/jigsaw/puzzle-element.h"

namespace Jigsaw_Puzzle
{
namespace
{
constexpr int rim = 2; // texels around everything, so that turned edges stay smooth

// How much of each texel belongs to the piece.
class Mask
{
public:
    explicit Mask(glm::ivec2 size) : size(size), parts(size_t(size.x) * size_t(size.y)) {}

    // Everything outside counts as empty, so Shaded may look a few texels past the border without
    // checks of its own.
    float At(int x, int y) const
    {
        return x < 0 || y < 0 || x >= size.x || y >= size.y ? 0 : parts[size_t(y) * size_t(size.x) + size_t(x)];
    }

    void Fill(glm::ivec2 corner, glm::ivec2 area)
    {
        for (int y = 0; y < area.y; ++y)
            std::fill_n(&Part(corner + glm::ivec2(0, y)), area.x, 1.f);
    }

    // The shape replaces what is there, even with 0 where it is transparent, so it has to lie on
    // ground that is still empty.
    void Add(const Texture& shape, glm::ivec2 corner)
    {
        Stamp(shape, corner, [](float, float covered) { return covered; });
    }
    void CutOut(const Texture& shape, glm::ivec2 corner)
    {
        Stamp(shape, corner, [](float part, float covered) { return part * (1 - covered); });
    }

private:
    float& Part(glm::ivec2 at) { return parts.at(size_t(at.y) * size_t(size.x) + size_t(at.x)); }

    template <class Change> void Stamp(const Texture& shape, glm::ivec2 corner, Change change)
    {
        for (int y = 0; y < shape.Height(); ++y)
            for (int x = 0; x < shape.Width(); ++x)
            {
                float& part = Part(corner + glm::ivec2(x, y));
                part = change(part, float(shape.At(x, y).a) / 255);
            }
    }

    glm::ivec2 size;
    std::vector<float> parts;
};

// Thick cardboard with a fine dark line around it, in light from the top left.
Texel Shaded(Texel texel, const Mask& mask, int x, int y)
{
    constexpr int thickness = 3;
    // On an upper left edge this is 1 - 0 = 1 and the texel goes 35% towards white; on a lower
    // right edge it is -1 and goes as far towards black.
    float light = mask.At(x + thickness, y - thickness) - mask.At(x - thickness, y + thickness);
    float inside = std::min({mask.At(x - 1, y), mask.At(x + 1, y), mask.At(x, y - 1), mask.At(x, y + 1)});
    if (light == 0 && inside == 1)
        return texel; // nearly all of them
    Color color = Lerp(ToColor(texel), light > 0 ? Color{1, 1, 1, 1} : Color{0, 0, 0, 1}, 0.35f * std::abs(light));
    color = Lerp({0, 0, 0, 1}, color, 0.5f + 0.5f * inside);
    return ToTexel(color.WithAlpha(float(texel.a) / 255 * mask.At(x, y)));
}
} // namespace

Knob::Knob(const Texture& pointingUp, float scale)
{
    auto scaled = [=](int length) { return int(std::lround(float(length) * scale)); };
    std::shared_ptr<const Texture> knob = pointingUp.Scaled(scaled(pointingUp.Width()), scaled(pointingUp.Height()));
    // Each pass keeps the present knob and hands a further quarter turn to the next, so index 0
    // points up and index 2 down.
    for (auto& one : turned)
        knob = (one = knob)->Turned();
}

std::shared_ptr<Texture> PuzzleElement::Cut(const Texture& picture, glm::ivec2 corner, glm::ivec2 size,
                                            const Knob& knob) const
{
    // With a reach of 20 by 20 and a size of 100 by 80, low is (22, 22), high (122, 102) and whole
    // (144, 124). The room is equal on opposite sides whether a knob stands there or not, so the
    // rectangle stays in the middle of the texture.
    const glm::ivec2 reach = knob.Reach(), low = reach + rim, high = low + size, whole = high + low;
    const glm::ivec2 middle = low + (size - glm::ivec2(knob.Pointing(0).Width(), knob.Pointing(1).Height())) / 2;
    Mask mask(whole);
    mask.Fill(low, size);
    // The right edge asks for turn 3 + 2 = 5 when it is cut out, which Pointing brings back to 1.
    auto edge = [&](int sign, int turns, glm::ivec2 outside, glm::ivec2 inside)
    {
        if (sign > 0)
            mask.Add(knob.Pointing(turns), outside);
        else if (sign < 0)
            mask.CutOut(knob.Pointing(turns + 2), inside); // the neighbour's points the other way
    };
    edge(top, 0, {middle.x, high.y}, {middle.x, high.y - reach.y});
    edge(left, 1, {low.x - reach.x, middle.y}, {low.x, middle.y});
    edge(bottom, 2, {middle.x, low.y - reach.y}, {middle.x, low.y});
    edge(right, 3, {high.x, middle.y}, {high.x - reach.x, middle.y});

    auto piece = std::make_shared<Texture>(whole.x, whole.y);
    // The block starts as far before the corner as the rectangle lies inside the mask, so one pair
    // of x and y fits both.
    std::vector<Texel> texels = picture.Block(corner.x - low.x, corner.y - low.y, whole.x, whole.y);
    for (int y = 0; y < whole.y; ++y)
        for (int x = 0; x < whole.x; ++x)
            if (Texel& texel = texels[size_t(y) * size_t(whole.x) + size_t(x)]; mask.At(x, y) > 0)
                texel = Shaded(texel, mask, x, y);
            else
                texel = {};
    piece->Texels() = std::move(texels);
    return piece;
}
} // namespace Jigsaw_Puzzle
