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
class UiButtonController : public Component
{
public:
    void UiButtonActiveStatus(bool status, UiButton uiBtnName);
    void ClickedFridgeButton();
    void ClickedUtensilButton();
    void ClickedCrossButton(); // also the return button: the dish is done

private:
    Ref<Widget> fridgeToggle, utensilToggle;
    Ref<Object> crossButton, returnMonsterBtn;
    float panelWidth = 285;                                             // they stick to the edge of what they open
    bool isAlreadyTapFridgeBtn = false, isAlreadyTapUtensilBtn = false; // open

    void Created() override;
    void EntryReturnButton();
    void ExitReturnButton();

    SCENE(UiButtonController, FIELDS(fridgeToggle, utensilToggle, crossButton, returnMonsterBtn, panelWidth),
          CALLS(ClickedFridgeButton, ClickedUtensilButton, ClickedCrossButton))
};

// Blinks beside a button until one of them has been used.
class Arrow : public Component
{
private:
    void Created() override;
    void PlayArrowIdleAnime() { object.Hide(); }

    SCENE(Arrow)
};
} // namespace Yumvale::RadararEdiziz
