// Gives all pictures of an object another way to mix with what lies behind them.
#pragma once

#include "stage/drawing.h"

namespace Yumvale
{
class UpdateMaterial : public Component
{
public:
    void ChangeSpriteMaterial()
    {
        for (const Ref<Picture>& picture : object.GetAllInChildren<Picture>(true))
            picture->blend = material;
    }

private:
    Blend material = Blend::Normal;

    SCENE(UpdateMaterial, FIELDS(material), CALLS(ChangeSpriteMaterial))
};
} // namespace Yumvale
