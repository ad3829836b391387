// On the list beside the plate: a colour for the icing, a nib for it, or the sponge that wipes the plate clean.
// Who pulls a colour out of the list draws with it as well.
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
    Ref<Object> tick; // while it is chosen

    bool IsColor() const { return color.a > 0; }
    void FirstFrame() override { painter = FindAny<TexturePainter2D>(); }
    void Frame() override;
    void Tapped() override;
    void PulledOut(Vec3 centre, Vec3 size) override;

    SCENE(IcingEntry, FROM(ListEntry), FIELDS(color, brushStrategy, tick))
};
} // namespace Yumvale::Pancake
