// The customer of the cupcake game, whoever it is.
#pragma once

#include "toolkit/customers/customer.h"

namespace Yumvale::CupCake
{
class EattingTobble : public Component
{
public:
    Tween WalkTo(const Object& place, float seconds);
    void PlayThinkAnimation(); // of a cupcake
    void PlayIdleAnimation() { who->Play("Idle"); }
    void Admire(); // the cupcake that it has wished for
    void HideThought() { thinkbubble->Hide(); }
    void OpenMouth(bool open); // for a bite that comes
    void PlayEattingAnimation();
    bool IsEating() const { return eating.IsWaiting(); }

    Ref<Common::Customer> who;
    Ref<Object> mouth;

private:
    Ref<Object> thinkbubble, thought; // and where that shows what it is of
    DelayedCall eating;

    void Pressed() override { who->Tickle(); }

    SCENE(EattingTobble, FIELDS(who, mouth, thinkbubble, thought))
};
} // namespace Yumvale::CupCake
