// What a bottle leaves on food: a few grains more each time, or a blob that grows. All are copies of its first child.
//
//     { "name": "Salt", "Grains": { "area": [2, 1] }, "children": [ { "name": "Grain", "sprite": "common/grain" } ] }
//     { "name": "Sauce", "Grains": { "count": 1, "steps": 3 }, "children": [ { "name": "Blob", "sprite":
//     "common/sauce-1" } ] }
#pragma once

#include "stage/component.h"

namespace Common
{
class Grains : public Component
{
public:
    // False when there is as much as fits. What isn't told stays as the first child has it.
    bool Grow(std::optional<Color> color = {}, std::optional<int> order = {});
    bool IsBlob() const { return count == 1; }

protected:
    int count = 20;            // in all; 1: a blob
    int steps = 5;             // until all are there
    bool isEndless = false;    // and then as many more each time
    Vec2 area{3, 1.6f};        // an ellipse around the origin
    float seconds = 0.3f;      // in which those of one step fall
    std::vector<Color> colors; // one is drawn for each
    std::vector<Sprite> shapes;
    std::vector<Sprite> growth; // of a blob that doesn't only get larger: one for each step
    int grown = 0;              // steps; a copy of the food goes on from there

    void Created() override;
    // Those of one step.
    virtual float FallsAfter(int grain, int of) const { return seconds * float(grain) / float(of); }

private:
    void LookLike(Object& piece, std::optional<Color> color, std::optional<int> order);
    void Spread(Object& blob);
    void Fall(Object& grain, float delay);

    SCENE(Grains, FIELDS(count, steps, isEndless, area, seconds, colors, shapes, growth, grown))
};
} // namespace Common
