/*
 * Finds where a thing comes to lie among others. A finger's release gets the nearest allowed place
 * and nothing more; after a tap, RoomiestPlace floods a grid outwards from the middle, sorts its
 * points into bare, covered and outside, and takes the bare one farthest from the other two kinds.
 * NearestFreePlace searches along a spiral instead and looks at the things' positions alone. The
 * allowed area is known only through nearestAllowed, which must leave an allowed place where it is
 * and must bound the area, or the flood would not end.
 */
#include "toolkit/fingers/free-place.h"

#include "stage/drawing.h"
#include "stage/pointer.h"
#include "stage/texture.h"
#include "stage/touch/input.h"

#include <set>

namespace Common
{
namespace
{
bool ShowsAt(const Picture& picture, Vec2 place)
{
    if (!picture.sprite || !picture.Bounds().Contains(place))
        return false;
    const Sprite& sprite = picture.sprite;
    // Counted from the sprite's corner as a share of its size: with size 4 and pivot 2, a local x
    // of 1 gives (1 + 2) / 4 = 0.75.
    Vec2 part = (Vec2(picture.object.ToLocal(Vec3(place, 0))) + sprite.Pivot()) / sprite.Size();
    Area texels = sprite.Texels();
    Vec2 texel = Vec2(texels.x, texels.y) + part * Vec2(texels.width, texels.height);
    // The bounds are checked before the texel is read. Texels that are half transparent or more
    // don't count, so holes and soft edges stay free.
    return texels.Contains(texel) && sprite.Texels2D()->At(int(texel.x), int(texel.y)).a > 127;
}

float NearestOfThose(const std::vector<Vec2>& places, Vec2 to)
{
    // Also the answer for an empty list, so that where nothing lies there is plenty of room.
    float nearest = 1e6f;
    for (Vec2 place : places)
        nearest = std::min(nearest, glm::distance(place, to));
    return nearest;
}

std::vector<Vec2> PlacesOf(const std::vector<Ref<Object>>& things)
{
    std::vector<Vec2> places;
    for (const Ref<Object>& thing : things)
        places.emplace_back(thing->Position());
    return places;
}

// A grid of places around the first one, as far as it is allowed to lie there.
struct Ground
{
    std::vector<Vec2> bare, covered, outside;

