/*
 * Holds the character it was opened for until a button is pressed: drawing passes that character
 * on, playing sends a request without one. Both hide the choice first.
 */
#include "games/colouring/mode-selection.h"

#include "games/colouring/characters.h"

namespace ColouringGame
{
void ModeSelectionUIController::SelectModeBasedOnCharacter(Ref<CharacterSO> character)
{
    selectedCharacter = character;
    object.Show();
}

void ModeSelectionUIController::RequestDrawMode()
{
    object.Hide();
    UICallback::OnCharacterDrawingRequested(selectedCharacter);
}

void ModeSelectionUIController::RequestGameMode()
{
    object.Hide();
    UICallback::OnGameModeRequested();
}

SCENE_TYPE(ModeSelectionUIController)
} // namespace ColouringGame
