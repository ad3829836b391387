// The coin that stands on the popcorn machine when the park opens: a tap drops it into the slot, which takes others
// from then on.
#pragma once

#include "games/park/making-machine.h"

namespace Yumvale::Park
{
class Coin : public Component
{
    Ref<MakingMachine> popCornMachine;
    Template<Entity> coin; // as which it falls in
    Sound createSound;

    void FirstFrame() override { popCornMachine->SwitchOff(); }
    void Pressed() override;

    SCENE(Coin, FIELDS(popCornMachine, coin, createSound))
};
} // namespace Yumvale::Park
