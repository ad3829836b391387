/*
 * Sets up the show around a guest who feasts. Begin first puts the show behind the figures in
 * view, then spreads its children over that view, and at last lets friends rise from the seats
 * that are still free. It also sets the time of the show's end, and the friends' rising and
 * sinking is measured by the same length.
 */
#include "toolkit/customers/feast.h"

#include "stage/drawing.h"
#include "toolkit/customers/customer.h"

namespace Common
{
constexpr float besideGuest = 3.4f; // else one would be hidden behind its friend

static bool IsHere(ENUM::Character who)
{
    for (const Ref<Customer>& customer : FindAll<Customer>())
        if (customer->charName == who)
            return true;
    return false;
}

namespace
{
// A customer as the rest of the scene sees it: of several groups around it, the outermost counts.
struct Figure
{
    Ref<Object> whole;
    SortingLayer layer;
    int order = 0;

    explicit Figure(Ref<Object> customer) : whole(customer)
    {
        // Climbs on to the root, so an outer group overwrites what an inner one has set. Without a
        // group the customer itself stays, with a default layer and order 0.
        for (Ref<Object> at = customer; at; at = at->Parent())
            if (Ref<SortingGroup> group = at->Get<SortingGroup>())
            {
                whole = at;
                layer = group->sortingLayer;
                order = group->order;
            }
    }
    bool operator<(const Figure& other) const { return std::tie(layer, order) < std::tie(other.layer, other.order); }
};
} // namespace

void FeastShow::GoBehind(Ref<Object> guest)
{
    std::vector<Figure> seen;
    // The guest is let in wherever it stands, as min_element below needs at least one figure to
    // point to.
    for (const Ref<Customer>& customer : FindAll<Customer>()) // as the tree goes, and so they are drawn
        if (&customer->object == guest.Get() || Camera::Main()->View().Contains(customer->object.ToWorld({0, 2, 0})))
            seen.emplace_back(customer->object);
    // Among equal figures min_element gives the first, which is the one drawn furthest back.
    const Figure last = *std::min_element(seen.begin(), seen.end());
    object.SetParent(last.whole->Parent());
    object.SetChildIndex(last.whole->ChildIndex());
    for (const Ref<Particles>& flying : object.GetAllInChildren<Particles>())
        if (flying->sortingLayer == SortingLayer())
        {
            flying->sortingLayer = last.layer;
            flying->order = last.order;
        }
}

void FeastShow::Begin(const FeastPlan& plan, Ref<Object> guest)
{
    GoBehind(guest);
    Area view = Camera::Main()->View();
    // In a view 20 wide and 10 high, a child at [-1, -1] lands 10 to the left of the centre and 5
    // below it.
    for (const Ref<Object>& child : object.Children())
        child->SetPosition(view.Centre() + Vec2(child->LocalPosition()) * Vec2(view.width, view.height) / 2.f);

    std::vector<Template<Customer>> friends = plan.friends;
    std::erase_if(friends, [](const auto& who) { return IsHere(who.Original().charName); });
    Shuffle(friends);
    // Only the distance sideways counts: with a customer at x = 2, a seat at 5 is dropped and one
    // at 6 stays.
    for (const Ref<Customer>& customer : FindAll<Customer>())
        std::erase_if(seats, [x = customer->object.Position().x](const auto& seat)
                      { return std::abs(seat->Position().x - x) < besideGuest; });
    // The shorter list decides, so seats or friends may be left over.
    for (size_t i = 0; i < std::min(seats.size(), friends.size()); ++i)
        LetFriendLookIn(seats[i], friends[i]);
    Destroy(object, length);
}

void FeastShow::LetFriendLookIn(Ref<Object> seat, const Template<Customer>& who)
{
    Customer& visitor = Create(who, seat);
    visitor.object.SetLocalPosition(Vec3(0));
    visitor.Play("Dance");
    constexpr float height = 3.6f; // head and hands
    // With a length of 6 this takes 0.5 + 4.8 + 0.4 = 5.7 seconds, so the friend is down again
    // just before the show is destroyed.
    Sequence(seat)
        .Add(seat->MoveBy({0, height, 0}, 0.5f).Ease(Ease::OutBack))
        .Wait(length - 1.2f)
        .Add(seat->MoveBy({0, -height, 0}, 0.4f).Ease(Ease::InBack));
}

SCENE_TYPE(FeastPlan)
SCENE_TYPE(FeastShow)
} // namespace Common
