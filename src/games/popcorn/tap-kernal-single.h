// A kernel on the corn cob: a tap lets it jump into the bowl below, and so does a finger that strokes it.
#pragma once

#include "stage/component.h"

namespace Yumvale::Popcorn
{
class TapKernalSingle : public Component
{
public:
    void kernalDrop(); // also once more, from where it lies
    bool HasDropped() const { return hasDropped; }

private:
    float bowlHeight = -2.5f; // in the world
    bool hasDropped = false;

    void Pressed() override;
    void PointerOver() override;

    SCENE(TapKernalSingle, FIELDS(bowlHeight))
};
} // namespace Yumvale::Popcorn
