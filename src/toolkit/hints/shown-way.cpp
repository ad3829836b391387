/*
 * Keeps the last way a hint hand has shown, in static state that all callers share, and answers
 * where it starts, where it ends and whether a touch or a thing belongs to its end. Before Show()
 * and after Forget() the answers are empty or false. Start(), End() and the tests for the end also
 * need shownBy to be set, while EndFor() and GripOn() go by the last way alone.
 */
#include "toolkit/hints/shown-way.h"

#include "stage/physics.h"
#include "stage/widgets.h"
#include "toolkit/customers/customer.h"
#include "toolkit/fingers/carrying.h"

namespace Common
{
namespace
{
bool BelongTogether(const Object& one, const Object& other) { return one.IsWithin(other) || other.IsWithin(one); }

bool AreAlike(const Object& one, const Object& other)
{
    // Types are compared by address: two things are alike only if they share the very same type
    // object.
    Ref<Carrying> first = one.GetInChildren<Carrying>(), second = other.GetInChildren<Carrying>();
    return first && second && &first->Type() == &second->Type();
}
} // namespace

void ShownWay::Show(Point from, Point to, Ref<Object> hint)
{
    shownBy = hint;
    last = Way{std::move(from), std::move(to)};
    last->from.Thing(); // while it is there
}

// None for what is on its way already: another touch there would only catch it.
std::optional<Vec2> ShownWay::Start()
{
    if (!shownBy || !last)
        return {};
    Ref<Object> taken = last->from.Thing();
    Ref<Carrying> thing = taken ? taken->GetInParents<Carrying>() : nullptr;
    return thing && thing->IsHeld() ? std::nullopt : last->from.Now();
}

std::optional<Vec2> ShownWay::End() { return shownBy && last ? last->to.Now() : std::nullopt; }

bool ShownWay::EndsAt(Vec2 place)
{
    std::optional<Vec2> end = End();
    if (!end)
        return false;
    auto isThere = [hits = HitsAt(place)](const Object& thing)
    { return std::ranges::any_of(hits, [&](const Hit& hit) { return BelongTogether(hit.Owner(), thing); }); };
    Ref<Object> taken = last->from.Thing(), goal = last->to.Thing();
    float distance = glm::distance(*end, place);
    if (!goal) // how large is the bowl that stands there?
        return distance < 2 && !(taken && isThere(*taken));
    // A touch 1.5 away from the end counts here only if it hits the goal, but would count above,
    // where there is no goal. If taken thing and goal lie one within the other, the hit says
    // nothing, and only the distance decides.
    return distance < 1 || (taken && !BelongTogether(*taken, *goal) && isThere(*goal));
}

bool ShownWay::EndsAt(const Object& thing)
{
    Ref<Object> goal = shownBy && last ? last->to.Thing() : nullptr;
    return goal && thing.IsWithin(*goal);
}

bool ShownWay::LeadsToSomebody()
{
    Ref<Object> goal = shownBy && last ? last->to.Thing() : nullptr;
    return goal && (goal->GetInParents<Customer>() || goal->GetInChildren<Customer>());
}

std::optional<Vec2> ShownWay::EndFor(const Object& thing, const Ref<Widget>& list)
{
    Ref<Object> taken = last ? last->from.Thing() : nullptr;
    if (!taken)
        return {};
    // A thing out of a list is judged by its list, as it need not be part of what the hand takes.
    bool isMeant = list ? BelongTogether(list->object, *taken) : BelongTogether(thing, *taken);
    return isMeant || AreAlike(thing, *taken) ? last->to.Now() : std::nullopt;
}

std::optional<Vec2> ShownWay::GripOn(const Object& thing)
{
    Ref<Object> taken = last ? last->from.Thing() : nullptr;
    return taken && BelongTogether(thing, *taken) ? last->from.Now() : std::nullopt;
}
} // namespace Common
