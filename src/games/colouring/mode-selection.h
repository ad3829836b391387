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
    Ref<Object> stand; // shows the character
    Ref<CharacterSO> selectedCharacter;
    Ref<Object> figure;

    SCENE(ModeSelectionUIController, FIELDS(stand), CALLS(RequestDrawMode, RequestGameMode))
};
} // namespace ColouringGame
