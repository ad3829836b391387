// The cupboard with the utensils, and the dark panel on which the chosen one cooks.
#pragma once

#include "stage/widgets.h"

namespace Yumvale::RadararEdiziz
{
class MonsterController;
class UiButtonController;
class Utensil;

enum class CookingIngredients
{
    pot,
    pan,
    mixer
};

class UtensilController : public Component
{
public:
    void EntryToScreen();
    void ExitOnScreen();
    void ClickedButton(CookingIngredients cookingIngredients);

private:
    Ref<Widget> utensil; // the cupboard
    Ref<UiButtonController> buttons;
    Ref<MonsterController> monster;

    SCENE(UtensilController, FIELDS(utensil, buttons, monster), CALLS(ClickedButton))
};

// The bowls for the soup, beside the pot. They come from behind the fridge.
class SoupPanelController : public Component
{
public:
    void MoveRightToLeft();
    void MoveLeftToRight();

private:
    Ref<Widget> soupPanel;
    DelayedCall entry;

    SCENE(SoupPanelController, FIELDS(soupPanel))
};

class CookingController : public Component
{
public:
    void CookingIngredientStatus(CookingIngredients cookingIngredients);
    void ExitCookPanel();
    bool CheckCookPanelStatus() const { return cookPanel->object.IsShown(); }

private:
    Ref<Widget> cookPanel;
    Ref<Utensil> pot, pan, mixer;
    Ref<Utensil> inUse;
    Ref<Object> fridge, guest;

    void Created() override;

    SCENE(CookingController, FIELDS(cookPanel, pot, pan, mixer, fridge, guest))
};
} // namespace Yumvale::RadararEdiziz
