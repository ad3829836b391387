/*
 * Keeps the stack of food in a utensil from its entry to its exit, with the uppermost at the back
 * of the list.
 */
#include "games/monster/utensil.h"

#include "games/monster/drag-food-controller.h"
#include "stage/widgets.h"

namespace Yumvale::RadararEdiziz
{
void Utensil::MoveToRight()
{
    auto place = Get<Widget>();
    place->SetAnchored({0, place->Anchored().y});
    object.SetScale(0);
    object.ScaleTo(1, 0.5f)
        .Ease(Ease::OutBack)
        .Then([this] { Get<Widget>()->MoveXTo(standsAt, 0.5f).Ease(Ease::Linear); });
    // Emptied at once, not after the entry, which takes a second in all.
    foods.clear();
    isLeaving = false;
}

Ref<Object> Utensil::Top() const
{
    // Never null, so Top doesn't tell whether there is food.
    if (foods.empty())
        return object;
    return foods.back()->object;
}

void Utensil::MoveDown(float distance, float seconds)
{
    isLeaving = true;
    // All tweens end before the next loop moves anything, so the foods start from their final
    // places.
    for (const auto& food : foods)
        food->object.CompleteTweens(); // also of one that has just been let go
    // A food with a parent moves along with it; moved itself as well, a distance of 5 would become
    // 10.
    for (const auto& food : foods)
        if (!food->object.Parent()) // else it goes with the one below
            food->object.MoveBy({0, -distance, 0}, seconds).Ease(Ease::InQuad);
}

SCENE_TYPE(Utensil)
} // namespace Yumvale::RadararEdiziz
