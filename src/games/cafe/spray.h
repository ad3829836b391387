// Washes the bubbles off the table.
#pragma once

#include "stage/drawing.h"
#include "toolkit/carrying.h"

namespace Yumvale::DodozedAzer
{
class DiningTable;

class Spray : public Common::Carried
{
public:
    bool IsClean() const { return isClean; }

private:
    Ref<DiningTable> table;
    Ref<Particles> water; // at the nozzle
    int bubbleCount = 0;  // that there were
    bool isClean = false;

    void Enabled() override;
    void Taken() override;
    void Dragged() override;
    bool Used() override { return false; }
    void Missed() override;
    bool CheckBubbles() const;

    SCENE(Spray, FROM(Carried), FIELDS(table, water))
};
} // namespace Yumvale::DodozedAzer
