/*
 * Keeps apart what the jar shall hold and when it moves: Fill stores colour and level, and Flow
 * glides there. Each Take uses up one group of pieces, and at throws when none is left.
 */
#include "games/cafe/mixer.h"

namespace Yumvale::DodozedAzer
{
void Mixer::Take(const Sprite& food, Color color)
{
    Ref<Object> group = foods.at(taken++);
    for (const Ref<Picture>& piece : group->GetAllInChildren<Picture>(true))
    {
        piece->sprite = food;
        piece->color = color;
    }
    group->Show();
}

void Mixer::Fill(Color newDrink, float newLevel)
{
    drink = newDrink;
    level = newLevel;
}

void Mixer::Flow(float seconds)
{
    // An empty jar is tinted at once, or the drink would rise in its former colour.
    bool isEmpty = surface->LocalPosition() == bottom;
    for (const Ref<Renderer>& shown : juiceColorSprite)
        shown->TintTo(drink, isEmpty ? 0 : seconds);
    // Counted from the bottom, not from the present level: 0.8 of a depth of 2.05 is 1.64 up.
    surface->MoveLocalTo(bottom + Vec3(0, depth * level, 0), seconds).Ease(Ease::InOutSine);
}

SCENE_TYPE(Mixer)
} // namespace Yumvale::DodozedAzer
