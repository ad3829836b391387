// The bottle of sauce beside the salt: shaken over the food, it leaves splashes that are eaten along.
#pragma once

#include "stage/pointer.h"
#include "toolkit/pouring/pourer.h"

namespace Yumvale::RadararEdiziz
{
class NewDragSalt : public Common::Pourer
{
private:
    Template<> souceOnTopping;
    float delayTime = 2; // seconds over the food before each splash
    int mostDrops = 4;   // each time that it is taken up
    int totalDrop = 0;
    std::optional<double> contact; // since then

    void WidgetDown(PointerEvent&) override { Pointer::HandTo(object); }
    void Taken() override;
    void Missed() override;
    bool Poured(Object& onto, Vec2 at) override;
    Object& CreateSouceAtPosition(Object& food);

    SCENE(NewDragSalt, FROM(Pourer), FIELDS(souceOnTopping, delayTime, mostDrops))
};
} // namespace Yumvale::RadararEdiziz
