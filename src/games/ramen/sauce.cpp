/*
 * Pours a bottle that was let go over the pot. Used finds the pot and starts Pour, which moves the
 * bottle, plays its animation and then hands it to the collector.
 */
#include "games/ramen/sauce.h"

#include "games/ramen/sprinkle-collector.h"
#include "stage/animation.h"

namespace Yumvale::Ramen
{
bool Sauce::Used()
{
    collector = PotBelow();
    if (collector)
        Pour();
    return bool(collector);
}

Routine Sauce::Pour()
{
    Raise(sauceGettingReadyForAddingEvent);
    collector->Choose(element); // the child may go on before it is in
    co_await Whole().MoveLocalTo(pouringPositionLS, 0.5f).Ease(Ease::OutSine);
    animator->Play(startAnimStateName);
    co_await RealSeconds(addSauceDelay);
    PlayVaried(pourClip, 1);
    collector->AddSauce(*this);
}

void Sauce::Missed()
{
    FallDown();
    Raise(sauceRejectEvent);
}

void Sauce::FallDown()
{
    // Only the first call makes it fall, whether it comes from Missed or from outside.
    if (!std::exchange(isFallingDown, true))
        SeasoningItem::Missed();
}

SCENE_TYPE(Sauce)
} // namespace Yumvale::Ramen
