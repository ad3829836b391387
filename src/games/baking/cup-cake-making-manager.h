// Brings the customer: into the shop, with a wish, and later to the table, to eat.
#pragma once

#include "stage/component.h"

class Button;

namespace Yumvale::CupCake
{
class EattingTobble;

class CupCakeMakingManager : public Component
{
public:
    void TapOnButton();                      // or on the wish: to the kitchen
    Routine EndofScene(Ref<Object> cupcake); // to the table, where it is ready
    Routine TobbleGoLastPos();               // away, happy; then the next one comes

private:
    Ref<Object> mainCamera;
    float besideTable = 1.2f; // where it shows the cupcake and the customer
    Ref<Button> tapBtn;
    Ref<Object> progressBar;
    std::vector<Template<EattingTobble>> allCupCakeCharacter;
    Ref<Object> shopEntrance, shopPlace, tableEntrance, tablePlace;
    Ref<EattingTobble> cupCakeCharacter;

    void FirstFrame() override;
    Routine Intro();

    SCENE(CupCakeMakingManager,
          FIELDS(mainCamera, besideTable, tapBtn, progressBar, allCupCakeCharacter, shopEntrance, shopPlace,
                 tableEntrance, tablePlace),
          CALLS(TapOnButton))
};
} // namespace Yumvale::CupCake
