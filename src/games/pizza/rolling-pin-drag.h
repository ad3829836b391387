// The rolling pin: up and down it goes, and the dough grows under it. A finger anywhere on its way takes it along.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::PizzaMaking
{
class Rolling_pin_drag : public Component
{
public:
    Routine Roll(); // until the dough is full

private:
    Ref<Object> flat_doe;
    Ref<Picture> flat_doe_shadow; // the flatter it lies, the less is seen of that
    float reach = 4;              // above where it lies at first
    float needed = 13.6f;         // units up and down until the dough is full
    float rolled = 0;
    float offset = 0, lowest = 0;
    Routine byItself;

    void Frame() override;
    void Pressed() override;
    void Dragged() override;
    void Released() override { Turn(false); }
    void Tapped() override;

    void RollTo(float y);
    Routine RollAcross(); // for a child who only taps
    void Grow();
    std::optional<Vec2> FurtherEnd() const; // of its way
    void Turn(bool turns);

    SCENE(Rolling_pin_drag, FIELDS(flat_doe, flat_doe_shadow, reach, needed))
};
} // namespace Yumvale::PizzaMaking
