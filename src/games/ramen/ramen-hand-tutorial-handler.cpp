#include "games/ramen/ramen-hand-tutorial-handler.h"

#include "stage/scene.h"

namespace Yumvale::Ramen
{
void RamenHandTutorialHandler::FirstFrame()
{
    uiScroll->Play();
    After(6, [this] { StartBaseDragIntoMachineTutorial(); }); // who hasn't touched anything needs to see more
}

void RamenHandTutorialHandler::StartBaseDragIntoMachineTutorial()
{
    StopUIScrollTutorial();
    if (!std::exchange(isBaseDragTutorialStarted, true))
        baseDrag->Play();
}

void RamenHandTutorialHandler::StopBaseDragIntoMachineTutorial()
{
    isBaseDragTutorialStarted = true; // it isn't needed any more, even if it was never shown
    baseDrag->Stop();
}

SCENE_TYPE(RamenHandTutorialHandler)
} // namespace Yumvale::Ramen
