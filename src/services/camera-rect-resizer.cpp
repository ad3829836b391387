/*
 * Watches the banner height that AdManager publishes and glides the camera's viewport to a
 * matching area whenever it changes.
 */
#include "services/camera-rect-resizer.h"

#include "services/ad-manager.h"

#include <cstdio>

namespace Pomerix::GameUtilities
{
void CameraRectResizer::Frame()
{
    if (heightSoFar != AdManager::bannerHeightInPixels)
        ApplyAdjustment();
}

void CameraRectResizer::ApplyAdjustment()
{
    // Noted before the tween starts, so Frame begins one animation for each change and not one per
    // frame.
    heightSoFar = AdManager::bannerHeightInPixels;
    Area from = targetCamera->viewport, to = GetAdjustedCameraRect(AdManager::bannerHeightInPixels, bannerPosition);
    char rect[80];
    std::snprintf(rect, sizeof rect, "(x:%.2f, y:%.2f, width:%.2f, height:%.2f)", to.x, to.y, to.width, to.height);
    LogInfo(std::string("Animating camera rect to: ") + rect);
    TweenValue(targetCamera, 0, 1, animationDuration,
               [this, from, to](float part)
               {
                   targetCamera->viewport = {Lerp(from.x, to.x, part), Lerp(from.y, to.y, part),
                                             Lerp(from.width, to.width, part), Lerp(from.height, to.height, part)};
               });
}

Area CameraRectResizer::GetAdjustedCameraRect(float bannerHeightInPixels, BannerPosition position) const
{
    if (bannerHeightInPixels <= 0)
        return defaultRect;
    // A banner of 150 pixels on a screen 1500 high covers 0.1; with a rectOffSet of 0.02 that
    // leaves 0.08, so a top banner gives a view 0.92 high.
    float covered = std::clamp(bannerHeightInPixels / Screen::height, 0.f, 1.f) - rectOffSet;
    return position == BannerPosition::Top ? Area{0, 0, 1, 1 - covered} : Area{0, covered, 1, 1};
}

SCENE_TYPE(CameraRectResizer)
} // namespace Pomerix::GameUtilities
