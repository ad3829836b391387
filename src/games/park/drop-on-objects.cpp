#include "games/park/drop-on-objects.h"

#include "games/park/foldable-object.h"
#include "games/park/food-cooking-manager.h"

namespace Yumvale::Park
{
SCENE_TYPE(DropOnObjects)

namespace
{
constexpr float caughtWithin = 0.25f;
}

void DropOnObjects::Created() { parentSortingGroup = object.GetInParents<SortingGroup>(); }

void DropOnObjects::OnDropComplete(Object& droppedObject, bool isPlayedSound)
{
    ObjectTypes kind = TypesOf(droppedObject);
    Ref<Entity> item = droppedObject.Get<Entity>();
    if (!item || !kind.Meet(validAttachable) || item->downConnectedItem) // stands on what lies here
        return;
    if (!isPlayedSound)
        FoodCookingManager::instance->DropSound();
    item->Capture();
    droppedObject.SetParent(object);
    droppedObject.SetAngles({0, 0, 0});
    droppedObject.SetPosition(PlaceFor(droppedObject));
    droppedObject.SetLocalPosition(Vec3(Vec2(droppedObject.LocalPosition()), zValue));
    if (Ref<Character> character = item.As<Character>())
        Seat(*character);
    if (Ref<FoldableObject> foldable = droppedObject.Get<FoldableObject>(); foldable && touchState)
        touchState->RaiseWith(*item, foldable->itemType != validFoldAttachable);
    if (parentSortingGroup)
        item->UpdateSortingSettingsOnDrop(*parentSortingGroup);
}

Vec2 DropOnObjects::PlaceFor(const Object& item) const
{
    Vec2 place = sittingAreaCollider->NearestPoint(item.Position());
    if (ObjectTypes kind = TypesOf(item); kind.Has(OBJECTTYPE::BIGCHARACTER))
        place.y -= bigCharacterSitYAdjustment;
    else if (kind.Has(OBJECTTYPE::SMALLCHARACTER))
        place.y -= smallCharacterSitYAdjustment;
    return place;
}

bool DropOnObjects::Catches(const Entity& falling) const
{
    return TypesOf(falling.object).Meet(validAttachable) &&
           std::abs(falling.object.Position().y - PlaceFor(falling.object).y) < caughtWithin;
}

void DropOnObjects::Seat(Character& character) const
{
    if (isCharacterDropIdle)
        character.StandUp();
    else
        character.SitDown();
}
} // namespace Yumvale::Park
