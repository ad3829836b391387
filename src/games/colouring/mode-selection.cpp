#include "games/colouring/popup-window.h"

#include "games/colouring/characters.h"
#include "stage/animation.h"

namespace ColouringGame
{
void PopupWindow::DisableWindow()
{
    if (onBack.Empty())
        object.Hide();
    else
        onBack();
}

void ModeSelectionUIController::SelectModeBasedOnCharacter(Ref<CharacterSO> character)
{
    selectedCharacter = character;
    Destroy(figure);
    figure = character->AddFigureTo(*stand).object;
    EnableWindow();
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

SCENE_TYPE(PopupWindow)
SCENE_TYPE(ModeSelectionUIController)
} // namespace ColouringGame
