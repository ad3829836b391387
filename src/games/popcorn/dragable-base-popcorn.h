// What lies about to be played with: it stays wherever a finger puts it.
#pragma once

#include "stage/component.h"

namespace Yumvale::Popcorn
{
class DragableBasePopcorn : public Component
{
protected:
    void Pressed() override;
    void Dragged() override;
    void Released() override;
    void Disabled() override { Released(); }
    virtual void OnBeginDrag() {}
    virtual void OnDragging() {}
    virtual void OnEndDrag() {}

private:
    bool isDragging = false;
    Vec3 offset{0}; // from the finger

    SCENE(DragableBasePopcorn)
};

class WaterBuckekDrag : public DragableBasePopcorn // as wet as it looks, while it is held
{
    void OnBeginDrag() override;
    void OnDragging() override;
    void OnEndDrag() override;

    SCENE(WaterBuckekDrag)
};

class CoinDragable : public WaterBuckekDrag
{
    SCENE(CoinDragable)
};

class ScopeDragable : public WaterBuckekDrag
{
    SCENE(ScopeDragable)
};
} // namespace Yumvale::Popcorn
