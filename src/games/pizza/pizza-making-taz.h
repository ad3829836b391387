// The baker at the oven, a friend to play with while the customer waits: each touch does something else to him.
#pragma once

#include "toolkit/sounds/game-sounds.h"

namespace Common
{
class Customer;
}

namespace Yumvale::PizzaMaking
{
class PizzaMakingTaz : public Component
{
public:
    void EatingAnimationPlay(); // an olive

private:
    Ref<Common::Customer> tazAnimator;
    std::vector<std::string> tapTazAnimationClip;
    std::vector<Common::Voice> tapTazAudioClip; // one for each of them

    void Pressed() override;
    Routine Answer(std::string state, Common::Voice voice, float seconds);

    SCENE(PizzaMakingTaz, FIELDS(tazAnimator, tapTazAnimationClip, tapTazAudioClip), CALLS(EatingAnimationPlay))
};
} // namespace Yumvale::PizzaMaking
