#pragma once

#include "games/colouring/callbacks.h"

namespace ColouringGame
{
// What to do with a character that is coloured already: draw it anew, or play with it.
class ModeSelectionUIController : public Component
{
public:
    void SelectModeBasedOnCharacter(Ref<CharacterSO> character);
    void RequestDrawMode();
    void RequestGameMode();

private:
    Ref<CharacterSO> selectedCharacter;

    SCENE(ModeSelectionUIController, CALLS(RequestDrawMode, RequestGameMode))
};
} // namespace ColouringGame
