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

void FeastShow::GoBehind(Ref<Object> guest)
{
    Ref<SortingGroup> group; // of several, the outermost one is what the rest of the scene sees
    for (Ref<Object> at = guest; at; at = at->Parent())
        if (Ref<SortingGroup> found = at->Get<SortingGroup>())
        {
            group = found;
            guest = at;
        }
    object.SetParent(guest->Parent());
    object.SetChildIndex(guest->ChildIndex());
    for (const Ref<Particles>& flying : object.GetAllInChildren<Particles>())
        if (group && flying->sortingLayer == SortingLayer())
        {
            flying->sortingLayer = group->sortingLayer;
            flying->order = group->order;
        }
}

void FeastShow::Begin(const FeastPlan& plan, Ref<Object> guest)
{
    GoBehind(guest);
    Area view = Camera::Main()->View();
    for (const Ref<Object>& child : object.Children())
        child->SetPosition(view.Centre() + Vec2(child->LocalPosition()) * Vec2(view.width, view.height) / 2.f);

    std::vector<Template<Customer>> friends = plan.friends;
    std::erase_if(friends, [](const auto& who) { return IsHere(who.Original().charName); });
    Shuffle(friends);
    for (const Ref<Customer>& customer : FindAll<Customer>())
        std::erase_if(seats, [x = customer->object.Position().x](const auto& seat)
                      { return std::abs(seat->Position().x - x) < besideGuest; });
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
    Sequence(seat)
        .Add(seat->MoveBy({0, height, 0}, 0.5f).Ease(Ease::OutBack))
        .Wait(length - 1.2f)
        .Add(seat->MoveBy({0, -height, 0}, 0.4f).Ease(Ease::InBack));
}

SCENE_TYPE(FeastPlan)
SCENE_TYPE(FeastShow)
} // namespace Common
