// A side list: slides in from the right edge and offers what the child can take now.
#pragma once

#include "games/waffle/waffle-assets.h"
#include "toolkit/lists/side-list.h"

namespace Yumvale::Waffle
{
class WaffleScroll : public Common::SideList
{
public:
    ENUM::Number id = ENUM::Number::One; // ingredients, bottles, shapes, fruits, stickers

    void Movement(ENUM::Direction dir, float duration); // Left: into view, Right: out of it
    bool IsShown() const { return isIn; }               // nothing can be taken out of one that leaves

private:
    void Created() override;
    void GetResponse(const Thrown& thrown);

    SCENE(WaffleScroll, FROM(SideList), FIELDS(id))
};
} // namespace Yumvale::Waffle
