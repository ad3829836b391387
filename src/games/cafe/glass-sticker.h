// A scoop or a sticker for the glass. There is room for one of each: the next one takes its place, and it jumps off.
#pragma once

#include "games/cafe/drag-food.h"

namespace Yumvale::DodozedAzer
{
class GlassSticker : public DragFood
{
private:
    std::string place; // which part of the glass it is

    Routine Use(Ref<Object> glass) override;

    SCENE(GlassSticker, FROM(DragFood), FIELDS(place))
};
} // namespace Yumvale::DodozedAzer
