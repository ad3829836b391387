#include "toolkit/fingers/free-place.h"

namespace Common
{
Vec2 NearestWithin(Vec2 place, Vec2 middle, float radius)
{
    Vec2 out = place - middle;
    float distance = glm::length(out);
    return distance > radius ? middle + out * (radius / distance) : place;
}

Vec2 FreePlace(Vec2 wanted, const std::vector<Ref<Object>>& things, float apart,
               const std::function<Vec2(Vec2)>& nearestAllowed)
{
    constexpr int tries = 60;
    constexpr float turn = 2.4f; // from one to the next, as the seeds of a sunflower: they cover everything around
    Vec2 freest = nearestAllowed(wanted);
    float most = -1;
    for (int i = 0; i < tries && most < apart; ++i)
    {
        float angle = turn * float(i), distance = 0.3f * apart * std::sqrt(float(i));
        Vec2 place = nearestAllowed(wanted + distance * Vec2(std::cos(angle), std::sin(angle)));
        float room = apart;
        for (const Ref<Object>& thing : things)
            room = std::min(room, glm::distance(place, Vec2(thing->Position())));
        if (room > most)
            most = room, freest = place;
    }
    return freest;
}
} // namespace Common
