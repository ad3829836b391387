// An entry of a side list. Pulled out it hangs on the finger; some can also be tapped.
#pragma once

#include "games/waffle/waffle-assets.h"
#include "toolkit/lists/list-entry.h"

namespace Yumvale::Waffle
{
class WaffleScrollItem : public Common::ListEntry
{
public:
    Event<const Thrown&> ThrowRespone;

private:
    Color imgColor;
    Sprite sp1, sp2; // the parts of a bottle, or the shaped batter and the maker's lower plate
    ENUM::Shape shape = ENUM::Shape::None;
    ENUM::Color colorType = ENUM::Color::None;

    void Tapped() override;
    void PulledOut(Vec3 centre, Vec3) override { Throw(centre, true); }
    void Throw(Vec2 place, bool isHeld);

    SCENE(WaffleScrollItem, FROM(ListEntry), FIELDS(imgColor, sp1, sp2, shape, colorType))
};
} // namespace Yumvale::Waffle
