/*
 * Hands the colour of what is poured on to the food it falls on. A shaker with a mixture draws a
 * colour for each call.
 */
#include "games/barbecue/bottles.h"

#include "games/barbecue/skew-food.h"

namespace Yumvale::BBQ
{
void KetchapBBQ::Fill(Color ketchapColor)
{
    // One assignment for the bottle's picture and its particles, so that both show the same sauce.
    Get<Picture>()->color = object.GetInChildren<Particles>(true)->color = ketchapColor;
}

void KetchapBBQ::PourOn(SkewFood& food, Vec2) { food.AddKetchap(Contents()); }

// Of a mixture: any of its colours.
Color SprinkleCollision::NextColor() const
{
    const std::vector<Color>& mixed = stream->colors;
    return mixed.empty() ? Contents() : OneOf(mixed);
}

void SprinkleCollision::PourOn(SkewFood& food, Vec2) { food.AddSprincle(NextColor()); }

SCENE_TYPE(KetchapBBQ)
SCENE_TYPE(SprinkleCollision)
} // namespace Yumvale::BBQ
