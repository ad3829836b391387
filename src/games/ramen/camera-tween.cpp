// The camera rises to the falling vegetables, and comes back to the table.
#include "stage/drawing.h"

namespace Yumvale::Ramen
{
// Moves the camera between two framings and runs the matching responses on arrival. The rise
// starts by itself in FirstFrame; the return waits for a call.
class CameraTween : public Component
{
public:
    void FallbackToSauceAndPaperCamera();

private:
    Ref<Camera> cam;
    Responses onTransitionToBrothCollectionMode, onTransitionToSauceAndPaperMode;

    void FirstFrame() override;

    LOCAL_SCENE(CameraTween, FIELDS(cam, onTransitionToBrothCollectionMode, onTransitionToSauceAndPaperMode),
                CALLS(FallbackToSauceAndPaperCamera))
};

void CameraTween::FirstFrame()
{
    cam->SizeTo(4.25f, 0.5f).Ease(Ease::OutSine);
    // Only the move carries the responses. The resize also takes 0.5 seconds, so changing one
    // duration alone would let them run while the other is unfinished.
    cam->object.MoveYTo(2.5f, 0.5f).Ease(Ease::OutSine).Then([this] { onTransitionToBrothCollectionMode(); });
}

void CameraTween::FallbackToSauceAndPaperCamera()
{
    cam->SizeTo(5, 0.5f).Ease(Ease::OutSine);
    cam->object.MoveYTo(0, 0.5f).Ease(Ease::OutSine).Then([this] { onTransitionToSauceAndPaperMode(); });
}
} // namespace Yumvale::Ramen
