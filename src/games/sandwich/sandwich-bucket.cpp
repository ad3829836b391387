/*
 * Fills its places with foods one by one, then hands the same foods to the board. ThrowResponse
 * tells when the last place is taken, and passes on the taps on the foods, too.
 */
#include "games/sandwich/sandwich-bucket.h"

#include "games/sandwich/sandwich-chopboard.h"
#include "games/sandwich/sandwich-item.h"
#include "toolkit/looks/by-screen.h"

namespace Yumvale::Sandwich
{
void SandwichBucket::Created()
{
    object.SetLocalPosition(Common::ByScreen(Vec3(-0.5f, -3, 0), Vec3(-0.5f, -3, 0), Vec3(-1.5f, -3, 0)));
    object.SetScale(Common::ByScreen(0.6f, 0.6f, 0.8f));
}

void SandwichBucket::FirstFrame()
{
    for (auto& place : items)
        place->SwitchOff();
}

void SandwichBucket::KeepIt(Ref<SandwichItem> item)
{
    item->Seq = ENUM::Sequence::Second;
    item->ThrowResponse.Add(this, &SandwichBucket::GetResponse);
    item->Mask(true);
    item->IsCollider(false);
    storeItem.push_back(item);
    Ref<Picture> place = items.at(size_t(itemIndex));
    item->Move(ENUM::Sequence::First, place->object, place->order);
    if (++itemIndex < int(items.size()))
        return;
    ThrowResponse(ENUM::Item::Bucket, object);
    // Both groups keep the order in which they were put in: with IsVeg set for tomato and
    // cucumber, ham, tomato, cheese, cucumber become tomato, cucumber, ham, cheese.
    std::stable_partition(storeItem.begin(), storeItem.end(), [](auto& kept) { return kept->IsVeg; });
    itemIndex = 0;
}

void SandwichBucket::MoveToChopBoard(Ref<SandwichChopboard> chopBoard)
{
    storeItem.at(size_t(itemIndex++))->Move(ENUM::Sequence::Second, chopBoard->object, chopBoard->Layer());
}

void SandwichBucket::GetResponse(bool, Ref<SandwichItem> obj) { ThrowResponse(ENUM::Item::Item, obj->object); }

SCENE_TYPE(SandwichBucket)
} // namespace Yumvale::Sandwich
