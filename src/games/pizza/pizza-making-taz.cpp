/*
 * Makes the baker answer touches and olives with an animation and a voice, one answer at a time.
 * The collider doubles as the busy mark: Answer switches it off until the time is over, and
 * EatingAnimationPlay does nothing meanwhile.
 */
#include "games/pizza/pizza-making-taz.h"

#include "stage/physics.h"
#include "toolkit/customers/customer.h"

namespace Yumvale::PizzaMaking
{
void PizzaMakingTaz::Pressed()
{
    size_t which = size_t(RandomInt(0, int(tapTazAnimationClip.size())));
    // One index serves both lists, so they must be equally long and not empty.
    Answer(tapTazAnimationClip.at(which), tapTazAudioClip.at(which), 1.5f);
}

void PizzaMakingTaz::EatingAnimationPlay()
{
    if (Get<Collider>()->IsOn())
        Answer("Eating", Common::Voice::Eats, 2);
}

// Until then he hears nothing else.
Routine PizzaMakingTaz::Answer(std::string state, Common::Voice voice, float seconds)
{
    // The state is held by value, since this routine outlives the call that passed it.
    Get<Collider>()->SwitchOff();
    tazAnimator->Say(voice);
    tazAnimator->Play(state);
    co_await Seconds(seconds);
    Get<Collider>()->SwitchOn();
}

SCENE_TYPE(PizzaMakingTaz)
} // namespace Yumvale::PizzaMaking
