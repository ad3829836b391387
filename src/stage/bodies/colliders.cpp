/*
 * Turns active colliders into outlines of simple pieces in the world, kept in a list and in a tree
 * of boxes for quick search. Enabled leads to Add and Place, Disabled to Remove. Present compares
 * what an outline was made from with how things are now, and places anew what differs; Place also
 * marks it for Attach. Questions such as Contains work the outline out afresh, without list or
 * tree.
 */
#include "stage/bodies/colliders.h"

#include "stage/bodies/polygons.h"
#include "stage/bodies/shapes.h"
#include "stage/drawing.h"
#include "stage/time/frame.h"

#include <bit>

using Geometry::Piece;

// ---- Shapes ----

namespace
{
constexpr float nothing = 1e-4f;

// An object's axes as they lie in the world, seen from the front.
struct Axes
{
    // Depth is dropped, while scale, turn and skew stay: at (3, 1) with scale 2, the point (0.5,
    // 0) lies at (4, 1).
    explicit Axes(const Object& object) : x(object.ToWorld()[0]), y(object.ToWorld()[1]), origin(object.ToWorld()[3]) {}
    Vec2 At(Vec2 point) const { return origin + x * point.x + y * point.y; }

    Vec2 x, y, origin;
};

uint64_t Bits(Vec2 value)
{
    return uint64_t(std::bit_cast<uint32_t>(value.x)) << 32 | std::bit_cast<uint32_t>(value.y);
}

// Multiplying after each value makes their order count, so the same points in another order give
// another form.
uint64_t Mixed(uint64_t form, uint64_t value) { return (form ^ value) * 0x100000001b3; }

void AddPolygon(Geometry::Outline& outline, std::span<const Vec2> corners)
{
    if (auto piece = Geometry::Polygon(corners))
        outline.push_back(*piece);
}
} // namespace

void BoxCollider::Outline(Geometry::Outline& outline) const
{
    Axes axes(object);
    Area place = Place();
    Vec2 low = offset + Vec2(place.x, place.y), high = low + Vec2(place.width, place.height);
    AddPolygon(outline, std::array{axes.At(low), axes.At({high.x, low.y}), axes.At(high), axes.At({low.x, high.y})});
}

uint64_t BoxCollider::Form() const
{
    Area place = Place();
    uint64_t corner = Mixed(0, Bits({place.x, place.y})); // by itself: its bits are nearly those of the size
    return Mixed(corner, Bits({place.width, place.height}));
}

Area BoxCollider::Place() const
{
    if (!fits)
        return {-size.x / 2, -size.y / 2, size.x, size.y};
    if (!picture)
        picture = object.Get<Picture>();
    return picture && picture->sprite ? PlaceOf(*picture) : Area();
}

void CircleCollider::Outline(Geometry::Outline& outline) const
{
    Axes axes(object);
    // A circle stays one under uneven scale, and the longer axis counts: radius 0.5 with scale 2
    // by 1 reaches 1.
    float reach = std::abs(radius) * std::max(glm::length(axes.x), glm::length(axes.y));
    if (reach > nothing)
        outline.push_back(Geometry::Disc(axes.At(offset), reach));
}

uint64_t CircleCollider::Form() const { return Bits({radius, 0}); }

void CapsuleCollider::Outline(Geometry::Outline& outline) const
{
    Axes axes(object);
    Vec2 along = axes.y * (size.y / 2), across = axes.x * (size.x / 2), centre = axes.At(offset);
    if (glm::length(along) < glm::length(across))
        std::swap(along, across);
    // The centres lie one radius inside the tips: a size of 1 by 3 gives length 1.5 and radius
    // 0.5, so they are 1.5 * (1 - 1/3) = 1 from the middle. After the swap the length is at least
    // the radius, so the test below also prevents a division by zero.
    float length = glm::length(along), radius = glm::length(across);
    if (radius > nothing)
        outline.push_back(
            Geometry::Capsule(centre - along * (1 - radius / length), centre + along * (1 - radius / length), radius));
}

