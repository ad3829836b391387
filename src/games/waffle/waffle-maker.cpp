/*
 * Dresses the maker in the chosen shape, takes the batter and hands over the baked waffle, whose
 * look follows from the stored Shape and ColorType; so Match and FillLiquid must come before
 * OpenOnWaffle.
 */
#include "games/waffle/waffle-maker.h"

#include "games/waffle/waffle.h"

namespace Yumvale::Waffle
{
void WaffleMaker::Match(ENUM::Shape shape)
{
    auto chosen = std::ranges::find(waffleShapes, shape, &WaffleShape::shape);
    if (chosen == waffleShapes.end())
        return;
    // Only the first shape opens the lid; a later one just swaps the plates.
    if (!HasShape())
        anim->Play("Open");
    Shape = shape;
    upperSp->sprite = chosen->upper;
    upperSp->object.PunchScale({0.12f, 0.12f, 0}, 0.3f);
    lowerSp->sprite = chosen->lower;
    waffle->Get<Picture>()->sprite = mould->sprite = chosen->batter;
}

void WaffleMaker::FillLiquid(const Batter& batter)
{
    ColorType = batter.colorType;
    anim->Play("Filled"); // the butter is below the batter
    waffle->Pour(batter.color, batter.bits);
}

void WaffleMaker::OpenOnWaffle()
{
    anim->Play("Open");
    waffle->Bake(Baked(waffleShapes, Shape, ColorType));
}

SCENE_TYPE(WaffleMaker)
} // namespace Yumvale::Waffle
