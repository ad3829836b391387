// What is far away: it goes along with the camera, by a part of its way or wholly.
#pragma once

#include "stage/component.h"

namespace Yumvale::Park
{
class FollowsCamera : public Component
{
    float part = 1;

    void LateFrame() override;

    SCENE(FollowsCamera, FIELDS(part))
};
} // namespace Yumvale::Park
