// A ball of fire that rises past the maker until it is tapped.
#pragma once

#include "stage/component.h"

namespace Yumvale::Waffle
{
class WaffleFire : public Component
{
public:
    Event<> TouchReceive;

    void HandActivate(bool isActive); // with or without a hand that shows what to do
    void MoveToUpperSide(bool isHand);
    bool HasHand() const { return hand->IsShown(); }

private:
    Ref<Object> hand;

    void Pressed() override;

    SCENE(WaffleFire, FIELDS(hand))
};
} // namespace Yumvale::Waffle
