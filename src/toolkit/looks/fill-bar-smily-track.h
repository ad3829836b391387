// A marker that rides on the tip of a progress bar.
#pragma once

#include "stage/widgets.h"

namespace Common
{
class FillBarSmilyTrack : public Component
{
    Ref<Picture> fillImage;
    Vec3 multiplierPos{1, 0, 0}; // where the bar grows to
    float totalCoverDistance = 0;

    void PhysicsStep() override
    {
        Get<Widget>()->SetAnchored(totalCoverDistance * fillImage->fill * Vec2(multiplierPos));
    }

    SCENE(FillBarSmilyTrack, FIELDS(fillImage, multiplierPos, totalCoverDistance))
};
} // namespace Common