    Ground(Vec2 start, float step, const std::function<bool(Vec2)>& isAllowed,
           const std::function<bool(Vec2)>& isCovered)
    {
        std::vector<std::pair<int, int>> next{{0, 0}};
        // Marked when pushed, not when visited, so that no place is put on the stack twice.
        std::set<std::pair<int, int>> seen{{0, 0}};
        while (!next.empty())
        {
            auto [x, y] = next.back();
            next.pop_back();
            Vec2 place = start + step * Vec2(float(x), float(y));
            if (!isAllowed(place))
            {
                // Kept as the border but not gone beyond, so only ground connected with the start
                // is found.
                outside.push_back(place);
                continue;
            }
            (isCovered(place) ? covered : bare).push_back(place);
            for (auto neighbour : {std::pair(x + 1, y), {x - 1, y}, {x, y + 1}, {x, y - 1}})
                if (seen.insert(neighbour).second)
                    next.push_back(neighbour);
        }
    }
};
} // namespace

Vec2 NearestWithin(Vec2 place, Vec2 middle, float radius)
{
    Vec2 out = place - middle;
    float distance = glm::length(out);
    // From (3, 4) with radius 2 around (0, 0), the distance 5 gives (1.2, 1.6). A place on the
    // middle itself never gets to the division, as long as the radius isn't negative.
    return distance > radius ? middle + out * (radius / distance) : place;
}

bool IsSentByTap() { return Pointer::Current().finger == Input::unseen; }

Vec2 FreePlace(Vec2 wanted, const std::vector<Ref<Object>>& things, float apart,
               const std::function<Vec2(Vec2)>& nearestAllowed, const Ref<Picture>& food)
{
    return IsSentByTap() ? RoomiestPlace(wanted, things, apart, nearestAllowed, food) : nearestAllowed(wanted);
}

Vec2 NearestFreePlace(Vec2 wanted, const std::vector<Ref<Object>>& things, float apart,
                      const std::function<Vec2(Vec2)>& nearestAllowed)
{
    constexpr int tries = 60;
    constexpr float turn = 2.4f; // from one to the next, as the seeds of a sunflower: they cover everything around
    Vec2 freest = nearestAllowed(wanted);
    float most = -1;
    // The first try is the wanted place itself; the last lies about 2.3 times `apart` away. It
    // ends as soon as one has enough room.
    for (int i = 0; i < tries && most < apart; ++i)
    {
        float angle = turn * float(i), distance = 0.3f * apart * std::sqrt(float(i));
        Vec2 place = nearestAllowed(wanted + distance * Vec2(std::cos(angle), std::sin(angle)));
        float room = std::min(apart, NearestOfThose(PlacesOf(things), place));
        // Only more room wins, so among equals the earlier try stays, which started nearer to the
        // wanted place.
        if (room > most)
            most = room, freest = place;
    }
    return freest;
}

Vec2 RoomiestPlace(Vec2 middle, const std::vector<Ref<Object>>& things, float apart,
                   const std::function<Vec2(Vec2)>& nearestAllowed, const Ref<Picture>& food)
{
    // `apart` must be above 0, or all grid points would fall on one place. `same` forgives the
    // rounding in nearestAllowed.
    const float step = apart / 6, same = 0.01f;
    std::vector<Ref<Picture>> pictures;
    for (const Ref<Object>& thing : things)
        for (const Ref<Picture>& picture : thing->GetAllInChildren<Picture>())
            pictures.push_back(picture);
    auto isAllowed = [&](Vec2 place) { return glm::distance(nearestAllowed(place), place) <= same; };
    auto isCovered = [&](Vec2 place)
    {
        auto shows = [place](const Ref<Picture>& picture) { return ShowsAt(*picture, place); };
        // Where the food doesn't show, nothing can lie, so its holes count as covered.
        return (food && !shows(food)) || std::any_of(pictures.begin(), pictures.end(), shows);
    };
    const Vec2 start = nearestAllowed(middle);
    const Ground ground(start, step, isAllowed, isCovered);

    // Without food and with `apart` 1, a border point 0.3 away counts as if it were 1 away.
    const float beyond = food ? 0 : 0.7f * apart; // a thing may stand out by half; what isn't food counts as covered
    Vec2 heaviest{0, 0};                          // the middle of all that lies there
    for (Vec2 place : ground.covered)
        heaviest += place / float(ground.covered.size());
    auto room = [&](Vec2 place)
    {
        constexpr float balance = 0.2f, lively = 0.88f; // not as if it had been measured
        // When all is covered, the distance to the things' positions decides instead. A hole in
        // the food gets 0 and so can't win against the starting value of `most`.
        if (ground.bare.empty())
            return food && !ShowsAt(*food, place) ? 0 : NearestOfThose(PlacesOf(things), place);
        float free = std::min(NearestOfThose(ground.covered, place), NearestOfThose(ground.outside, place) + beyond);
        // Draws the next thing away from the heap: 2 units from its middle, the room counts 1.4
        // times.
        float outweighs = ground.covered.empty() ? 1 : 1 + balance * glm::distance(place, heaviest);
        return free * outweighs * RandomFloat(lively, 1);
    };
    // Stays the answer if the flood found no allowed place at all.
    Vec2 roomiest = start;
    float most = 0;
    for (Vec2 place : ground.bare.empty() ? ground.covered : ground.bare)
        if (float now = room(place); now > most)
            most = now, roomiest = place;
    return roomiest;
}
} // namespace Common
