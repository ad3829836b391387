// Shows how to scroll the list of doughs, and then how to drag one into the machine.
#pragma once

#include "stage/widgets.h"

namespace Yumvale::Ramen
{
class RamenHandTutorialHandler : public Component
{
public:
    void StopUIScrollTutorial();
    void StartBaseDragIntoMachineTutorial();
    void StopBaseDragIntoMachineTutorial();

private:
    Ref<Object> transform; // the hand
    Ref<Object> uiScrollPointA, uiScrollPointB, baseDragPointA;
    Ref<Object> baseDragPointB; // on the machine
    Ref<Widget> content;        // of the list
    Tween uiScrollTutorialTween, baseDragTutorialTween;
    float elapsedTime = 0;
    bool startDragBase = false;
    Vec3 startPosition{0}, endPosition{0};
    bool isUIScrollCompleted = false, isBaseDragTutorialStarted = false;

    void FirstFrame() override;
    void Frame() override;
    void BeginAtDough();
    Area SeenContent() const;
    Vec3 FirstVisibleDough() const;

    SCENE(RamenHandTutorialHandler,
          FIELDS(transform, uiScrollPointA, uiScrollPointB, baseDragPointA, baseDragPointB, content),
          CALLS(StopUIScrollTutorial, StartBaseDragIntoMachineTutorial, StopBaseDragIntoMachineTutorial))
};
} // namespace Yumvale::Ramen
