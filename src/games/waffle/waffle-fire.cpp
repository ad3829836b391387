/*
 * Sends a ball of fire 15 units up in 6.5 seconds and destroys it there; a press ends it sooner
 * and raises TouchReceive, which reaching the top does not.
 */
#include "games/waffle/waffle-fire.h"

#include "games/waffle/waffle-assets.h"

namespace Yumvale::Waffle
{
void WaffleFire::HandActivate(bool isActive)
{
    hand->Show(isActive);
    MoveToUpperSide(isActive);
}

void WaffleFire::MoveToUpperSide(bool isHand)
{
    if (isHand)
        hand->ScaleTo(hand->Scale() * 1.2f, 0.3f).Loop(forever, LoopType::BackAndForth);
    object.MoveYTo(object.Position().y + 15, 6.5f).Then([this] { Destroy(object); });
}

void WaffleFire::Pressed()
{
    PlayCommonSound(Clip::FireOut);
    TouchReceive();
    Destroy(object);
}

SCENE_TYPE(WaffleFire)
} // namespace Yumvale::Waffle
