// What cleans the table. A finger on the dirt means it as well; from elsewhere on the table, as beside the car, it goes
// there by itself.
#pragma once

#include "toolkit/fingers/carrying.h"

namespace Yumvale::DodozedAzer
{
class DiningTable;

class TableTool : public Common::Carried
{
protected:
    Ref<DiningTable> table;

    virtual Ref<Object> DirtBy(Vec2 place) const = 0; // none: it has nothing to do
    void Frame() override;

private:
    Common::Stroke StrokeThere() const override { return Common::Stroke::Rubbed(1, {1, 0.3f}, 2); }
    bool Used() override { return false; }

    SCENE(TableTool, FROM(Carried), FIELDS(table))
};
} // namespace Yumvale::DodozedAzer
