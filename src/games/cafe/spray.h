// Washes the bubbles off the table.
#pragma once

#include "stage/drawing.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::DodozedAzer
{
class DiningTable;

class Spray : public Common::Carried
{
public:
    bool IsClean() const; // the last few bubbles go by themselves

private:
    Ref<DiningTable> table;
    Ref<Particles> water; // at the nozzle
    int bubbleCount = 0;  // that there were

    void Enabled() override { bubbleCount = 0; }
    void Taken() override;
    void Dragged() override;
    Common::Stroke StrokeThere() const override { return Common::Stroke::Rubbed(1, {1, 0.3f}, 2); }
    bool Used() override { return false; }
    void Missed() override;

    SCENE(Spray, FROM(Carried), FIELDS(table, water))
};
} // namespace Yumvale::DodozedAzer
