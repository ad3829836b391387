// Marks the ramen game. It has nothing to manage: the scene tells which station answers which event.
#include "stage/component.h"

namespace Yumvale::Ramen
{
class CookingRamenManager : public Component
{
    LOCAL_SCENE(CookingRamenManager)
};
} // namespace Yumvale::Ramen
