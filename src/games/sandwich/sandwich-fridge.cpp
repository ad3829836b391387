/*
 * Deals the foods out to the fridge's places at random and picks the customer's wishes from them.
 * A bucket then gives each food it keeps the next of its places, in order.
 */
#include "games/sandwich/sandwich-fridge.h"

#include "games/sandwich/sandwich-item.h"
#include "stage/animation.h"

namespace Yumvale::Sandwich
{
void SandwichFridge::InitialSetUpItems(std::vector<FridgeItems> foods)
{
    Shuffle(foods);
    for (size_t i = 0; i < items.size(); ++i)
        items[i]->InitialSetUp(foods.at(i));

    std::vector<Ref<SandwichItem>> any = items;
    Shuffle(any);
    // count falls only on a match, so three foods with a slice come first, then two without.
    for (auto [isSlice, count] : {std::pair(true, 3), std::pair(false, 2)})
        for (const Ref<SandwichItem>& item : any)
            if (bool(item->food.slice) == isSlice && count-- > 0)
                wish.push_back(item);
}

void SandwichFridge::Open()
{
    PlayCommonSound(Clip::FridgeBumped, false, 0.5f);
    object.GetInChildren<Animation>()->Play("Shake");
}

void SandwichBucket::KeepIt(Ref<SandwichItem> item) { item->MoveIntoBucket(items.at(kept++)); }

SCENE_TYPE(SandwichFridge)
SCENE_TYPE(SandwichBucket)
} // namespace Yumvale::Sandwich
