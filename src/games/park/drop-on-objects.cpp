#include "games/park/drop-on-objects.h"

#include "games/park/foldable-object.h"
#include "games/park/food-cooking-manager.h"

namespace Yumvale::Park
{
SCENE_TYPE(DropOnObjects)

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
    droppedObject.SetPosition(sittingAreaCollider->NearestPoint(droppedObject.Position()));
    Vec3 place = droppedObject.LocalPosition();
    bool isPerson = kind.Meet({OBJECTTYPE::SMALLCHARACTER, OBJECTTYPE::BIGCHARACTER});
    if (isPerson)
        place.y -= kind.Has(OBJECTTYPE::BIGCHARACTER) ? bigCharacterSitYAdjustment : smallCharacterSitYAdjustment;
    droppedObject.SetLocalPosition({place.x, place.y, zValue});
    if (Ref<Character> character = item.As<Character>())
        Seat(*character);
    if (Ref<FoldableObject> foldable = droppedObject.Get<FoldableObject>(); foldable && touchState)
        touchState->RaiseWith(*item, foldable->itemType != validFoldAttachable);
    if (parentSortingGroup)
        item->UpdateSortingSettingsOnDrop(*parentSortingGroup);
}

void DropOnObjects::Seat(Character& character) const
{
    if (isCharacterDropIdle)
        character.StandUp();
    else
        character.SitDown();
}
} // namespace Yumvale::Park
