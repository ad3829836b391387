/*
 * Brings the tool to the dirt when the finger is on it, or sends it off when called from elsewhere
 * on the table. While it is held or cannot be carried, no dirt is looked for.
 */
#include "games/cafe/table-tool.h"

#include "games/cafe/dining-table.h"
#include "stage/pointer.h"
#include "toolkit/looks/looks.h"

namespace Yumvale::DodozedAzer
{
void TableTool::Frame()
{
    Ref<Object> dirt = canBeCarried && !isHeld ? DirtBy(Pointer::World()) : nullptr;
    if (!dirt)
        return;
    if (Common::BoundsOf(*dirt).Contains(Pointer::World()))
        ComeTo(*dirt);
    else if (!Pointer::HasPressedThing() &&
             Common::IsCalledTo(table->dinningPlate->Get<Collider>()->Bounds(), *Get<Collider>()))
        SendOff();
}

SCENE_TYPE(TableTool)
} // namespace Yumvale::DodozedAzer