uint64_t CapsuleCollider::Form() const { return Bits(size); }

void PolygonCollider::Outline(Geometry::Outline& outline) const
{
    if (partsForm != Form())
        Guarded(this, "outline", [this] { FindParts(); });
    Axes axes(object);
    for (const std::vector<Vec2>& part : parts)
    {
        std::array<Vec2, Piece::mostCorners> corners;
        size_t count = std::min(part.size(), corners.size());
        for (size_t i = 0; i < count; ++i)
            corners[i] = axes.At(offset + part[i]);
        if (open && count == 2 && glm::distance(corners[0], corners[1]) > nothing)
            outline.push_back(Geometry::Capsule(corners[0], corners[1], 0));
        else
            AddPolygon(outline, {corners.data(), count});
    }
}

uint64_t PolygonCollider::Form() const
{
    uint64_t form = open + 1;
    auto add = [&](uint64_t value) { form = Mixed(form, value); };
    for (Vec2 point : points)
        add(Bits(point));
    if (points.empty())
    {
        if (!picture)
            picture = object.Get<Picture>();
        // The sprite's address times 4 leaves the two lowest bits free for the flips.
        if (picture)
            add(uint64_t(picture->sprite.Shared().get()) * 4 + picture->flipX * 2u + picture->flipY);
    }
    return form;
}

void PolygonCollider::FindParts() const
{
    // Set before the work, so that work which throws is not tried again until the form changes.
    // Form also looks up the picture that is used below.
    partsForm = Form();
    parts.clear();
    std::vector<std::vector<Vec2>> outlines;
    if (!points.empty())
        outlines.push_back(points);
    else if (picture && picture->sprite)
    {
        outlines = Geometry::OutlinesOf(picture->sprite);
        Area at = PlaceOf(*picture);
        // The outline comes in parts of the sprite's size: with at.x = -1 and width 2, x = 0.25
        // lies at -0.5, or at 0.5 when flipped.
        for (auto& outline : outlines)
            for (Vec2& point : outline)
                point = {at.x + (picture->flipX ? 1 - point.x : point.x) * at.width,
                         at.y + (picture->flipY ? 1 - point.y : point.y) * at.height};
    }
    for (const auto& outline : outlines)
    {
        if (!open)
        {
            auto convex = Geometry::ConvexParts(outline);
            parts.insert(parts.end(), convex.begin(), convex.end());
            continue;
        }
        // Four given points make three walls; four around a sprite make four, the last leading
        // back to the first.
        size_t walls = points.empty() ? outline.size() : outline.size() - 1; // around a sprite the line is closed
        for (size_t i = 0; i < walls; ++i)
            parts.push_back({outline[i], outline[(i + 1) % outline.size()]});
    }
}

// ---- Any collider ----

Geometry::Outline Colliders::OutlineOf(const Collider& collider)
{
    // Worked out afresh, so it is right also for a collider that is switched off or has moved
    // since the last Present.
    Geometry::Outline outline;
    collider.Outline(outline);
    return outline;
}

bool Collider::Contains(Vec2 worldPoint) const
{
    Geometry::Outline outline = Colliders::OutlineOf(*this);
    return std::any_of(outline.begin(), outline.end(),
                       [&](const Piece& piece) { return Geometry::Contains(piece, worldPoint); });
}

Vec2 Collider::NearestPoint(Vec2 worldPoint) const
{
    std::optional<Vec2> nearest;
    for (const Piece& piece : Colliders::OutlineOf(*this))
    {
        Vec2 point = Geometry::NearestPoint(piece, worldPoint);
        if (!nearest || glm::distance(point, worldPoint) < glm::distance(*nearest, worldPoint))
            nearest = point;
    }
    return nearest.value_or(Vec2(object.ToWorld(Vec3(offset, 0))));
}

