#include "games/park/layers.h"

#include "services/sound-manager.h"

namespace Yumvale::Park
{
SCENE_TYPE(LayerHolder)
SCENE_TYPE(SoftGround)
SCENE_TYPE(SetLayerOnStart)

void SoftGround::Splash(Vec2 place) const
{
    CopyShown(splash.Original(), Vec3(place, object.Position().z));
    Pomerix::GameUtilities::SoundManager::instance->PlaySfxSound(splashSound);
}

void SetLayerOnStart::Created()
{
    Ref<SortingGroup> group = Get<SortingGroup>();
    group->sortingLayer = layer;
    Vec2 place(object.Position());
    group->order = Constant::MapZ(place.y - above);
    object.SetPosition(Vec3(place, Constant::Map(place.y - above)));
}
} // namespace Yumvale::Park
