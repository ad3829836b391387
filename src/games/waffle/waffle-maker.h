// The waffle maker, which is closed over the batter and opened on the baked waffle.
#pragma once

#include "games/waffle/waffle-bowl.h"
#include "games/waffle/waffle-shape.h"

namespace Yumvale::Waffle
{
class Waffle;

class WaffleMaker : public Component
{
public:
    Ref<Waffle> waffle; // in it, until it is served
    Ref<Object> spoonPlace, openLid;
    ENUM::Color ColorType = ENUM::Color::None;
    ENUM::Shape Shape = ENUM::Shape::None;

    void Match(ENUM::Shape shape); // puts its plates in
    bool HasShape() const { return Shape != ENUM::Shape::None; }
    void FillLiquid(const Batter& batter);
    void Close() { anim->Play("Close"); }
    void OpenOnWaffle();

private:
    Ref<Animation> anim;
    Ref<Picture> upperSp, lowerSp;
    Ref<Mask> mould; // keeps the butter in it
    std::vector<WaffleShape> waffleShapes;

    void PlaySound(Sound clip) { Common::PlayWithOthers(clip, false, 0); } // for its clips

    SCENE(WaffleMaker, FIELDS(waffle, spoonPlace, openLid, anim, upperSp, lowerSp, mould, waffleShapes),
          CALLS(Match, PlaySound))
};
} // namespace Yumvale::Waffle
