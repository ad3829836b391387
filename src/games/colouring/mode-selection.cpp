#include "games/colouring/mode-selection.h"

#include "games/colouring/characters.h"
#include "stage/animation.h"

namespace ColouringGame
{
void ModeSelectionUIController::SelectModeBasedOnCharacter(Ref<CharacterSO> character)
{
    selectedCharacter = character;
    Destroy(figure);
    figure = character->AddFigureTo(*stand).object;
    object.Show();
    figure->Get<Animation>()->Trigger("SlowMove");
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
