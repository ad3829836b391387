#include "toolkit/hints/seen-way.h"

#include "stage/drawing.h"
#include "stage/scene.h"
#include "toolkit/fingers/carrying.h"
#include "toolkit/fingers/found-at.h"

namespace Common
{
namespace
{
Ref<Carrying> ThingAt(Vec2 place) { return FoundAt<Carrying>(Camera::Main()->ToWorld(place)); }

// What is to be carried may be tapped anywhere, not only where the hand takes it.
bool IsSameThing(Vec2 place, Vec2 other)
{
    auto thing = ThingAt(place);
    return thing && thing == ThingAt(other);
}
} // namespace

// Around an outline, or with a crank, the hand doesn't leap.
void SeenWay::Watch(std::optional<Vec2> tip)
{
    constexpr float leap = 80, enough = 1.5f, longest = 5;
    double shownFor = seen.empty() ? 0 : RealTime() - since;
    if (!tip)
    {
        if (!leaps && shownFor > enough)
            whole = seen;
        return seen.clear();
    }
    float step = seen.size() > 1 ? glm::distance(seen[seen.size() - 2], seen.back()) : 0;
    bool hasLeapt = seen.size() > 1 && glm::distance(seen.back(), *tip) > 4 * step + leap;
    leaps |= hasLeapt;
    if (hasLeapt || shownFor > longest)
        whole = std::exchange(seen, {});
    if (seen.empty())
        since = RealTime();
    seen.push_back(*tip);
}

void SeenWay::Forget()
{
    seen.clear();
    whole.clear();
    leaps = false;
}

// From where it first comes nearest: around a crank, for instance, the hand hasn't begun at its grip.
SeenWay::Way SeenWay::LeftFrom(Vec2 place) const
{
    constexpr float near = 130, least = 20;
    auto distance = [&](Vec2 point) { return glm::distance(point, place); };
    auto isNear = [&](Vec2 point) { return distance(point) < near; };
    auto comes = std::find_if(whole.begin(), whole.end(), isNear);
    if (comes == whole.end() && !whole.empty() && IsSameThing(place, whole.front()))
    {
        Way beside = whole;
        for (Vec2& point : beside)
            point += place - whole.front();
        return beside;
    }
    auto leaves = std::find_if_not(comes, whole.end(), isNear);
    auto from = std::min_element(comes, leaves, [&](Vec2 a, Vec2 b) { return distance(a) < distance(b); });
    bool goesOn = std::any_of(from, whole.end(), [&](Vec2 point) { return glm::distance(point, *from) > least; });
    return goesOn ? Way(from, whole.end()) : Way();
}
} // namespace Common
