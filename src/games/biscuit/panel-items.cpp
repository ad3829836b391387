#include "games/biscuit/panel-items.h"

#include "toolkit/fingers/found-at.h"

namespace Yumvale::CreamBiscuits
{
bool YumvaleItemDragfromUI::Used()
{
    auto receiver = Common::DroppedOn<IYumvaleObjectFind>(object);
    if (!receiver)
        return false;
    receiver->FindYumvaleObjects(*this);
    Destroy(object);
    return true;
}

// ---- Taken out ----

void YumvaleUIDrag::Created()
{
    ListEntry::Created();
    image->color = color;
}

void YumvaleUIDrag::WidgetClicked(PointerEvent& event)
{
    ListEntry::WidgetClicked(event);
    ForgetWaiting();
    waiting = SpawnNewObject(image->Get<Widget>()->WorldCentre());
    HopOut(*waiting);
}

void YumvaleUIDrag::ForgetWaiting()
{
    if (waiting && !waiting->Get<Common::Held>()->IsHeld())
        Destroy(waiting);
}

Object& YumvaleUIDrag::SpawnNewObject(Vec3 place)
{
    Object& item = Create(thing, Vec3(Vec2(place), 0)).object;
    item.Get<YumvaleItemDragfromUI>()->looks = looks;
    auto shown = item.GetInChildren<Picture>();
    shown->sprite = image->sprite;
    shown->color = image->color;
    Pointer::HandTo(item);
    return item;
}

void YumvaleUIDrag::Disabled()
{
    ListEntry::Disabled();
    ForgetWaiting();
}

// ---- Chosen ----

void Choice::FirstFrame()
{
    if (!chosen)
        Choose(*object.GetInChildren<ChoiceEntry>());
}

const ChoiceEntry& Choice::Chosen() const { return *chosen; }

void Choice::Choose(ChoiceEntry& entry)
{
    chosen = entry;
    for (const Ref<ChoiceEntry>& one : object.GetAllInChildren<ChoiceEntry>())
        one->tick->Show(one == chosen);
}

void Choice::TakeTool()
{
    if (!object.IsVisible())
        return;
    tool->Show();
    Pointer::HandTo(*tool);
}

void ChoiceEntry::WidgetClicked(PointerEvent& event)
{
    ListEntry::WidgetClicked(event);
    object.GetInParents<Choice>()->Choose(*this);
}

void ChoiceEntry::PulledOut(Vec3, Vec3)
{
    Ref<Choice> choice = object.GetInParents<Choice>();
    choice->Choose(*this);
    choice->TakeTool();
}

SCENE_TYPE(YumvaleItemDragfromUI)
SCENE_TYPE(YumvaleUIDrag)
SCENE_TYPE(Choice)
SCENE_TYPE(ChoiceEntry)
} // namespace Yumvale::CreamBiscuits
