// A customer of the café: also shows how right a guess was, and has its face wiped.
#pragma once

#include "toolkit/customers/guest.h"

namespace Yumvale::DodozedAzer
{
class Character : public Common::Guest
{
public:
    void SetSpriteOnThoughtBubble(Sprite dish) { Wish(std::move(dish)); }
    void OffThoughtBubbleWithDelay();
    void PlayCorrectAnimation();
    bool IsPlayingAnimation() const { return IsBusy(); }
    void WipeFace();
    void StopWiping();

private:
    SCENE(Character, FROM(Guest))
};
} // namespace Yumvale::DodozedAzer
