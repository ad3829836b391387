// A kernel in the hot machine: it hops about, and a finger lets it pop. Off until the machine is hot.
#pragma once

#include "stage/component.h"

namespace Yumvale::Popcorn
{
class CornPop : public Component
{
public:
    void Pop();
    bool IsPopped() const { return isPopped; }

private:
    std::vector<Sprite> randomPopCornSprite; // one of them
    float leapsTo = 2.6f;                    // in the world: above all that lies there
    float reach = 2.9f;                      // from the machine's middle, where it may land
    bool isPopped = false;

    void FirstFrame() override { Rattle(); }
    void Pressed() override;
    void PointerOver() override; // of those that lie close together small hands don't tap one by one
    Routine Rattle();
    Routine Leap();

    SCENE(CornPop, FIELDS(randomPopCornSprite, leapsTo, reach))
};
} // namespace Yumvale::Popcorn
