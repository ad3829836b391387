#include "games/park/drop-on-objects.h"

#include "games/park/foldable-object.h"
#include "games/park/layers.h"
#include "games/park/tap-props.h"

namespace Yumvale::Park
{
SCENE_TYPE(DropOnObjects)

namespace
{
constexpr float caughtWithin = 0.25f;
constexpr float elbowRoom = 0.55f; // from one to the next
} // namespace

void DropOnObjects::Created() { parentSortingGroup = object.GetInParents<SortingGroup>(); }

void DropOnObjects::OnDropComplete(Object& droppedObject, bool isPlayedSound)
{
    ObjectTypes kind = TypesOf(droppedObject);
    Ref<Entity> item = droppedObject.Get<Entity>();
    if (!item || !kind.Meet(validAttachable) || item->downConnectedItem) // stands on what lies here
        return;
    if (Ref<Character> before = item.As<Character>() ? WhoSitsAt(PlaceFor(droppedObject)) : Ref<Character>())
        MakeRoom(*before, droppedObject);
    item->Capture(object);
    droppedObject.SetAngles({0, 0, 0});
    droppedObject.SetScale(size * droppedObject.Scale());
    droppedObject.SetPosition(PlaceFor(droppedObject));
    if (Ref<Character> character = item.As<Character>())
        Seat(*character);
    if (Ref<FoldableObject> foldable = droppedObject.Get<FoldableObject>(); foldable && touchState)
        touchState->RaiseWith(*item, foldable->itemType != validFoldAttachable);
    if (parentSortingGroup)
        item->UpdateSortingSettingsOnDrop(*parentSortingGroup);
    if (!isPlayedSound)
        item->Plop();
}

void DropOnObjects::TakeBack(Entity& item)
{
    CookingDropObject::TakeBack(item);
    if (Ref<TapToggleAnimation> door = object.GetInParents<TapToggleAnimation>(); door && item.Get<Character>())
        door->TurnOn(); // nobody is shut in when a child comes back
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

Ref<Character> DropOnObjects::WhoSitsAt(Vec2 place) const
{
    for (const Ref<Character>& one : object.GetAllInChildren<Character>())
        if (std::abs(one->object.Position().x - place.x) < elbowRoom)
            return one;
    return {};
}

void DropOnObjects::MakeRoom(Character& before, Object& next) const
{
    Ref<Character> neighbour = object.GetAllInChildren<Character>().back(); // came last
    if (!isForTwo || !(neighbour == &before))
    {
        before.PushOut();
        before.StandUp();
    }
    if (isForTwo) // both move as far aside as there is a seat
    {
        Vec2 aside(next.Position().x > sittingAreaCollider->Bounds().Centre().x ? 1 : -1, 0);
        next.SetPosition(Vec2(next.Position()) + aside);
        neighbour->object.SetPosition(Vec2(neighbour->object.Position()) - aside);
        neighbour->object.SetPosition(PlaceFor(neighbour->object));
    }
}

bool DropOnObjects::HasUseFor(const Entity& item) const
{
    if (item.Get<Character>())
        return true; // who looks out
    auto footOf = [](const Object& thing) { return thing.GetInParents<SetLayerOnStart>()->FootY(); };
    Vec2 place = PlaceFor(item.object);
    return std::ranges::none_of(FindAll<SetLayerOnStart>(),
                                [&](const Ref<SetLayerOnStart>& other)
                                {
                                    Ref<Collider> front = other->Get<Collider>();
                                    return front && &other->object.Root() != &object.Root() &&
                                           other->FootY() < footOf(object) && front->Bounds().Contains(place);
                                });
}

bool DropOnObjects::Catches(const Entity& falling) const
{
    return Takes(falling) && !(falling.Get<Character>() && WhoSitsAt(PlaceFor(falling.object))) &&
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
