#include "games/ramen/list-entries.h"

namespace Yumvale::Ramen
{
void ElementUI::PulledOut(Vec3 centre, Vec3 size)
{
    Select();
    Write(positionWS, centre, "PositionWS is NULL");
    Write(sizeWS, size, "SizeWS is NULL");
    Raise(dragBeginEvent);
}

void NoodleBaseUI::Tapped()
{
    Select();
    Raise(tapEvent);
}

void BowlSelectionUI::Tapped()
{
    Select();
    Raise(tapEvent);
}

void BowlSelectionUI::PulledOut(Vec3 centre, Vec3 size)
{
    if (uIPositionWS)
        uIPositionWS->value = centre;
    if (uISizeWS)
        uISizeWS->value = size;
    Select();
    Raise(dragBeginEvent);
}

void NoodleBaseUIInteractionHandler::Created()
{
    for (const Ref<Object>& entry : container->Children())
        if (auto dough = entry->GetInChildren<NoodleBaseUI>(true))
            noodleBaseUIs.push_back(dough);
}

void NoodleBaseUIInteractionHandler::Add(Ref<NoodleBaseUI> entry)
{
    if (std::find(noodleBaseUIs.begin(), noodleBaseUIs.end(), entry) == noodleBaseUIs.end())
        noodleBaseUIs.push_back(entry);
}

void NoodleBaseUIInteractionHandler::SetInteraction(bool isInteractable)
{
    for (const auto& dough : noodleBaseUIs)
        dough->SwitchOn(isInteractable);
}

SCENE_TYPE(ElementUI)
SCENE_TYPE(NoodleBaseUI)
SCENE_TYPE(NoodleBaseUIInteractionHandler)
SCENE_TYPE(BowlSelectionUI)
SCENE_TYPE(SauceSelectorUI)
SCENE_TYPE(ToppingSelectorUI)
} // namespace Yumvale::Ramen
