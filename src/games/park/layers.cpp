#include "games/park/layers.h"

namespace Yumvale::Park
{
SCENE_TYPE(LayerHolder)
SCENE_TYPE(SetLayerOnStart)

void SetLayerOnStart::Created()
{
    Ref<SortingGroup> group = Get<SortingGroup>();
    group->sortingLayer = layer;
    group->order = Constant::MapZ(object.Position().y);
}
} // namespace Yumvale::Park
