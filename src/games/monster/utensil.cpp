#include "games/monster/utensil.h"

namespace Yumvale::RadararEdiziz
{
void Utensil::MoveToRight()
{
    object.SetScale(0);
    object.ScaleTo(1, 0.5f).Ease(Ease::OutBack);
}

SCENE_TYPE(Utensil)
} // namespace Yumvale::RadararEdiziz
