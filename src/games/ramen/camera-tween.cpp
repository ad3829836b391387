#include "games/ramen/camera-tween.h"

namespace Yumvale::Ramen
{
void CameraTween::FirstFrame()
{
    cam->SizeTo(4.25f, 0.5f).Ease(Ease::OutSine);
    cam->object.MoveYTo(2.5f, 0.5f).Ease(Ease::OutSine).Then([this] { onTransitionToBrothCollectionMode(); });
}

void CameraTween::FallbackToSauceAndPaperCamera()
{
    cam->SizeTo(5, 0.5f).Ease(Ease::OutSine);
    cam->object.MoveYTo(0, 0.5f).Ease(Ease::OutSine).Then([this] { onTransitionToSauceAndPaperMode(); });
}

SCENE_TYPE(CameraTween)
} // namespace Yumvale::Ramen
