/*
 * Adds updateLayer to each found picture's order and sets its sorting layer, so repeated calls add
 * again.
 */
#include "services/update-layer.h"

#include "stage/drawing.h"

namespace Common
{
void UpdateLayer::ChangeSpriteOrderLayer()
{
    for (const Ref<Picture>& picture : object.GetAllInChildren<Picture>(true))
    {
        picture->order += updateLayer;
        picture->sortingLayer = NameOf(layerName);
    }
}

SCENE_TYPE(UpdateLayer)
} // namespace Common
