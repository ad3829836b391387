// The fresh noodles on their plate, to be dragged into the pot.
#pragma once

#include "games/ramen/ramen-elements.h"
#include "stage/physics.h"

namespace Yumvale::Ramen
{
class NoodleDragIntoPotHandler : public Component
{
private:
    Ref<Object> noodlePlate;
    Ref<Picture> noodle;
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;
    Ref<GameEvents> dragBeginEvent, dragEndEvent;
    Vec2 dragOffset{0, 0};
    Vec3 initialPosition{0};

    void Created() override { initialPosition = object.Position(); }
    void Enabled() override { Tint(*noodle, selectedNoodleBase); }
    void Pressed() override;
    void Dragged() override;
    void Released() override;

    SCENE(NoodleDragIntoPotHandler, FIELDS(noodlePlate, noodle, selectedNoodleBase, dragBeginEvent, dragEndEvent))
};
} // namespace Yumvale::Ramen
