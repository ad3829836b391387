#include "games/barbecue/bottles.h"

#include "games/barbecue/skew-food.h"

namespace Yumvale::BBQ
{
void KetchapBBQ::Fill(Color ketchapColor)
{
    Get<Picture>()->color = object.GetInChildren<Particles>(true)->color = ketchapColor;
}

bool KetchapBBQ::Poured(Object& onto, Vec2)
{
    Ref<SkewFood> food = onto.Get<SkewFood>();
    if (food)
        food->AddKetchap(Contents());
    return bool(food);
}

// Of a mixture: any of its colours.
Color SprinkleCollision::NextColor() const
{
    const std::vector<Color>& mixed = stream->colors;
    return mixed.empty() ? Contents() : OneOf(mixed);
}

bool SprinkleCollision::Poured(Object& onto, Vec2)
{
    Ref<SkewFood> food = onto.Get<SkewFood>();
    if (food)
        food->AddSprincle(NextColor());
    return bool(food);
}

SCENE_TYPE(KetchapBBQ)
SCENE_TYPE(SprinkleCollision)
} // namespace Yumvale::BBQ
