// Knows what lets nothing through, so that what lies below needn't be drawn. Part of the stage.
#pragma once

#include "stage/basics.h"

class Covers
{
public:
    struct Part
    {
        Part(Vec2 from, Vec2 to) : from(from), to(to) {}
        explicit Part(const Area& area) : Part({area.x, area.y}, {area.x + area.width, area.y + area.height}) {}

        Vec2 from, to;
        Part And(const Part& other) const { return {glm::max(from, other.from), glm::min(to, other.to)}; }
        float Size() const;
        bool operator==(const Part&) const = default;
    };

    // Afterwards there are none. Smaller overlaps than this aren't worth a cut.
    void Begin(float leastArea);
    void Add(const Part& at, size_t place); // places grow from the back to the front
    // What is still seen of a part that is drawn at this place, as parts that don't overlap.
    const std::vector<Part>& SeenOf(const Part& whole, size_t place);

private:
    struct Cover
    {
        Part at;
        size_t place;
    };
    float leastArea = 0;
    std::vector<Cover> covers;
    std::vector<Part> seen, rest;
};
