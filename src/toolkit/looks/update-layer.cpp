/*
 * Both components change the pictures of their object and below it when they are called. Setting
 * the layer or blend twice changes nothing more, but each call of ChangeSpriteOrderLayer raises
 * the order again.
 */
#include "toolkit/looks/update-layer.h"

namespace Common
{
void UpdateLayer::ChangeSpriteOrderLayer()
{
    for (const Ref<Picture>& picture : object.GetAllInChildren<Picture>(true))
    {
        // Added, not set, so that the pictures keep their order among themselves.
        picture->order += updateLayer;
        picture->sortingLayer = NameOf(layerName);
    }
}

SCENE_TYPE(UpdateLayer)
} // namespace Common

namespace Yumvale
{
void UpdateMaterial::ChangeSpriteMaterial()
{
    for (const Ref<Picture>& picture : object.GetAllInChildren<Picture>(true))
        picture->blend = material;
}

SCENE_TYPE(UpdateMaterial)
} // namespace Yumvale
