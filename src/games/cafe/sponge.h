// Wipes the crumbs off the table. Wherever it rubs, it leaves bubbles.
#pragma once

#include "stage/drawing.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::DodozedAzer
{
class DiningTable;

class Sponge : public Common::Carried
{
public:
    bool IsMessyDrag() const; // the crumbs are gone, and it is back

private:
    Ref<DiningTable> table; // that it wipes
    Ref<Particles> foam;
    Vec2 lastBubble{0, 0};

    void Frame() override;
    void Taken() override;
    void Dragged() override;
    Common::Stroke StrokeThere() const override { return Common::Stroke::Rubbed(1, {1, 0.3f}, 2); }
    bool Used() override { return false; }
    void Missed() override;

    SCENE(Sponge, FROM(Carried), FIELDS(table, foam))
};
} // namespace Yumvale::DodozedAzer
