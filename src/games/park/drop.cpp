#include "games/park/drop.h"

#include "games/park/auto-generate-item-click-checker.h"
#include "games/park/character.h"
#include "games/park/tools.h"
#include "stage/widgets.h"

namespace Yumvale::Park
{
SCENE_TYPE(DropOnStart)

namespace
{
constexpr float atHand = 0.35f;  // beside somebody, where the hands are
constexpr float hatFalls = 0.8f; // so far a hat may be let go over a head

Ref<CookingDropObject> TargetUnder(Object& item, Vec2 size)
{
    Vec2 middle(item.Position());
    float down = item.Get<Tools>() ? hatFalls : 0;
    std::vector<Hit> hits = HitsInBox(middle - Vec2(0, down / 2), {2 * atHand, size.y + down}, 0, {{}, item});
    std::erase_if(hits,
                  [&](const Hit& hit)
                  {
                      Vec2 away = glm::abs(hit.collider->NearestPoint(middle) - middle);
                      return !IsSomebody(hit) && (away.x > size.x / 2 || away.y > size.y / 2);
                  });
    std::ranges::stable_partition(hits, [&](const Hit& hit) // more likely meant than what is near
                                  { return IsSomebody(hit) || hit.collider->Contains(middle); });
    for (const Hit& hit : hits)
        if (Ref<CookingDropObject> target = hit.collider->Get<CookingDropObject>();
            target && target.As<Component>()->IsActive() && target->HasUseFor(*item.Get<Entity>()))
            return target;
    return {};
}
} // namespace

void CookingDropObject::TakeBack(Entity& item) { OnDropComplete(item.object, true); }

bool SomebodyWants(Object& item)
{
    Ref<CookingDropObject> target = TargetUnder(item, {0.1f, 0.2f});
    return bool(target.As<Character>());
}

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
