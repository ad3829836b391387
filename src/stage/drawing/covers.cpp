/*
 * Works out which rectangles are still seen behind others that let nothing through. Begin empties
 * the list, Add gathers covers, and SeenOf cuts a part by those in front of it. Its result lies in
 * a member and holds until the next SeenOf.
 */
#include "stage/drawing/covers.h"

void Covers::Begin(float area)
{
    leastArea = area;
    covers.clear();
}

float Covers::Part::Size() const
{
    // Parts that don't meet give sides below zero, and two of those would multiply to a positive
    // area.
    Vec2 sides = glm::max(to - from, 0.f);
    return sides.x * sides.y;
}

void Covers::Add(const Part& at, size_t place)
{
    if (at.Size() >= leastArea)
        covers.push_back({at, place});
}

const std::vector<Covers::Part>& Covers::SeenOf(const Part& whole, size_t place)
{
    seen.assign(1, whole);
    // Goes from the front backwards and stops at the first cover that isn't above this place, so
    // Add has to be called with growing places.
    for (auto cover = covers.rbegin(); cover != covers.rend() && cover->place > place && !seen.empty(); ++cover)
    {
        rest.clear();
        for (const Part& part : seen)
        {
            Part hidden = part.And(cover->at);
            if (hidden != part && hidden.Size() < leastArea)
            {
                rest.push_back(part);
                continue;
            }
            // Below it, above it, and what is left at its sides.
            for (const Part& around :
                 {Part{part.from, {part.to.x, hidden.from.y}}, Part{{part.from.x, hidden.to.y}, part.to},
                  Part{{part.from.x, hidden.from.y}, {hidden.from.x, hidden.to.y}},
                  Part{{hidden.to.x, hidden.from.y}, {part.to.x, hidden.to.y}}})
                if (around.from.x < around.to.x && around.from.y < around.to.y)
                    rest.push_back(around);
        }
        std::swap(seen, rest);
    }
    return seen;
}
