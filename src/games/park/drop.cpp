#include "games/park/drop.h"

#include "games/park/auto-generate-item-click-checker.h"
#include "games/park/character.h"
#include "stage/widgets.h"

namespace Yumvale::Park
{
SCENE_TYPE(DropOnStart)

namespace
{
Ref<CookingDropObject> TargetUnder(Object& item, Vec2 size)
{
    std::vector<Hit> hits = HitsInBox(item.Position(), size, 0, {{}, item});
    std::ranges::stable_partition(hits, [middle = Vec2(item.Position())](const Hit& hit)
                                  { return hit.collider->Contains(middle); }); // more likely meant than what is near
    for (const Hit& hit : hits)
        if (Ref<CookingDropObject> target = hit.collider->Get<CookingDropObject>();
            target && target.As<Component>()->IsActive() && target->HasUseFor(*item.Get<Entity>()))
            return target;
    return {};
}
} // namespace

void CookingDropObject::TakeBack(Entity& item) { OnDropComplete(item.object, true); }

bool DropPointOnUI(Entity& itemsBody, Vec2 screen)
{
    Ref<Object> widget = itemsBody.upConnectedItem ? Ref<Object>() : WidgetAt(screen);
    Ref<ICookingDropUI> target = widget ? widget->GetInParents<ICookingDropUI>() : Ref<ICookingDropUI>();
    return target && target->OnDropCompleteOnUI(itemsBody.object);
}

void DropPoint(Entity& itemsBody, bool isStackDone)
{
    if (isStackDone && (!itemsBody.Get<Food>() || itemsBody.upConnectedItem))
        return;
    Vec2 size(0.1f, itemsBody.Get<Character>() ? 1.5f : 0.2f);
    if (Ref<CookingDropObject> target = TargetUnder(itemsBody.object, size))
        target->OnDropComplete(itemsBody.object, false);
}

void DropOnStart::FirstFrame()
{
    After(0.01f, [this] { Drop(); });
}

void DropOnStart::Drop()
{
    if (Ref<CookingDropObject> target = TargetUnder(object, {0.1f, 0.3f}))
    {
        target->OnDropComplete(object, true);
        Get<Collider>()->SwitchOn(colliderState);
    }
}
} // namespace Yumvale::Park
