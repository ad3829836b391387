#include "toolkit/hints/shown-way.h"

#include "stage/physics.h"
#include "stage/widgets.h"
#include "toolkit/fingers/carrying.h"

namespace Common
{
namespace
{
bool BelongTogether(const Object& one, const Object& other) { return one.IsWithin(other) || other.IsWithin(one); }

bool AreAlike(const Object& one, const Object& other)
{
    Ref<Carrying> first = one.GetInChildren<Carrying>(), second = other.GetInChildren<Carrying>();
    return first && second && &first->Type() == &second->Type();
}
} // namespace

void ShownWay::Show(Point from, Point to)
{
    last = Way{std::move(from), std::move(to)};
    last->from.Thing(); // while it is there
}

std::optional<Vec2> ShownWay::Start() { return isCurrent && last ? last->from.Now() : std::nullopt; }

Ref<Object> ShownWay::EndAt(Vec2 place)
{
    Ref<Object> taken = isCurrent && last ? last->from.Thing() : nullptr, goal = taken ? last->to.Thing() : nullptr;
    if (goal && !BelongTogether(*taken, *goal))
        for (const Hit& hit : HitsAt(place))
            if (BelongTogether(hit.Owner(), *goal))
                return hit.Owner();
    return {};
}

std::optional<Vec2> ShownWay::EndFor(const Object& thing, const Ref<Widget>& list)
{
    Ref<Object> taken = last ? last->from.Thing() : nullptr;
    if (!taken)
        return {};
    bool isMeant = list ? BelongTogether(list->object, *taken) : BelongTogether(thing, *taken);
    return isMeant || AreAlike(thing, *taken) ? last->to.Now() : std::nullopt;
}

// A mouth is small: it stands for the one whose it is.
Ref<Object> ShownWay::GoalOf(const Object& thing)
{
    Ref<Object> taken = last ? last->from.Thing() : nullptr;
    Ref<Object> goal = taken && BelongTogether(thing, *taken) ? last->to.Thing() : nullptr;
    Ref<Collider> touched = goal ? goal->GetInParents<Collider>() : nullptr;
    return touched ? Ref<Object>(touched->object) : goal;
}

std::optional<Vec2> ShownWay::GripOn(const Object& thing)
{
    Ref<Object> taken = last ? last->from.Thing() : nullptr;
    return taken && BelongTogether(thing, *taken) ? last->from.Now() : std::nullopt;
}
} // namespace Common
