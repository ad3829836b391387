/*
 * Passes each pouring on to the donut with the place it lands: one bottle gives its contents, the
 * other the sprite of its stream.
 */
#include "games/donut/donut-bottles.h"

#include "games/donut/donut.h"

namespace Yumvale::DonutMaking
{
void DragableRotableSouceBtl::PourOn(Donut& donut, Vec2 at) { donut.SouceCollide(at, Contents()); }

void DragableRotatableBtlDonut::PourOn(Donut& donut, Vec2 at) { donut.SprinkleCollide(at, stream->sprite); }

SCENE_TYPE(DragableRotableSouceBtl)
SCENE_TYPE(DragableRotatableBtlDonut)
} // namespace Yumvale::DonutMaking
