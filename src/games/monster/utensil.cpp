#include "games/monster/utensil.h"

#include "games/monster/drag-food-controller.h"

namespace Yumvale::RadararEdiziz
{
void Utensil::MoveToRight()
{
    object.SetScale(0);
    object.ScaleTo(1, 0.5f).Ease(Ease::OutBack);
    foods.clear();
}

Ref<Object> Utensil::Top() const
{
    if (foods.empty())
        return nullptr;
    return foods.back()->object;
}

void Utensil::MoveDown(float distance, float seconds)
{
    for (const auto& food : foods)
        food->object.MoveBy({0, -distance, 0}, seconds).Ease(Ease::InQuad);
}

SCENE_TYPE(Utensil)
} // namespace Yumvale::RadararEdiziz