Area Collider::Bounds() const
{
    Geometry::Outline outline = Colliders::OutlineOf(*this);
    if (outline.empty())
    {
        Vec2 centre = object.ToWorld(Vec3(offset, 0));
        return {centre.x, centre.y, 0, 0};
    }
    b2AABB box = Geometry::BoxAround(outline);
    b2Vec2 size = box.upperBound - box.lowerBound;
    return {box.lowerBound.x, box.lowerBound.y, size.x, size.y};
}

// A body counts here even while it is switched off, unlike in Attach.
Object& Collider::Owner() const
{
    Ref<Body> body = object.GetInParents<Body>();
    return body ? body->object : object;
}

void Collider::Enabled() { Colliders::Add(*this); }

void Collider::Disabled()
{
    if (!placed)
        return;
    // Remove destroys what `placed` points to, so the number is read first.
    unsigned number = placed->number;
    Colliders::Remove(*this);
    EndContactsOf(*this, number); // whoever hears that may switch this on again
}

// ---- All of them ----

void Colliders::Add(Collider& collider)
{
    // Held by pointer, so that the address given to collider, tree and fixtures stays good when
    // the list grows.
    all.push_back(std::make_unique<PlacedCollider>(collider, ++lastNumber, all.size()));
    collider.placed = all.back().get();
    Place(*collider.placed);
}

void Colliders::Remove(Collider& collider)
{
    PlacedCollider* placed = std::exchange(collider.placed, nullptr);
    if (placed->leaf != b2_nullNode)
        tree.DestroyProxy(placed->leaf);
    placed->Detach();
    // The last one takes the freed place, so the list does not keep its order: with four, removing
    // index 1 puts the fourth there, and its index becomes 1.
    std::swap(all[placed->index], all.back());
    all[placed->index]->index = placed->index;
    all.pop_back();
}

// Present would not notice a body switched on or off above a collider, since the collider's own
// source stays the same.
void Colliders::Renew(const Object& object)
{
    for (const auto& component : object.Components())
        if (auto* collider = dynamic_cast<Collider*>(component.get()); collider && collider->placed)
            Place(*collider->placed);
    for (const Ref<Object>& child : object.Children())
        Renew(*child);
}

const std::vector<std::unique_ptr<PlacedCollider>>& Colliders::Present()
{
    for (auto& placed : all)
    {
        const Collider& collider = placed->collider;
        const Object& object = collider.object;
        if (placed->source !=
            PlacedCollider::Source{object.Moves(), collider.Form(), collider.offset, collider.trigger, object.layer})
            Place(*placed);
    }
    return all;
}

void Colliders::Place(PlacedCollider& placed)
{
    const Collider& collider = placed.collider;
    placed.outline.clear();
    collider.Outline(placed.outline);
    // These must be the same values that Present compares, or the collider would be placed anew
    // every time.
    placed.source = {collider.object.Moves(), collider.Form(), collider.offset, collider.trigger,
                     collider.object.layer};
    placed.owner = &collider.Owner();
    placed.isNewThere = true;
    placed.box = Geometry::BoxAround(placed.outline);
    b2Vec2 size = placed.box.upperBound - placed.box.lowerBound;
    // Written as "not below", so that a size that is not a number counts as nowhere too.
    if (!placed.box.IsValid() || !(size.Length() < 1e5f)) // nowhere
        placed.outline.clear();
    // Without an outline it leaves the tree, so Near does not find it, but it stays in the list,
    // where Attach takes its fixtures away.
    if (placed.outline.empty())
    {
        if (placed.leaf != b2_nullNode)
            tree.DestroyProxy(std::exchange(placed.leaf, b2_nullNode));
        return;
    }
    if (placed.leaf == b2_nullNode)
        placed.leaf = tree.CreateProxy(placed.box, &placed);
    else
        tree.MoveProxy(placed.leaf, placed.box, {0, 0});
}

SCENE_TYPE(Collider)
SCENE_TYPE(BoxCollider)
SCENE_TYPE(CircleCollider)
SCENE_TYPE(CapsuleCollider)
SCENE_TYPE(PolygonCollider)
