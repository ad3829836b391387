// Carries a dough from the list to the noodle machine.
#include "games/ramen/ghost.h"

namespace Yumvale::Ramen
{
class NoodleBaseDragHandler : public Ghost
{
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;

    Sprite Chosen() override { return Keep(selectedNoodleBase); }

    LOCAL_SCENE(NoodleBaseDragHandler, FROM(Ghost), FIELDS(selectedNoodleBase))
};
} // namespace Yumvale::Ramen
