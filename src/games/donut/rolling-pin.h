// Rolls the dough flat: a finger rubs it up and down, and wherever that comes down on the board, the pin comes along.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::DonutMaking
{
class RollingPin : public Component
{
public:
    void Enter(); // with the dough and its board
    bool IsDone() const { return isDone; }

private:
    Ref<Object> roti, rollingPinDown; // the dough, the board
    Sprite rotiOvalShape;             // once it was rolled over
    float least = -2.2f, most = 1.8f; // how far it goes, down and up: it stays in the view
    float flat = 1.5f;                // the dough's scale when it is done
    Sound itemIn, rollingAC;

    Vec2 offset{0, 0}; // from the finger
    float countedFrom = 0, totalDistanceTraveled = 0;
    bool isDragging = false, isDone = false;
    Routine byItself;

    void Frame() override;
    void Pressed() override;
    void Dragged() override;
    void Released() override;
    void Tapped() override;
    void RollTo(float y);
    Routine RollAcross(); // for a child who only taps
    void Roll(float distance);
    std::optional<Vec2> FurtherEnd() const; // of its way
    void Leave();

    SCENE(RollingPin, FIELDS(roti, rollingPinDown, rotiOvalShape, least, most, flat, itemIn, rollingAC))
};
} // namespace Yumvale::DonutMaking
