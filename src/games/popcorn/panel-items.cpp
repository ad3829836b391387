#include "games/popcorn/panel-items.h"

#include "stage/drawing.h"
#include "stage/pointer.h"
#include "toolkit/lists/pages.h"

namespace Yumvale::Popcorn
{
bool FromPanel::IsAnyInUse()
{
    auto items = FindAll<FromPanel>();
    return std::any_of(items.begin(), items.end(), [](const auto& item) { return item->isHeld || item->IsAway(); });
}

void FromPanel::ForgetWaiting()
{
    for (const Ref<FromPanel>& item : FindAll<FromPanel>())
        if (!item->isHeld && !item->IsAway())
            Destroy(item->object);
}

void FromPanel::TellUsed() { FindAny<Common::Pages>()->Used(); }

// ---- Entries ----

void UIScrollBarButton::WidgetDown(PointerEvent& event)
{
    IsTouchable = !FromPanel::IsAnyInUse();
    ListEntry::WidgetDown(event);
}

void UIScrollBarButton::WidgetClicked(PointerEvent& event)
{
    ListEntry::WidgetClicked(event);
    if (IsTouchable)
        HopOut(SpawnItem(image->Get<Widget>()->WorldCentre()));
}

Object& UIScrollBarButton::SpawnItem(Vec3 place)
{
    FromPanel::ForgetWaiting();
    Object& item = Create(thing, Vec3(Vec2(place), 0)).object;
    item.Get<FromPanel>()->color = color;
    item.Get<Picture>()->sprite = image->sprite;
    Pointer::HandTo(item);
    return item;
}

void UIScrollBarButton::Disabled()
{
    ListEntry::Disabled();
    FromPanel::ForgetWaiting();
}

SCENE_TYPE(FromPanel)
SCENE_TYPE(UIScrollBarButton)
} // namespace Yumvale::Popcorn
