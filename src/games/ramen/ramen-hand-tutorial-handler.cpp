// Shows how to scroll the list of doughs, and then how to drag one into the machine.
#include "stage/scene.h"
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

    LOCAL_SCENE(RamenHandTutorialHandler, FIELDS(uiScroll, baseDrag),
                CALLS(StopUIScrollTutorial, StartBaseDragIntoMachineTutorial, StopBaseDragIntoMachineTutorial))
};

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
} // namespace Yumvale::Ramen
