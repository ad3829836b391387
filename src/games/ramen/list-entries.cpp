/*
 * Handles taps on dough entries and switches them all on or off together. The handler gathers the
 * entries from its container when created; those that come or go later must be reported through
 * Add and Remove, or SetInteraction will miss them or reach stale ones.
 */
#include "games/ramen/list-entries.h"

namespace Yumvale::Ramen
{
void NoodleBaseUI::Tapped()
{
    TakeOut();
    Raise(tapEvent);
}

void NoodleBaseUIInteractionHandler::Created()
{
    for (const Ref<Object>& entry : container->Children())
        if (auto dough = entry->GetInChildren<NoodleBaseUI>(true))
            noodleBaseUIs.push_back(dough);
}

void NoodleBaseUIInteractionHandler::Add(Ref<NoodleBaseUI> entry)
{
    // Keeps each entry in the list once, even if Created has already found it.
    if (std::find(noodleBaseUIs.begin(), noodleBaseUIs.end(), entry) == noodleBaseUIs.end())
        noodleBaseUIs.push_back(entry);
}

void NoodleBaseUIInteractionHandler::SetInteraction(bool isInteractable)
{
    for (const auto& dough : noodleBaseUIs)
        dough->SwitchOn(isInteractable);
}

SCENE_TYPE(NoodleBaseUI)
SCENE_TYPE(NoodleBaseUIInteractionHandler)
SCENE_TYPE(ToppingSelectorUI)
} // namespace Yumvale::Ramen
