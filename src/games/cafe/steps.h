// Whoever leads the child through something in the café. Each step shows the hint hand and goes on when it is done:
//
//     co_await Enter(toaster);
//     co_await Tap(toaster);
//     co_await Carry(plate, diningTable);
//     co_await Leave(toaster);
#pragma once

#include "games/cafe/audio-clip-so.h"

namespace Yumvale::DodozedAzer
{
class Steps : public Component
{
protected:
    // From beyond the nearer edge of the view to where the thing stands in the scene data, and out there again.
    Routine Enter(Ref<Object> thing);
    Routine Leave(Ref<Object> thing);

    Routine Tap(Ref<Object> thing);                        // one with a collider
    Routine TapOneOf(std::vector<Ref<Object>> things);     // which, tells `tapped`
    Routine Carry(Ref<Object> thing, Ref<Object> to);      // both with colliders; it stays where it was let go
    Routine Animate(Ref<Object> thing, std::string state); // once through

    Ref<Object> tapped;
};

// Small hands don't aim: near enough is on it.
bool LiesOn(const Object& thing, const Object& target);
} // namespace Yumvale::DodozedAzer
