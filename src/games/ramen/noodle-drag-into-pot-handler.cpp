#include "games/ramen/noodle-drag-into-pot-handler.h"

#include "games/ramen/noodle-pot.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::Ramen
{
bool NoodleDragIntoPotHandler::Used()
{
    Ref<NoodlePot> pot = DroppedNear<NoodlePot>(object);
    if (!pot)
        return false;
    pot->OnNoodleDropped();
    object.Hide();
    return true;
}

SCENE_TYPE(NoodleDragIntoPotHandler)
} // namespace Yumvale::Ramen
