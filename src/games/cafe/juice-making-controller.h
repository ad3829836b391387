// Juice: a fruit is cut and mixed, and the glass gets a scoop and a sticker.
#pragma once

#include "games/cafe/drink-making-controller.h"

namespace Yumvale::DodozedAzer
{
class FruitForJuice;

class JuiceMakingController : public DrinkMakingController
{
private:
    Ref<Object> chopBoard;
    Ref<FruitForJuice> choppingFruit; // on the board

    Routine Cook() override;
    Routine Chop();

    SCENE(JuiceMakingController, FROM(DrinkMakingController), FIELDS(chopBoard, choppingFruit))
};
} // namespace Yumvale::DodozedAzer
