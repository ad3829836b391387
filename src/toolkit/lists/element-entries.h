// Entries of side lists that stand for a record of the scene data, and write it where all stations can read what was
// chosen. Bowls and sauces are chosen in several games.
#pragma once

#include "stage/drawing.h"
#include "toolkit/events/handler-helpers.h"
#include "toolkit/events/variables.h"
#include "toolkit/lists/list-entry.h"

namespace Yumvale::Ramen
{
class SauceElement : public DataAsset
{
public:
    Sprite sprite;
    Color color; // poured, and of what is made with it
    DESCRIBED(SauceElement, FIELDS(sprite, color))
};

class BowlElement : public DataAsset // a look for the bowl
{
public:
    Sprite top, bottom, fullSprite;
    DESCRIBED(BowlElement, FIELDS(top, bottom, fullSprite))
};

class SauceElementVariableSO : public VariableSO<Ref<SauceElement>>
{
    DESCRIBED(SauceElementVariableSO, FIELDS(value))
};
class BowlElementVariableSO : public VariableSO<Ref<BowlElement>>
{
    DESCRIBED(BowlElementVariableSO, FIELDS(value))
};

enum class Opacity
{
    Whole,
    Kept
};
// In the colour of what was chosen; as drawn while nothing is.
template <class Variable> void Tint(Renderer& picture, const Ref<Variable>& chosen, Opacity opacity = Opacity::Whole)
{
    if (!chosen || !chosen->value)
        return;
    Color color = chosen->value->color;
    picture.color = opacity == Opacity::Kept ? color.WithAlpha(picture.color.a) : color;
}
template <class Kind, class Variable>
void Tint(const std::vector<Ref<Kind>>& pictures, const Ref<Variable>& chosen, Opacity opacity = Opacity::Whole)
{
    for (const Ref<Kind>& picture : pictures)
        Tint(*picture, chosen, opacity);
}

// Writes what it stands for, and where it was pulled out, for those who show it under the finger.
class ElementUI : public Common::ListEntry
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
} // namespace Yumvale::Ramen
