/*
 * Lists the fruits that touch the board and, from these, finds the ones lying on top. Holds and
 * GetFruits use that wider group. GetFruits ends the gathering by clearing the list, so when these
 * fruits part from the board later, EmptyList is not raised.
 */
#include "games/smoothie/smoothie-chop-board.h"

#include <set>

namespace Yumvale::Smoothie
{
void SmoothieChopBoard::Touched(const Contact& contact)
{
    auto item = contact.object.Get<SmoothieItem>();
    if (!item)
        return;
    // Taken out first, so a fruit that touches twice is listed once.
    std::erase(storeItem, item);
    storeItem.push_back(item);
    ThrowRespone();
}

void SmoothieChopBoard::Parted(const Contact& contact)
{
    if (std::erase(storeItem, contact.object.Get<SmoothieItem>()) && storeItem.empty())
        EmptyList();
}

// Those on the board, and those that lie on them.
std::vector<Ref<SmoothieItem>> SmoothieChopBoard::GetConnectedSmoothieItems() const
{
    constexpr float gap = 0.1f; // that may be seen between two that touch
    std::vector<Ref<SmoothieItem>> found = storeItem;
    // The list grows while it is walked, hence the index: if B lies on the listed A and C on B,
    // A's turn adds B and B's turn adds C.
    for (size_t i = 0; i < found.size(); ++i)
        for (const Hit& hit : HitsInCircle(found[i]->object.Position(), found[i]->Get<CircleCollider>()->radius + gap))
            if (auto item = hit.collider->object.Get<SmoothieItem>();
                item && std::find(found.begin(), found.end(), item) == found.end())
                found.push_back(item);
    return found;
}

bool SmoothieChopBoard::Holds(const Sprite& fruit) const
{
    auto fruits = GetConnectedSmoothieItems();
    return std::any_of(fruits.begin(), fruits.end(),
                       [&](const auto& one) { return one->template Get<Picture>()->sprite == fruit; });
}

std::vector<Ref<SmoothieItem>> SmoothieChopBoard::GetFruits()
{
    std::vector<Ref<SmoothieItem>> fruits = GetConnectedSmoothieItems();
    storeItem.clear(); // nothing leaves it any more
    for (const auto& fruit : fruits)
    {
        fruit->object.SetParent(object);
        fruit->SwitchOff();
    }
    std::set<std::string> kinds;
    // insert fails for a name already seen, so two apples and a pear give one apple and the pear.
    std::erase_if(fruits, [&](const auto& fruit) { return !kinds.insert(fruit->MainSpriteName()).second; });
    return fruits;
}

SCENE_TYPE(SmoothieChopBoard)
} // namespace Yumvale::Smoothie
