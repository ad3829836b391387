/*
 * Writes the chosen record into a variable that others read, and raises the event after it, so
 * that listeners find the new choice. A pulled entry also leaves its place and size.
 */
#include "toolkit/lists/element-entries.h"

namespace Yumvale::Ramen
{
void ElementUI::PulledOut(Vec3 centre, Vec3 size)
{
    Select();
    Write(positionWS, centre, "PositionWS is NULL");
    Write(sizeWS, size, "SizeWS is NULL");
    Raise(dragBeginEvent);
}

void BowlSelectionUI::Tapped()
{
    Select();
    Raise(tapEvent);
}

void BowlSelectionUI::PulledOut(Vec3 centre, Vec3 size)
{
    if (!dragBeginEvent) // nothing goes with the finger: it is chosen as well
        return Tapped();
    // These two may be unset without a word in the log, unlike those that go through Write().
    if (uIPositionWS)
        uIPositionWS->value = centre;
    if (uISizeWS)
        uISizeWS->value = size;
    Select();
    Raise(dragBeginEvent);
}

SCENE_TYPE(SauceElement)
SCENE_TYPE(BowlElement)
SCENE_TYPE(SauceElementVariableSO)
SCENE_TYPE(BowlElementVariableSO)
SCENE_TYPE(ElementUI)
SCENE_TYPE(BowlSelectionUI)
SCENE_TYPE(SauceSelectorUI)
} // namespace Yumvale::Ramen
