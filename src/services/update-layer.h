// Lifts all pictures of an object to another sorting layer at once.
#pragma once

#include "stage/component.h"

namespace Common
{
// The names of the sorting layers.
enum class LayerEnum
{
    Min,
    Charecter,
    Default,
    underTable,
    UI,
    table,
    TopLayer
};

class UpdateLayer : public Component
{
public:
    void ChangeSpriteOrderLayer();

private:
    int updateLayer = 0; // more than their order now
    LayerEnum layerName = LayerEnum::Default;

    SCENE(UpdateLayer, FIELDS(updateLayer, layerName), CALLS(ChangeSpriteOrderLayer))
};
} // namespace Common
