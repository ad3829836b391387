/*
 * Changes the pictures of one place on a skewer as food is dropped, sauced, oiled, roasted and
 * sprinkled. FoodDrag hands over both its raw and its roasted look at the drop, and SpriteRoast
 * later swaps to the second.
 */
#include "games/barbecue/skew-food.h"

#include "games/barbecue/sounds.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/pouring/grains.h"

namespace Yumvale::BBQ
{
void SkewFood::ReplaceFood(Sprite rawSprite, Sprite roastedSprite)
{
    food->sprite = shape->sprite = rawSprite;
    rostFood = roastedSprite;
    PlayCommonSoundSpecific(Clip::DragRight);
    object.PunchScale({0.15f, 0.15f, 0}, 0.3f);
}

void SkewFood::AddKetchap(Color colorHexa)
{
    ketchap->color = colorHexa;
    SoakIn(*ketchap, 0.85f); // a trace of it stays to the last bite
    isSauced = true;
}

void SkewFood::AddOil() { SoakIn(*oil, 0); }

void SkewFood::SoakIn(Picture& layer, float upTo)
{
    constexpr float seconds = 10;
    // Full strength comes first, so a new coat starts afresh whatever was left of the last. For
    // oil this alpha is also what Oil() reports: 1 just after the brush, 0 ten seconds later.
    layer.color.a = 1;
    layer.FadeTo(upTo, seconds).Ease(Ease::InCubic);
}

void SkewFood::SpriteRoast()
{
    food->sprite = shape->sprite = rostFood;
    ketchap->sprite = glaze;
    After(5, [this] { oil->FadeTo(0, 1); });
}

void SkewFood::AddSprincle(Color sprColor)
{
    sprinkles->Grow(sprColor);
    isSprinkled = true;
}

bool FoodDrag::Used()
{
    Ref<SkewFood> place = Common::DroppedNear<SkewFood>(object);
    if (!place)
        return false;
    place->ReplaceFood(Raw(), rosted);
    Destroy(object);
    return true;
}

SCENE_TYPE(SkewFood)
SCENE_TYPE(FoodDrag)
} // namespace Yumvale::BBQ
