// Stretches a picture to the height, the width or the whole of what the camera sees.
#pragma once

#include "stage/component.h"

namespace Common
{
class AutoStretchSprite : public Component
{
public:
    void Resize();

private:
    bool stretchHeight = true, stretchWidth = true;

    void FirstFrame() override { Resize(); }

    SCENE(AutoStretchSprite, FIELDS(stretchHeight, stretchWidth), CALLS(Resize))
};
} // namespace Common
