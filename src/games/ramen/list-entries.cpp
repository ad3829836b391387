#include "games/ramen/list-entries.h"

namespace Yumvale::Ramen
{
// ---- Doughs ----

void NoodleBaseUI::Tapped()
{
    Select();
    Raise(tapEvent);
}

void NoodleBaseUI::PulledOut(Vec3 centre, Vec3 size)
{
    Select();
    Write(positionWS, centre, "PositionWS is NULL");
    Write(sizeWS, size, "SizeWS is NULL");
}

void NoodleBaseUI::Select() { Write(selectedNoodleBase, element, "Either SelectedNoodleBase or Element is NULL"); }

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

// ---- Looks for the bowl ----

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
}

void BowlSelectionUI::Select() { Write(selectedBowl, element, "Either SelectedBowl or Element is NULL"); }

// ---- Sauces and toppings ----

void SauceSelectorUI::PulledOut(Vec3 centre, Vec3 size)
{
    Write(selectedSauce, element, "Either SelectedSauce or Element is NULL");
    Write(positionWS, centre, "PositionWS is NULL");
    Write(sizeWS, size, "SizeWS is NULL");
}

void ToppingSelectorUI::PulledOut(Vec3 centre, Vec3 size)
{
    Write(selectedTopping, element, "Either SelectedTopping or Element is NULL");
    Write(positionWS, centre, "PositionWS is NULL");
    Write(sizeWS, size, "SizeWS is NULL");
}

SCENE_TYPE(NoodleBaseUI)
SCENE_TYPE(NoodleBaseUIInteractionHandler)
SCENE_TYPE(BowlSelectionUI)
SCENE_TYPE(SauceSelectorUI)
SCENE_TYPE(ToppingSelectorUI)
} // namespace Yumvale::Ramen
