/*
 * Finds the colliders at a point, in a box or circle, along a line or against another collider.
 * The queries hand Find a box for the coarse search and a test for one convex piece, and Find
 * makes at most one hit per collider from them. Hits are sorted by distance, then by what is drawn
 * in front. Only HitsAlong measures a distance, so for the others the order of drawing decides.
 */
#include "stage/bodies/colliders.h"
#include "stage/drawing.h"
#include "stage/widgets.h"

namespace
{
// Where an object comes in the order of drawing: the sorting groups around it from the outermost in, and at last what
// is drawn of itself.
struct DrawnPlace
{
    struct Step
    {
        // Compared in this order: layer, then order, then the place in the tree.
        int layer, order;
        std::vector<int> inTree;
        auto operator<=>(const Step&) const = default;
    };

    DrawnPlace() = default;
    explicit DrawnPlace(const Object& object)
    {
        Ref<Canvas> canvas = object.GetInParents<Canvas>();
        // A smaller z is nearer: -2 gives 20000 and 0 gives 0. Rounding keeps tiny differences in
        // z from overruling the layers, and what is in a canvas takes the canvas's z.
        nearness = -std::lround((canvas ? canvas->object : object).Position().z * 1e4);
        for (const Object* at = &object; at; at = at->Parent().Get())
        {
            // The first renderer on the way up gives the innermost step; once there is a step,
            // further renderers don't count.
            if (steps.empty())
                if (Ref<Renderer> renderer = at->Get<Renderer>())
                    steps.push_back(StepOf(object, renderer->sortingLayer, renderer->order));
            if (Ref<SortingGroup> group = at->Get<SortingGroup>(); group && group->IsActive())
            {
                // The object's own step has to be there before the first group's, or the order of
                // steps would be wrong after the reversal.
                if (steps.empty())
                    steps.push_back(PlaceByChildren(object));
                steps.push_back(StepOf(*at, group->sortingLayer, group->order));
            }
        }
        if (steps.empty())
            steps.push_back(PlaceByChildren(object));
        // Collected from the inside out, but the outermost group has to be compared first.
        std::reverse(steps.begin(), steps.end());
    }
    // Goes by the order of the fields, so nearness must stay declared before steps.
    auto operator<=>(const DrawnPlace&) const = default;

    long nearness = 0;
    std::vector<Step> steps;

private:
    // For an object with no renderer on itself or above it before the first group: a renderer
    // beneath it stands in, or else the default layer and order 0.
    static Step PlaceByChildren(const Object& object)
    {
        Ref<Renderer> renderer = object.GetInChildren<Renderer>();
        return StepOf(object, renderer ? renderer->sortingLayer : SortingLayer(), renderer ? renderer->order : 0);
    }
    static Step StepOf(const Object& object, SortingLayer layer, int order)
    {
        if (Ref<Canvas> canvas = object.GetInParents<Canvas>())
            canvas->Sort(layer, order);
        return {layer.index, order, PlaceInTree(object)};
    }
    // Child indices from the root down: index 2 under a root at index 1 gives {1, 2}, which comes
    // after its parent's {1} and before {1, 3}.
    static std::vector<int> PlaceInTree(const Object& object)
    {
        std::vector<int> place;
        for (const Object* at = &object; at; at = at->Parent().Get())
            place.push_back(at->ChildIndex());
        std::reverse(place.begin(), place.end());
        return place;
    }
};

// `test` gives the hit on one convex piece of a collider.
template <class Test> std::vector<Hit> Find(const b2AABB& box, const HitFilter& filter, Test test)
{
    struct Found
    {
        Hit hit;
        unsigned number;
        DrawnPlace place;
    };
    std::vector<Found> found;
    // The result isn't needed, but the call has to come before the search by Near.
    Colliders::Present();
    Colliders::Near(box,
                    [&](PlacedCollider& placed)
                    {
                        const Object& object = placed.collider.object;
                        if (!filter.layers.Has(object.layer) || (filter.except && object.IsWithin(*filter.except)))
                            return;
                        // A collider of several pieces gives one hit, the nearest; at equal
                        // distances the earlier piece stays.
                        std::optional<Hit> nearest;
                        for (const Geometry::Piece& piece : placed.outline)
                            if (std::optional<Hit> hit = test(piece);
                                hit && (!nearest || hit->distance < nearest->distance))
                                nearest = hit;
                        if (nearest)
                        {
                            nearest->collider = placed.collider;
                            found.push_back({*nearest, placed.number, {}});
                        }
                    });
    // Finding a place means walking up the tree, so it is left out when there is nothing to sort.
    if (found.size() > 1)
        for (Found& one : found)
            one.place = DrawnPlace(one.hit.collider->object);
    // Place and number are swapped between the sides: distance rises, while the front and then the
    // higher number come first.
    std::sort(found.begin(), found.end(),
              [](const Found& a, const Found& b)
              { return std::tie(a.hit.distance, b.place, b.number) < std::tie(b.hit.distance, a.place, a.number); });
    std::vector<Hit> hits;
    for (Found& one : found)
        hits.push_back(std::move(one.hit));
    return hits;
}

b2AABB BoxAround(const Geometry::Piece& piece) { return Geometry::BoxAround({piece}); }

std::vector<Hit> HitsIn(const Geometry::Piece& area, const HitFilter& filter)
{
    return Find(BoxAround(area), filter,
                [&](const Geometry::Piece& piece)
                {
                    auto point = Geometry::CommonPoint(area, piece);
                    return point ? std::optional(Hit{{}, *point}) : std::nullopt;
                });
}
} // namespace

