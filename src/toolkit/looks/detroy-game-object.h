// For splashes and the like: the object removes itself.
#pragma once

#include "stage/component.h"

namespace Common
{
class DetroyGameObject : public Component
{
    void FirstFrame() override
    {
        After(3, [this] { Destroy(object); });
    }

    SCENE(DetroyGameObject)
};
} // namespace Common
