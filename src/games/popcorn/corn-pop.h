// A kernel in the hot machine: a tap lets it pop.
#pragma once

#include "stage/component.h"

namespace Yumvale::Popcorn
{
class CornPop : public Component
{
public:
    bool IsPopped() const { return isPopped; }

private:
    std::vector<Sprite> randomPopCornSprite; // one of them
    bool isPopped = false;

    void Pressed() override;

    SCENE(CornPop, FIELDS(randomPopCornSprite))
};
} // namespace Yumvale::Popcorn
