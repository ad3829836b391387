/*
 * Sets the painter's colour or brush, or wipes the plate, whichever the entry stands for. A colour
 * counts before a brush, and an entry with neither wipes. Frame reads the painter's state again
 * each time, so ticks follow a choice made through another entry.
 */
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
    Choose();
    // A stroke after wiping would mark the plate again.
    if (IsColor() || brushStrategy)
        ShowOnRim();
}

void IcingEntry::ShowOnRim()
{
    constexpr int steps = 18;
    constexpr float apart = 50, length = 30; // degrees, from below to the left
    // The first piece runs from 250 to 220 degrees and the second from 200 to 170, which leaves 20
    // between them. The count is shared by all entries.
    float from = 250 - apart * float(shown++);
    std::vector<Vec2> way;
    for (int i = 0; i <= steps; ++i)
    {
        float angle = (from - length * float(i) / steps) / degrees;
        way.push_back(Vec2(painter->object.Position()) + rim * Vec2(std::cos(angle), std::sin(angle)));
    }
    painter->Draw(way);
}

void IcingEntry::Choose()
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
    Choose();
    Pointer::HandTo(painter->object);
}

SCENE_TYPE(IcingEntry)
} // namespace Yumvale::Pancake
