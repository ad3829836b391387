// Shows how to scroll the list of doughs, and then how to drag one into the machine.
#pragma once

#include "toolkit/hints/tutorial.h"

namespace Yumvale::Ramen
{
class RamenHandTutorialHandler : public Component
{
public:
    void StopUIScrollTutorial() { uiScroll->Stop(); }
    void StartBaseDragIntoMachineTutorial();
    void StopBaseDragIntoMachineTutorial();

private:
    Ref<TutorialInstructionBase> uiScroll, baseDrag;
    bool isBaseDragTutorialStarted = false;

    void FirstFrame() override;

    SCENE(RamenHandTutorialHandler, FIELDS(uiScroll, baseDrag),
          CALLS(StopUIScrollTutorial, StartBaseDragIntoMachineTutorial, StopBaseDragIntoMachineTutorial))
};
} // namespace Yumvale::Ramen
