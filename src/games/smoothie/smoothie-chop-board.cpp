#include "games/smoothie/smoothie-chop-board.h"

#include "games/smoothie/smoothie-item.h"

#include <set>

namespace Yumvale::Smoothie
{
namespace
{
bool IsIn(const std::vector<Ref<SmoothieItem>>& items, const Ref<SmoothieItem>& item)
{
    return std::find(items.begin(), items.end(), item) != items.end();
}
} // namespace

void SmoothieChopBoard::FirstFrame()
{
    coll = Get<Collider>();
    defYPos = object.LocalPosition().y;
    Move(ENUM::Direction::Down, 0);
}

void SmoothieChopBoard::Move(ENUM::Direction dir, float duration)
{
    if (dir == ENUM::Direction::Down)
        object.MoveLocalYTo(defYPos - 400, duration);
    if (dir == ENUM::Direction::Up)
        object.MoveLocalYTo(defYPos, duration);
}

void SmoothieChopBoard::Touched(const Contact& contact)
{
    auto landed = contact.object.Get<SmoothieItem>();
    if (!landed)
        return;
    if (!std::exchange(isFirst, true))
        ThrowRespone(ENUM::Item::Chopboard, object);
    for (const auto& item : GetConnectedSmoothieItems(landed))
        if (!IsIn(storeItem, item))
        {
            storeItem.push_back(item);
            item->object.SetParent(object);
        }
}

void SmoothieChopBoard::Parted(const Contact& contact)
{
    auto item = contact.object.Get<SmoothieItem>();
    if (forOneTime || std::erase(storeItem, item) == 0 || !storeItem.empty())
        return;
    isFirst = false;
    EmptyList();
}

// The fruits that touch this one, and those that touch them.
std::vector<Ref<SmoothieItem>> SmoothieChopBoard::GetConnectedSmoothieItems(Ref<SmoothieItem> root) const
{
    constexpr size_t mostNeighbours = 10;
    std::vector<Ref<SmoothieItem>> found{root};
    for (size_t i = 0; i < found.size(); ++i)
    {
        auto touching = HitsWith(found[i]->Coll(), {{"Item"}, {}});
        touching.resize(std::min(touching.size(), mostNeighbours));
        for (const Hit& hit : touching)
            if (auto item = hit.collider->object.Get<SmoothieItem>(); item && !IsIn(found, item))
                found.push_back(item);
    }
    return found;
}

std::vector<Ref<SmoothieItem>> SmoothieChopBoard::GetFruits()
{
    std::set<std::string> kinds;
    std::erase_if(storeItem, [&](const auto& item) { return !item || !kinds.insert(item->MainSpriteName()).second; });
    forOneTime = !storeItem.empty();
    for (auto& item : storeItem)
        item->Rest();
    return storeItem;
}

SCENE_TYPE(SmoothieChopBoard)
} // namespace Yumvale::Smoothie
