#include "games/park/layers.h"

namespace Yumvale::Park
{
SCENE_TYPE(LayerHolder)
SCENE_TYPE(SetLayerOnStart)

void SetLayerOnStart::Created()
{
    Ref<SortingGroup> group = Get<SortingGroup>();
    group->sortingLayer = layer;
    Vec2 place(object.Position());
    group->order = Constant::MapZ(place.y - above);
    object.SetPosition(Vec3(place, Constant::Map(place.y - above)));
}
} // namespace Yumvale::Park
