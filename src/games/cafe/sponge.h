// Wipes the crumbs off the table. Wherever it rubs, it leaves bubbles.
#pragma once

#include "games/cafe/table-tool.h"
#include "stage/drawing.h"

namespace Yumvale::DodozedAzer
{
class Sponge : public TableTool
{
public:
    bool IsMessyDrag() const; // the crumbs are gone, and it is back

private:
    Ref<Particles> foam;
    Vec2 lastBubble{0, 0};

    Ref<Object> DirtBy(Vec2 place) const override;
    void Taken() override;
    void Dragged() override;
    void Missed() override;

    SCENE(Sponge, FROM(TableTool), FIELDS(foam))
};
} // namespace Yumvale::DodozedAzer
