// Washes the bubbles off the table.
#pragma once

#include "games/cafe/table-tool.h"
#include "stage/drawing.h"

namespace Yumvale::DodozedAzer
{
class Spray : public TableTool
{
public:
    bool IsClean() const { return isClean && !isHeld; }

private:
    Ref<Particles> water; // at the nozzle
    int bubbleCount = 0;  // that there were
    bool isClean = false;

    void Enabled() override;
    Ref<Object> DirtBy(Vec2 place) const override;
    void Taken() override;
    void Dragged() override;
    void Missed() override;
    void CheckBubbles();

    SCENE(Spray, FROM(TableTool), FIELDS(water))
};
} // namespace Yumvale::DodozedAzer
