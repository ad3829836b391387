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
        fronts.push_back({{area.x - peep, area.y, area.width + 2 * peep, area.height + peep}, foot});
    };
    for (const Ref<SetLayerOnStart>& furniture : FindAll<SetLayerOnStart>())
        if (Ref<Collider> front = furniture->object.GetInChildren<Collider>(true))
            add(*front, furniture->FootY());
    for (const Ref<Entity>& other : FindAll<Entity>())
        if (Entity& bottom = other->Bottom();
            &bottom != &item && !bottom.isClick && (other->Get<Character>() || bottom.upConnectedItem))
            add(*other->collider2d, bottom.Foot().y);
    std::ranges::sort(fronts, std::greater(), &Front::foot); // what lies before one may still be behind the next
    return fronts;
}

Vec2 InFrontOfFurniture(const Entity& item, Vec2 place)
{
    Area size = item.collider2d->Bounds();
    float now = item.object.Position().y, toFoot = item.Foot().y - now;
    Vec2 upper(0, mostOfIt * (size.y + size.height - now));
    for (const Front& front : FrontsBeside(item))
        if (front.foot < place.y + toFoot && front.area.Contains(place) && front.area.Contains(place + upper))
            place.y = front.foot - toFoot - inFront;
    return place;
}

Vec2 BesideOthers(const Entity& item, Vec2 place)
{
    std::vector<Ref<Entity>> lying = FindAll<Entity>();
    std::erase_if(
        lying, [&](const Ref<Entity>& other)
        { return other == &item || (other->IsComingDown() && !other->hopsTo) || other->Where() != Whereabouts::Free; });
    float step = place.x > Camera::Main()->object.Position().x ? -nextTo : nextTo; // stays in view
    while (std::ranges::any_of(
        lying, [&](const Ref<Entity>& other)
        { return glm::distance(other->hopsTo.value_or(Vec2(other->object.Position())), place) < hides; }))
        place.x += step;
    return place;
}
} // namespace

Vec2 LandingPlace(const Entity& item, Vec2 place)
{
    place.x = BoundCamera::instance->KeepInside(place.x, 1);
    for (Vec2 before(1000, 0); before != place;) // what steps aside may come behind the next thing
        place = BesideOthers(item, InFrontOfFurniture(item, before = place));
    place.y = std::max(place.y, lowestFoot - (item.Foot().y - item.object.Position().y));
    return place;
}
} // namespace Yumvale::Park
