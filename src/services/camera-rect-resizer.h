// Moves a camera's view out of a banner's way.
#pragma once

#include "stage/drawing.h"

namespace Pomerix::GameUtilities
{
enum class BannerPosition
{
    Top,
    Bottom,
};

class CameraRectResizer : public Component
{
public:
    void ApplyAdjustment();
    Area GetAdjustedCameraRect(float bannerHeightInPixels, BannerPosition position) const;

private:
    Area defaultRect{0, 0, 1, 1};
    float animationDuration = 0.5f;
    float rectOffSet = 0; // less than the banner's height, as a part of the screen
    BannerPosition bannerPosition = BannerPosition::Bottom;
    Ref<Camera> targetCamera;
    float heightSoFar = 0; // of the banner, which may load late

    void Created() override { targetCamera = Get<Camera>(); }
    void FirstFrame() override { ApplyAdjustment(); }
    void Frame() override;

    SCENE(CameraRectResizer, FIELDS(defaultRect, animationDuration, rectOffSet, bannerPosition), CALLS(ApplyAdjustment))
};
} // namespace Pomerix::GameUtilities
