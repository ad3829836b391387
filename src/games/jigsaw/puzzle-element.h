#pragma once

#include "stage/texture.h"

namespace Jigsaw_Puzzle
{
// What holds two pieces together. Only its alpha counts.
class Knob
{
public:
    Knob(const Texture& pointingUp, float scale);

    const Texture& Pointing(int quarterTurns) const { return *turned.at(size_t(quarterTurns % 4)); }
    glm::ivec2 Reach() const { return {Pointing(1).Width(), Pointing(0).Height()}; } // beyond the edge that it is on

private:
    std::array<std::shared_ptr<const Texture>, 4> turned; // counter-clockwise
};

// How one piece is cut.
class PuzzleElement
{
public:
    // 1 where a knob stands out, -1 where that of the neighbour is cut out, 0 at the rim of the picture.
    int top = 0, left = 0, bottom = 0, right = 0;

    // The part of the picture at that corner, with the knobs around it and as much room on all sides.
    std::shared_ptr<Texture> Cut(const Texture& picture, glm::ivec2 corner, glm::ivec2 size, const Knob& knob) const;
};
} // namespace Jigsaw_Puzzle
