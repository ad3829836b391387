// The home button of a game. The first tap only wakes it for three seconds; a second one in that time leaves, so that
// no child leaves by accident: until then it wiggles and beckons.
#pragma once

#include "stage/component.h"
#include "stage/drawing.h"

namespace Menus
{
class DoubleTapToBack : public Component
{
public:
    static inline Event<> onButtonClick; // after every completed double tap

    // What the scene's action list chooses from.
    void LoadSubmenu();
    void LoadHomeScene();

private:
    Responses tapActions;
    int counter = 0;
    Routine coroutine;
    Ref<Picture> buttonImage;

    void FirstFrame() override;
    void Disabled() override;
    void TapOnButton();
    void Sleep();
    Routine WakeForAWhile();

public:
    const Responses& ontapComplete = tapActions;

    SCENE(DoubleTapToBack, FIELDS(tapActions), CALLS(LoadSubmenu, LoadHomeScene))
};
} // namespace Menus
