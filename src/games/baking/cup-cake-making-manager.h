// Brings the customer: into the shop, with a wish, and later to the table, to eat.
#pragma once

#include "stage/component.h"

class Button;

namespace Yumvale::CupCake
{
class CakeDraggerAndEater;
class EattingTobble;

class CupCakeMakingManager : public Component
{
public:
    void TapOnButton();                                   // to the kitchen
    Routine EndofScene(Ref<CakeDraggerAndEater> cupcake); // which is ready to be eaten
    Routine TobbleGoLastPos();                            // happy, and without an end: the next one comes

private:
    Ref<Object> mainCamera;
    Ref<Button> tapBtn;
    Ref<Object> progressBar;
    std::vector<Template<EattingTobble>> allCupCakeCharacter;
    Ref<Object> shopEntrance, shopPlace, tableEntrance, tablePlace;
    Ref<EattingTobble> cupCakeCharacter;

    void FirstFrame() override;
    Routine Intro();

    SCENE(CupCakeMakingManager, FIELDS(mainCamera, tapBtn, progressBar, allCupCakeCharacter, shopEntrance, shopPlace,
                                       tableEntrance, tablePlace))
};
} // namespace Yumvale::CupCake
