/*
 * Hands things and tool designs from the panel to the game. A YumvaleUIDrag makes an item that
 * carries its looks, and the item passes itself to the receiver near which it is dropped. A
 * ChoiceEntry reports to the Choice above it, which keeps the chosen entry and the ticks.
 */
#include "games/biscuit/panel-items.h"

#include "toolkit/fingers/found-at.h"

namespace Yumvale::CreamBiscuits
{
bool YumvaleItemDragfromUI::Used()
{
    auto receiver = Common::DroppedNear<IYumvaleObjectFind>(object);
    if (!receiver)
        return false;
    // The receiver reads the item's picture and looks, so the item is destroyed only afterwards.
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

Common::Held& YumvaleUIDrag::MakeThing(Vec3 place)
{
    Common::Held& item = ListEntry::MakeThing(place);
    item.Get<YumvaleItemDragfromUI>()->looks = looks;
    auto shown = item.object.GetInChildren<Picture>();
    shown->sprite = image->sprite;
    shown->color = image->color;
    return item;
}

// ---- Chosen ----

void Choice::FirstFrame()
{
    // An entry chosen before the first frame is kept. Until one is set, Chosen must not be called.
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

void ChoiceEntry::Tapped() { object.GetInParents<Choice>()->Choose(*this); }

void ChoiceEntry::PulledOut(Vec3, Vec3)
{
    Ref<Choice> choice = object.GetInParents<Choice>();
    // Chosen first, because a tool may read its look as soon as it is taken.
    choice->Choose(*this);
    choice->TakeTool();
}

SCENE_TYPE(YumvaleItemDragfromUI)
SCENE_TYPE(YumvaleUIDrag)
SCENE_TYPE(Choice)
SCENE_TYPE(ChoiceEntry)
} // namespace Yumvale::CreamBiscuits
