// The bottle of sauce beside the salt: held over the food, it leaves splashes that are eaten along.
#pragma once

#include "stage/pointer.h"
#include "toolkit/pouring/pourer.h"

namespace Yumvale::RadararEdiziz
{
class NewDragSalt : public Common::Pourer
{
private:
    Template<> souceOnTopping;
    int mostDrops = 4; // each time that it is taken up
    int totalDrop = 0;

    void WidgetDown(PointerEvent&) override { Pointer::HandTo(object); }
    void Taken() override;
    void Missed() override;
    bool Poured(Object& onto, Vec2 at) override;

    SCENE(NewDragSalt, FROM(Pourer), FIELDS(souceOnTopping, mostDrops))
};
} // namespace Yumvale::RadararEdiziz
