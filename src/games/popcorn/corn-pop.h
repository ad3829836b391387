// A kernel in the hot machine: it hops about, and a finger lets it pop, which sets off those beside it.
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
    bool isPopped = false;

    void FirstFrame() override { Rattle(); }
    void Pressed() override;
    void PointerOver() override; // of those that lie close together small hands don't tap one by one
    void SetOffNeighbours();
    Routine Rattle();

    SCENE(CornPop, FIELDS(randomPopCornSprite))
};
} // namespace Yumvale::Popcorn
