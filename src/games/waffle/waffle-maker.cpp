#include "games/waffle/waffle-maker.h"

#include "games/waffle/waffle.h"

namespace Yumvale::Waffle
{
void WaffleMaker::Match(ENUM::Shape shape, Sprite upper, Sprite lower, Sprite batter)
{
    if (!HasShape())
        anim->Play("Open");
    Shape = shape;
    upperSp->sprite = std::move(upper);
    lowerSp->sprite = std::move(lower);
    waffle->Get<Picture>()->sprite = batter;
    mould->sprite = std::move(batter);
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
