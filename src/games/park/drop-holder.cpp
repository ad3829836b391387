#include "games/park/drop-holder.h"

#include "games/park/character.h"
#include "games/park/food-cooking-manager.h"
#include "services/sound-manager.h"

namespace Yumvale::Park
{
SCENE_TYPE(DropHolder)

void DropHolder::OnDropComplete(Object& droppedObject, bool isPlayedSound)
{
    Ref<Entity> item = droppedObject.Get<Entity>();
    if (!item)
        return;
    if (!Wants(*item)) // or its door is shut
    {
        Refused(*item);
        return;
    }
    if (!isPlayedSound)
        FoodCookingManager::instance->DropSound();
    AddRandomForceToCurrentDroppedItem();
    HandleCurrentDroppedItem(*item);
    Captured(*item);
}

void DropHolder::TakeBack(Entity& item)
{
    HandleCurrentDroppedItem(item);
    if (Accepts(item))
        Captured(item);
}

bool DropHolder::Accepts(const Entity& item) const { return TypesOf(item.object).Meet(validAttachable); }

void DropHolder::Refused(const Entity& item)
{
    if (item.Get<Character>() || object.IsMoving()) // somebody only stands before it
        return;
    object.PunchAngles({0, 0, 5}, 0.6f, 5);
    FoodCookingManager::instance->RefuseSound();
}

void DropHolder::AddRandomForceToCurrentDroppedItem()
{
    if (Ref<Entity> item = std::exchange(currentDroppedItem, nullptr))
    {
        item->PushOut();
        Left(*item);
    }
}

void DropHolder::PlaySound(Sound clip) { Pomerix::GameUtilities::SoundManager::instance->PlaySfxSound(clip); }

Vec2 DropHolder::PlaceFor(const Entity&) const { return dropPosition->Position(); }

void DropHolder::HandleCurrentDroppedItem(Entity& item)
{
    currentDroppedItem = item;
    item.Capture(dropPosition);
    item.object.SetPosition(PlaceFor(item));
    item.GoToLayer({}, dropOrder);
}

void DropHolder::ReleaseDropItem(const Raised& raised)
{
    if (currentDroppedItem && raised.sender == currentDroppedItem)
        Left(*std::exchange(currentDroppedItem, nullptr));
}

Tween Fill(Entity& glass, Color drink, float height, float seconds)
{
    glass.collider2d->SwitchOff();
    Ref<Object> liquid = glass.object.Child("Liquid");
    liquid->GetInChildren<Picture>()->color = drink;
    return liquid->ScaleTo({liquid->Scale().x, height, 1}, seconds);
}

void FinishFilling(Entity& glass)
{
    glass.Get<Attachable>()->toyType.Add(OBJECTTYPE::FOOD);
    glass.collider2d->SwitchOn();
}

Entity& Spawn(const Template<Entity>& original, const Object& place) { return Create(original, place.Position()); }
} // namespace Yumvale::Park
