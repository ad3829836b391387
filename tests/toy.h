// What the scene "Playground" is full of; every test may play there.
#pragma once

#include "stage/component.h"
#include "stage/pointer.h"

// Goes with the finger and counts taps.
class Toy : public Component
{
public:
    int taps = 0;

private:
    void Dragged() override { object.SetPosition(Pointer::World()); }
    void Tapped() override { ++taps; }

    LOCAL_SCENE(Toy)
};
