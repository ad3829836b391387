/*
 * Dresses the mixing bowl in the look that is dropped on it. BowlLook hands its element to Select
 * and is destroyed, while the choice stays in selectedBowl, from which Created dresses the bowl
 * again. A defaultBowl replaces that earlier choice.
 */
#include "games/pancake/bowl-look.h"

namespace Yumvale::Pancake
{
void BowlSelector::Created()
{
    if (defaultBowl)
        selectedBowl->value = defaultBowl;
    // Wear reads through the value, so it needs one.
    if (selectedBowl->value)
        Wear();
}

void BowlSelector::Wear()
{
    frontRenderer->sprite = selectedBowl->value->bottom;
    backRenderer->sprite = selectedBowl->value->top;
}

void BowlSelector::Select(Ref<BowlElement> bowl)
{
    selectedBowl->value = std::move(bowl);
    Wear();
    place->Hide();
    frontRenderer->object.Show();
    backRenderer->object.Show();
    object.PunchScale(Vec3(0.12f, 0.12f, 0), 0.5f, 6);
    Raise(bowlSelectedEvent);
}

bool BowlLook::Used()
{
    Ref<BowlSelector> bowl = DroppedOn<BowlSelector>(object);
    if (!bowl)
        return false;
    bowl->Select(element);
    Destroy(object);
    return true;
}

SCENE_TYPE(BowlSelector)
SCENE_TYPE(BowlLook)
} // namespace Yumvale::Pancake
