// The entries of the lists that only this game has: doughs and toppings.
#pragma once

#include "games/ramen/ramen-elements.h"

namespace Yumvale::Ramen
{
// A dough in the list. Select writes its element to the shared selectedNoodleBase, from which
// other stations read the choice.
class NoodleBaseUI : public ElementUI
{
private:
    Ref<NoodleBaseElement> element;
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;
    Ref<GameEvents> tapEvent;

    // An entry without an element shows an empty sprite and doesn't fail.
    Sprite Look() const override { return element ? element->sprite : Sprite(); }
    void Select() override { Write(selectedNoodleBase, element, "Either SelectedNoodleBase or Element is NULL"); }
    void Tapped() override;

    SCENE(NoodleBaseUI, FROM(ElementUI), FIELDS(element, selectedNoodleBase, tapEvent))
};

// On the list of doughs: switches all its entries.
class NoodleBaseUIInteractionHandler : public Component
{
public:
    void SetInteraction(bool isInteractable);
    void Add(Ref<NoodleBaseUI> entry);
    // Does nothing if the entry isn't in the list.
    void Remove(Ref<NoodleBaseUI> entry) { std::erase(noodleBaseUIs, entry); }

private:
    Ref<Object> container;
    // Filled in Created and not by the scene, so it is missing from FIELDS.
    std::vector<Ref<NoodleBaseUI>> noodleBaseUIs;

    void Created() override;

    SCENE(NoodleBaseUIInteractionHandler, FIELDS(container), CALLS(SetInteraction))
};

// The same pattern for toppings, but with no tap event of its own: choosing one only writes
// selectedTopping.
class ToppingSelectorUI : public ElementUI
{
public:
    // Can be null, as Look allows for, so callers should check it.
    Ref<ToppingElement> Element() const { return element; }

private:
    Ref<ToppingElement> element;
    Ref<ToppingElementVariableSO> selectedTopping;

    Sprite Look() const override { return element ? element->sprite : Sprite(); }
    void Select() override { Write(selectedTopping, element, "Either SelectedTopping or Element is NULL"); }

    SCENE(ToppingSelectorUI, FROM(ElementUI), FIELDS(element, selectedTopping))
};
} // namespace Yumvale::Ramen
