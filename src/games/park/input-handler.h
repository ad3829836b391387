// Hands each finger to the first free thing under it, so that many of them can carry things at once. What a finger does
// on the canvas is none of its business.
#pragma once

#include "games/park/base-state.h"

struct Hit;
struct Touch;

namespace Yumvale::Park
{
class InputHandler : public Component
{
public:
    static inline Ref<InputHandler> instance;

    void HandTo(const Touch& touch, BaseState& thing); // which has just been made for that finger

private:
    struct TouchHolder
    {
        int touchId;
        Ref<BaseState> touchedObject;
    };
    std::vector<TouchHolder> touches; // the fingers that hold something

    void Created() override { instance = *this; }
    void Frame() override;
    void Take(const Touch& touch, BaseState& thing);
    bool TakeIfFree(const Touch& touch, const Hit& hit);
    void HandleTouchBegan(const Touch& touch);
    void HandleTouchMoved(const Touch& touch);
    void HandleTouchEnded(const Touch& touch);
    Ref<BaseState> HeldBy(const Touch& touch) const;
    bool IsHeld(const Ref<BaseState>& thing) const;

    SCENE(InputHandler)
};
} // namespace Yumvale::Park
