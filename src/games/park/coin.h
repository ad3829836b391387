// The coin that stands on the popcorn machine when the park opens: a tap drops it into the slot, which takes others
// from then on.
#pragma once

#include "games/park/making-machine.h"

namespace Yumvale::Park
{
class Coin : public Component
{
    Ref<MakingMachine> popCornMachine;
    Ref<Object> coinDownPos;
    Template<Entity> coin; // as which it arrives there
    Sound createSound;

    void FirstFrame() override { popCornMachine->SwitchOff(); }
    void Pressed() override;
    void Arrive();

    SCENE(Coin, FIELDS(popCornMachine, coinDownPos, coin, createSound))
};
} // namespace Yumvale::Park
