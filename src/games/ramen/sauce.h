// A sauce bottle: let go over the pot it pours itself into the soup; anywhere else it falls.
#pragma once

#include "games/ramen/seasoning-item.h"

class Animation;

namespace Yumvale::Ramen
{
class Sauce : public SeasoningItem
{
public:
    Ref<SauceElement> element;
    void FallDown(); // when it has been emptied

private:
    std::string startAnimStateName; // it pours
    float addSauceDelay = 1;        // from then until the soup changes
    Ref<Animation> animator;
    Vec3 pouringPositionLS{0};
    Ref<GameEvents> sauceRejectEvent, sauceGettingReadyForAddingEvent;
    Sound pourClip;
    bool isFallingDown = false;

    bool Used() override;
    void Missed() override;
    Routine Pour();

    SCENE(Sauce, FROM(SeasoningItem),
          FIELDS(element, startAnimStateName, addSauceDelay, animator, pouringPositionLS, sauceRejectEvent,
                 sauceGettingReadyForAddingEvent, pourClip),
          CALLS(FallDown))
};
} // namespace Yumvale::Ramen