bool IsInFrontOf(const Object& one, const Object& other) { return DrawnPlace(one) > DrawnPlace(other); }

// Walls contain no point, so they aren't found this way.
std::vector<Hit> HitsAt(Vec2 point, const HitFilter& filter)
{
    return Find({ToB2(point), ToB2(point)}, filter,
                [&](const Geometry::Piece& piece) {
                    return Geometry::Contains(piece, point) ? std::optional(Hit{{}, point}) : std::nullopt;
                });
}

std::vector<Hit> HitsInBox(Vec2 centre, Vec2 size, float angle, const HitFilter& filter)
{
    // Half the box's width and height, turned: size (4, 2) at angle 0 gives (2, 0) and (0, 1).
    Vec2 right = Vec2(std::cos(angle / degrees), std::sin(angle / degrees)) * size.x / 2.f;
    Vec2 up = Vec2(-std::sin(angle / degrees), std::cos(angle / degrees)) * size.y / 2.f;
    auto box = Geometry::Polygon(
        std::array{centre - right - up, centre + right - up, centre + right + up, centre - right + up});
    // A box too thin for a polygon shrinks to its centre, even if it is long.
    return box ? HitsIn(*box, filter) : HitsAt(centre, filter);
}

std::vector<Hit> HitsInCircle(Vec2 centre, float radius, const HitFilter& filter)
{
    return radius > 0 ? HitsIn(Geometry::Disc(centre, radius), filter) : HitsAt(centre, filter);
}

std::vector<Hit> HitsAlong(Vec2 from, Vec2 direction, float length, const HitFilter& filter)
{
    // The direction may have any length: (0, 2) with length 5 is scaled by 2.5 to (0, 5). Without
    // a direction the line is just its starting point.
    float known = glm::length(direction);
    Vec2 to = known > 0 ? from + direction * (length / known) : from;
    // Taken per coordinate, so the box is the right way round for lines that run left or down too.
    return Find({ToB2(glm::min(from, to)), ToB2(glm::max(from, to))}, filter,
                [&](const Geometry::Piece& piece)
                {
                    auto part = Geometry::Entry(piece, from, to);
                    // Entry gives a part of the way: 0.25 of a length of 8 is a distance of 2.
                    return part ? std::optional(Hit{{}, Lerp(Vec3(from, 0), Vec3(to, 0), *part), *part * length})
                                : std::nullopt;
                });
}

// A collider met by several pieces is listed once, with the hit of the first piece. The hits stay
// grouped by piece and aren't sorted again as a whole.
std::vector<Hit> HitsWith(const Collider& collider, const HitFilter& filter)
{
    std::vector<Hit> hits;
    for (const Geometry::Piece& piece : Colliders::OutlineOf(collider))
        for (Hit& hit : HitsIn(piece, filter))
            if (&*hit.collider != &collider &&
                std::none_of(hits.begin(), hits.end(),
                             [&](const Hit& known) { return known.collider == hit.collider; }))
                hits.push_back(std::move(hit));
    return hits;
}

Hit FirstHitAt(Vec2 point, const HitFilter& filter)
{
    std::vector<Hit> hits = HitsAt(point, filter);
    return hits.empty() ? Hit() : hits.front();
}
