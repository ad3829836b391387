#include "games/donut/donut-bottles.h"

#include "games/donut/donut.h"

namespace Yumvale::DonutMaking
{
bool DragableRotableSouceBtl::Poured(Object& onto, Vec2 at)
{
    Ref<Donut> donut = onto.Get<Donut>();
    if (donut)
        donut->SouceCollide(at, Contents());
    return bool(donut);
}

bool DragableRotatableBtlDonut::Poured(Object& onto, Vec2 at)
{
    Ref<Donut> donut = onto.Get<Donut>();
    if (donut)
        donut->SprinkleCollide(at, stream->sprite);
    return bool(donut);
}

SCENE_TYPE(DragableRotableSouceBtl)
SCENE_TYPE(DragableRotatableBtlDonut)
} // namespace Yumvale::DonutMaking
