#include "games/sandwich/sandwich-fridge.h"

#include "games/sandwich/sandwich-character.h"
#include "games/sandwich/sandwich-item.h"

namespace Yumvale::Sandwich
{
void SandwichFridge::Enabled()
{
    for (auto& item : items)
        item->ThrowResponse.Add(this, &SandwichFridge::GetResponse);
}

void SandwichFridge::FirstFrame()
{
    if (auto look = object.Child(0))
        anim = look->Get<Animation>();
    coll = Get<Collider>();
    IsCollider(false);
    ContainerCollider(false);
}

void SandwichFridge::InitialSetUpItems(std::vector<FridgeItems> requiiredAssets, Ref<SandwichCharacter> getCharacter)
{
    character = getCharacter;
    if (requiiredAssets.empty())
        return;
    Shuffle(requiiredAssets);
    for (size_t i = 0; i < items.size(); ++i)
    {
        const FridgeItems& food = requiiredAssets.at(i);
        items[i]->InitialSetUp(food.org, food.id, food.isSlice, food.slice);
    }

    Shuffle(requiiredAssets);
    for (auto [isSlice, count] : {std::pair(true, 3), std::pair(false, 2)})
        for (const FridgeItems& food : requiiredAssets)
            if (food.isSlice == isSlice && count-- > 0)
                Wish(food);
}

void SandwichFridge::Wish(const FridgeItems& food)
{
    IDs.push_back(food.id);
    StoreSprites.push_back(food.org);
}

void SandwichFridge::Pressed()
{
    PlayCommonSound(Clip::FridgeTapped);
    IsCollider(false);
    ThrowResponse(ENUM::Item::Fridge, object);
}

void SandwichFridge::GetResponse(bool isEnabled, Ref<SandwichItem> obj)
{
    ContainerCollider(isEnabled);
    if (!isEnabled)
    {
        if (auto food = WishedFood())
            food->ComeForward();
        return;
    }
    if (obj->MainSR->sprite.Name() != character->ItemName())
    {
        PlayCommonSound(Clip::Miss);
        return;
    }
    obj->object.CompleteTweens();
    obj->StopUpCall = true;
    ThrowResponse(ENUM::Item::Fridge, obj->object);
    obj->ThrowResponse.Remove(this, &SandwichFridge::GetResponse);
    character->UpdateItemIndex();
    character->FindInThoughtItems();
    if (auto food = WishedFood())
        food->ComeForward();
}

Ref<SandwichItem> SandwichFridge::WishedFood() const
{
    for (auto& item : items)
        if (item->object.Parent()->Name() == "Items" && item->MainSR->sprite.Name() == character->ItemName())
            return item;
    return {};
}

void SandwichFridge::ShowHint()
{
    if (auto food = WishedFood())
        food->Jump();
}

void SandwichFridge::ItemCollider(bool isEnabled)
{
    for (auto& item : items)
        item->IsCollider(isEnabled);
}

void SandwichFridge::ContainerCollider(bool isEnabled)
{
    if (!coll1 || !coll2 || !coll3)
        return;
    for (auto& shelf : {coll1, coll2, coll3})
        shelf->SwitchOn(isEnabled);
}

void SandwichFridge::PlayAnimation(ENUM::AnimationName name)
{
    if (anim)
        anim->Play(NameOf(name));
}

void SandwichFridge::HideFromCamera()
{
    Vec3 place = object.Position();
    object.SetPosition(Vec3(place.x, place.y - 10, 0));
}

SCENE_TYPE(SandwichFridge)
} // namespace Yumvale::Sandwich
