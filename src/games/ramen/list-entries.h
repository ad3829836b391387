// The entries of the game's four lists: doughs, looks for the bowl, sauces and toppings.
#pragma once

#include "games/ramen/ramen-elements.h"
#include "toolkit/list-entry.h"

namespace Yumvale::Ramen
{
// Writes what it stands for, and where it was pulled out, for those who show it under the finger.
class ElementUI : public ListEntry
{
protected:
    Ref<GameEvents> dragBeginEvent;
    Ref<Vector3VariableSO> positionWS, sizeWS;

    virtual void Select() = 0;
    void PulledOut(Vec3 centre, Vec3 size) override;

    // What is missing is named in the log.
    template <class Variable, class Value>
    void Write(const Ref<Variable>& variable, const Value& value, const char* complaint)
    {
        if (variable && IsThere(value))
            variable->value = value;
        else
            DebugUtil::Log(complaint, "ED584E", *this);
    }

private:
    template <class T> static bool IsThere(const Ref<T>& asset) { return bool(asset); }
    static bool IsThere(const Vec3&) { return true; }

    SCENE(ElementUI, FROM(ListEntry), FIELDS(dragBeginEvent, positionWS, sizeWS))
};

class NoodleBaseUI : public ElementUI
{
private:
    Ref<NoodleBaseElement> element;
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;
    Ref<GameEvents> tapEvent;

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
    void Remove(Ref<NoodleBaseUI> entry) { std::erase(noodleBaseUIs, entry); }

private:
    Ref<Object> container;
    std::vector<Ref<NoodleBaseUI>> noodleBaseUIs;

    void Created() override;

    SCENE(NoodleBaseUIInteractionHandler, FIELDS(container), CALLS(SetInteraction))
};

class BowlSelectionUI : public ElementUI
{
private:
    Ref<BowlElement> element;
    Ref<BowlElementVariableSO> selectedBowl;
    Ref<GameEvents> tapEvent, dragEndEvent;
    Ref<Vector3VariableSO> uIPositionWS, uISizeWS;

    Sprite Look() const override { return element ? element->fullSprite : Sprite(); }
    void Select() override { Write(selectedBowl, element, "Either SelectedBowl or Element is NULL"); }
    void Tapped() override;
    void PulledOut(Vec3 centre, Vec3 size) override;
    void LetGo() override { Raise(dragEndEvent); }

    SCENE(BowlSelectionUI, FROM(ElementUI),
          FIELDS(element, selectedBowl, tapEvent, dragEndEvent, uIPositionWS, uISizeWS))
};

class SauceSelectorUI : public ElementUI
{
private:
    Ref<SauceElement> element;
    Ref<SauceElementVariableSO> selectedSauce;

    Sprite Look() const override { return element ? element->sprite : Sprite(); }
    void Select() override { Write(selectedSauce, element, "Either SelectedSauce or Element is NULL"); }

    SCENE(SauceSelectorUI, FROM(ElementUI), FIELDS(element, selectedSauce))
};

class ToppingSelectorUI : public ElementUI
{
public:
    Ref<ToppingElement> Element() const { return element; }

private:
    Ref<ToppingElement> element;
    Ref<ToppingElementVariableSO> selectedTopping;

    Sprite Look() const override { return element ? element->sprite : Sprite(); }
    void Select() override { Write(selectedTopping, element, "Either SelectedTopping or Element is NULL"); }

    SCENE(ToppingSelectorUI, FROM(ElementUI), FIELDS(element, selectedTopping))
};
} // namespace Yumvale::Ramen
