#include "games/pancake/icing-entry.h"

#include "stage/pointer.h"

namespace Yumvale::Pancake
{
void IcingEntry::Frame()
{
    if (IsColor())
        image->color = color;
    if (brushStrategy)
        image->color = painter->PenColor;
    tick->Show(IsColor() ? color == painter->PenColor : brushStrategy && brushStrategy == painter->Brush());
}

void IcingEntry::Tapped()
{
    if (IsColor())
        painter->PenColor = color;
    else if (brushStrategy)
        painter->SetBrush(brushStrategy);
    else
        painter->TextureCleanUp();
}

void IcingEntry::PulledOut(Vec3, Vec3)
{
    Tapped();
    Pointer::HandTo(painter->object);
}

SCENE_TYPE(IcingEntry)
} // namespace Yumvale::Pancake
