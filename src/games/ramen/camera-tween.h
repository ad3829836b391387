// The camera rises to the falling vegetables, and comes back to the table.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::Ramen
{
class CameraTween : public Component
{
public:
    void FallbackToSauceAndPaperCamera();

private:
    Ref<Camera> cam;
    Responses onTransitionToBrothCollectionMode, onTransitionToSauceAndPaperMode;

    void FirstFrame() override;

    SCENE(CameraTween, FIELDS(cam, onTransitionToBrothCollectionMode, onTransitionToSauceAndPaperMode),
          CALLS(FallbackToSauceAndPaperCamera))
};
} // namespace Yumvale::Ramen
