// A scoop or a sticker for the glass. There is room for one of each: the next one takes its place, and it jumps off.
#pragma once

#include "games/cafe/audio-clip-so.h"
#include "games/cafe/drag-food.h"

namespace Yumvale::DodozedAzer
{
class GlassSticker : public DragFood
{
private:
    std::string place; // which part of the glass it is
    Clip dropAudio = Clip::stickerdropAudio;

    Routine Use(Ref<Object> glass) override;

    SCENE(GlassSticker, FROM(DragFood), FIELDS(place, dropAudio))
};
} // namespace Yumvale::DodozedAzer
