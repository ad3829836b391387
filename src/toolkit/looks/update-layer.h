// What changes all pictures of an object at once.
#pragma once

#include "stage/drawing.h"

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

// Lifts them to another sorting layer.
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

namespace Yumvale
{
// Lets them mix in another way with what lies behind them.
class UpdateMaterial : public Component
{
public:
    void ChangeSpriteMaterial();

private:
    Blend material = Blend::Normal;

    SCENE(UpdateMaterial, FIELDS(material), CALLS(ChangeSpriteMaterial))
};
} // namespace Yumvale
