/*
 * Finds where a thing can land and still be seen and picked up. LandingPlace gathers the fronts
 * that could hide it and the places of other free things, then tries spots around the wanted one.
 * InFrontOf lowers each spot until nothing hides it or the view ends, and the first spot far
 * enough from the others wins.
 */
#include "games/park/landing-place.h"

#include "games/park/bound-camera.h"
#include "games/park/character.h"
#include "games/park/layers.h"
#include "stage/scene.h"

namespace Yumvale::Park
{
namespace
{
constexpr float lowestFoot = -4.85f;           // still in view
constexpr float inFront = 0.1f;                // of what it would be lost behind
constexpr float peep = 0.35f, mostOfIt = 0.6f; // a rim that looks out isn't enough to find it by
constexpr float hides = 0.4f, nextTo = 0.6f;   // so near, one thing covers another; so far, both are seen
constexpr int tries = 60;                      // a view full of things

struct Front // of what stands there
{
    Area area;
    float foot;
};

std::vector<Front> FrontsBeside(const Entity& item)
{
    std::vector<Front> fronts;
    auto add = [&](const Collider& front, float foot)
    {
        Area area = front.Bounds();
        // Wider at the sides and the top, so a thing that only peeps out past an edge still counts
        // as hidden.
        fronts.push_back({{area.x - peep, area.y, area.width + 2 * peep, area.height + peep}, foot});
    };
    for (const Ref<SetLayerOnStart>& furniture : FindAll<SetLayerOnStart>())
        if (Ref<Collider> front = furniture->object.GetInChildren<Collider>(true))
            add(*front, furniture->FootY());
    // Characters count, and piles of two or more, by the foot of their bottom; the item itself and
    // what a finger carries don't.
    for (const Ref<Entity>& other : FindAll<Entity>())
        if (Entity& bottom = other->Bottom();
            &bottom != &item && !bottom.isClick && (other->Get<Character>() || bottom.upConnectedItem))
            add(*other->collider2d, bottom.Foot().y);
    std::ranges::sort(fronts, std::greater(), &Front::foot); // what lies before one may still be behind the next
    return fronts;
}

Vec2 InFrontOf(const std::vector<Front>& fronts, const Entity& item, Vec2 place)
{
    Area size = item.collider2d->Bounds();
    float now = item.object.Position().y, toFoot = item.Foot().y - now;
    // A second point, 0.6 of the way from the position up to the top; a front hides the item only
    // if it contains both.
    Vec2 upper(0, mostOfIt * (size.y + size.height - now));
    // With its foot at -2, an item behind fronts with feet at -3 and -3.05 goes to -3.1, which is
    // before both.
    for (const Front& front : fronts)
        if (front.foot < place.y + toFoot && front.area.Contains(place) && front.area.Contains(place + upper))
            place.y = front.foot - toFoot - inFront;
    return {place.x, std::max(place.y, lowestFoot - toFoot)};
}

std::vector<Vec2> WhereOthersLie(const Entity& item) // or soon will
{
    std::vector<Vec2> places;
    // One that hops counts where it will land; one that comes down without such a goal is left
    // out.
    for (const Ref<Entity>& other : FindAll<Entity>())
        if (!(other == &item) && other->Where() == Whereabouts::Free && (other->hopsTo || !other->IsComingDown()))
            places.push_back(other->hopsTo.value_or(Vec2(other->object.Position())));
    return places;
}
} // namespace

Vec2 LandingPlace(const Entity& item, Vec2 place)
{
    const std::vector<Front> fronts = FrontsBeside(item);
    const std::vector<Vec2> others = WhereOthersLie(item);
    const float eye = Camera::Main()->object.Position().x;
    place.x = BoundCamera::instance->KeepInside(place.x, 1);
    // A place further out than the view widens the limit to its own distance, or even the first
    // try would be skipped.
    const float furthest = std::max(std::abs(place.x - eye), Camera::Main()->View().width / 2 - 1); // stays in view
    for (int i = 0; i < tries; ++i) // to both sides in turn
    {
        // The offsets run 0, -0.6, 0.6, -1.2, 1.2 and so on, so the nearest free spot is found
        // first.
        float x = place.x + nextTo * float(i % 2 == 0 ? i / 2 : -(i + 1) / 2);
        if (std::abs(x - eye) > furthest || BoundCamera::instance->KeepInside(x, 1) != x)
            continue;
        Vec2 free = InFrontOf(fronts, item, {x, place.y});
        if (std::ranges::none_of(others, [free](Vec2 other) { return glm::distance(other, free) < hides; }))
            return free;
    }
    // With no free spot it may cover another thing, but still comes before the fronts.
    return InFrontOf(fronts, item, place);
}

std::optional<float> BeforeWorktopAt(Vec2 place)
{
    for (const Ref<SetLayerOnStart>& machine : FindAll<SetLayerOnStart>())
        if (Ref<Collider> front = machine->object.GetInChildren<Collider>(true);
            machine->IsRaised() && front && front->Bounds().Contains(place))
            return machine->FootY() - inFront;
    return {};
}
} // namespace Yumvale::Park
