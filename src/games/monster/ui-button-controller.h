// The buttons of the diner: the fridge's at the right edge and the utensils' at the left one open their panel and close
// it again; two more end the cooking.
#pragma once

#include "games/monster/call-back.h"
#include "stage/component.h"

class Animation;
class Button;
class Widget;

namespace Yumvale::RadararEdiziz
{
class CameraController;
class CookingController;
class FridgeController;
class MonsterController;
class SaltPepperPanelController;
class UtensilController;

enum class UiButton
{
    Fridge,
    Utensil,
    crossBtn,
    defBtn // the fridge and the utensils
};

class UiButtonController : public Component
{
public:
    void UiButtonActiveStatus(bool status, UiButton uiBtnName);
    void ClickedFridgeButton();
    void ClickedUtensilButton();
    void ClickedCrossButton(); // also the return button: the dish is done
    void OfferDish();          // the cross turns into what leads on in all games
    void EntryReturnButton();
    void ExitReturnButton();

private:
    Ref<Widget> fridgeToggle, utensilToggle;
    Ref<Object> crossButton, returnMonsterBtn;
    Sprite nothingDone, dishDone;                                       // what the cross button shows
    float panelWidth = 285;                                             // they stick to the edge of what they open
    bool isAlreadyTapFridgeBtn = false, isAlreadyTapUtensilBtn = false; // open

    Ref<FridgeController> fridge;
    Ref<UtensilController> utensils;
    Ref<CookingController> cooking;
    Ref<SaltPepperPanelController> saltPepper;
    Ref<MonsterController> monster;
    Ref<CameraController> cam;

    SCENE(UiButtonController,
          FIELDS(fridgeToggle, utensilToggle, crossButton, returnMonsterBtn, nothingDone, dishDone, panelWidth, fridge,
                 utensils, cooking, saltPepper, monster, cam),
          CALLS(ClickedFridgeButton, ClickedUtensilButton, ClickedCrossButton))
};

// Blinks beside a button that nobody uses, each time that it has come.
class Arrow : public Component
{
private:
    DelayedCall blinks;

    void Created() override;
    void Enabled() override;
    void PlayArrowIdleAnime();

    SCENE(Arrow)
};
} // namespace Yumvale::RadararEdiziz
