/*
 * A press tickles the customer and keeps the collider off for three seconds, so that quick taps
 * can't pile up.
 */
#include "games/baking/kip-animation.h"

#include "toolkit/customers/customer.h"

namespace Yumvale::CakeMaking
{
void KipAnimation::Pressed()
{
    col->SwitchOff();
    Get<Common::Customer>()->Tickle();
    After(3, [this] { ColTrue(); });
}

SCENE_TYPE(KipAnimation)
} // namespace Yumvale::CakeMaking
