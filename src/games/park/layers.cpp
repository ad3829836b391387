/*
 * Splash leaves a copied effect and a sound at a place; Enabled turns the height of the foot into
 * drawing order and depth.
 */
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

void SetLayerOnStart::Enabled()
{
    Ref<SortingGroup> group = Get<SortingGroup>();
    group->sortingLayer = layer;
    // A foot at y = 5 gives order 100, one at y = -5 gives 1000 and so covers it.
    group->order = Constant::MapZ(FootY());
    object.SetPosition(Vec3(Vec2(object.Position()), Constant::Map(FootY())));
}
} // namespace Yumvale::Park
