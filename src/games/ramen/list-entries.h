// The entries of the game's four lists: doughs, looks for the bowl, sauces and toppings.
#pragma once

#include "games/ramen/ramen-elements.h"
#include "toolkit/list-entry.h"

namespace Yumvale::Ramen
{
class NoodleBaseUI : public ListEntry
{
private:
    Ref<NoodleBaseElement> element;
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;
    Ref<GameEvents> tapEvent;
    Ref<Vector3VariableSO> positionWS, sizeWS;

    void Tapped() override;
    void PulledOut(Vec3 centre, Vec3 size) override;
    void Select();

    SCENE(NoodleBaseUI, FROM(ListEntry), FIELDS(element, selectedNoodleBase, tapEvent, positionWS, sizeWS))
};

// On the list of doughs: switches all its entries.
class NoodleBaseUIInteractionHandler : public Component
{
public:
    void SetInteraction(bool isInteractable);
    void Add(Ref<NoodleBaseUI> entry);
    void Remove(Ref<NoodleBaseUI> entry) { std::erase(noodleBaseUIs, entry); }

private:
    Ref<Object> container;
    std::vector<Ref<NoodleBaseUI>> noodleBaseUIs;

    void Created() override;

    SCENE(NoodleBaseUIInteractionHandler, FIELDS(container), CALLS(SetInteraction))
};

class BowlSelectionUI : public ListEntry
{
private:
    Ref<BowlElement> element;
    Ref<BowlElementVariableSO> selectedBowl;
    Ref<GameEvents> tapEvent, dragEndEvent;
    Ref<Vector3VariableSO> uIPositionWS, uISizeWS;

    void Tapped() override;
    void PulledOut(Vec3 centre, Vec3 size) override;
    void LetGo() override { Raise(dragEndEvent); }
    void Select();

    SCENE(BowlSelectionUI, FROM(ListEntry),
          FIELDS(element, selectedBowl, tapEvent, dragEndEvent, uIPositionWS, uISizeWS))
};

class SauceSelectorUI : public ListEntry
{
private:
    Ref<SauceElement> element;
    Ref<SauceElementVariableSO> selectedSauce;
    Ref<Vector3VariableSO> positionWS, sizeWS;

    void PulledOut(Vec3 centre, Vec3 size) override;

    SCENE(SauceSelectorUI, FROM(ListEntry), FIELDS(element, selectedSauce, positionWS, sizeWS))
};

class ToppingSelectorUI : public ListEntry
{
public:
    Ref<ToppingElement> Element() const { return element; }

private:
    Ref<ToppingElement> element;
    Ref<ToppingElementVariableSO> selectedTopping;
    Ref<Vector3VariableSO> positionWS, sizeWS;

    void PulledOut(Vec3 centre, Vec3 size) override;

    SCENE(ToppingSelectorUI, FROM(ListEntry), FIELDS(element, selectedTopping, positionWS, sizeWS))
};
} // namespace Yumvale::Ramen
