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
    void FallDown();

private:
    std::string startAnimStateName; // it pours
    float addSauceDelay = 1;        // from then until the soup changes
    Ref<Animation> animator;
    Vec3 pouringPositionLS{0};
    Ref<GameEvents> mouseDownOnSauceEvent, mouseUpFromSauceEvent, sauceRejectEvent, sauceGettingReadyForAddingEvent;
    Sound pourClip;
    bool isFallingDown = false, isSelected = false;

    void Enabled() override;
    void Pressed() override;
    void Released() override;
    void Touched(const Contact& contact) override;
    void Parted(const Contact& contact) override;
    void Pour();

    SCENE(Sauce, FROM(SeasoningItem),
          FIELDS(element, startAnimStateName, addSauceDelay, animator, pouringPositionLS, mouseDownOnSauceEvent,
                 mouseUpFromSauceEvent, sauceRejectEvent, sauceGettingReadyForAddingEvent, pourClip),
          CALLS(FallDown))
};
} // namespace Yumvale::Ramen
