// On the list beside the plate: a colour for the icing, a nib for it, or the sponge that wipes the plate clean.
// A tap on a colour or a nib shows on the rim what it is for, and who pulls a colour out of the list draws with it.
#pragma once

#include "games/pancake/pancake-elements.h"
#include "toolkit/painting/texture-painter.h"

namespace Yumvale::Pancake
{
class IcingEntry : public ListEntry
{
private:
    Ref<TexturePainter2D> painter;
    Color color{0, 0, 0, 0}; // clear: it is no colour
    Ref<BrushStrategyBase> brushStrategy;
    Ref<Object> tick;            // while it is chosen
    Vec2 rim{2.75f, 2.15f};      // of the plate, around its middle
    static inline int shown = 0; // pieces of it

    bool IsColor() const { return color.a > 0; }
    void FirstFrame() override { painter = FindAny<TexturePainter2D>(); }
    void Frame() override;
    void Choose();
    void ShowOnRim();
    void Tapped() override;
    void PulledOut(Vec3 centre, Vec3 size) override;

    SCENE(IcingEntry, FROM(ListEntry), FIELDS(color, brushStrategy, tick, rim))
};
} // namespace Yumvale::Pancake
