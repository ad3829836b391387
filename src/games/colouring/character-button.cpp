#include "games/colouring/character-button.h"

#include "games/colouring/sprite-database.h"
#include "menus/localization-manager.h"

namespace ColouringGame
{
void CharacterSelectionHandler::Created()
{
    CommonCallbacks::OnAllTexturesLoaded.Add(this, &CharacterSelectionHandler::ApplyColor);
}

void CharacterSelectionHandler::SetCharacter(Ref<CharacterSO> chosen)
{
    character = chosen;
    Get<CharacterButtonAnimator>()->characterAnimator = character->AddFigureTo(*stand).Get<Animation>();
    object.SetName(character->characterName);
    if (auto texts = Menus::LocalizationManager::instance)
        name->text = texts->GetLocalizedValue(character->characterName, name);
    ApplyColor();
}

void CharacterSelectionHandler::ApplyColor()
{
    character->isColored = IsWhole(ShowColouring(*character, Colouring::Saved));
    Get<CharacterButtonAnimator>()->isAlive = character->isColored;
}

void CharacterSelectionHandler::OnCharacterButtonClicked()
{
    if (character->isColored)
        UICallback::OnModeSelectionRequested(character);
    else
        UICallback::OnCharacterDrawingRequested(character);
}

void CharacterButtonAnimator::Frame()
{
    float middle = Get<Widget>()->OnCanvas()->object.Position().x;
    bool isInMiddle = std::abs(object.Position().x - middle) < reach;
    if (isMoving == (isAlive && isInMiddle))
        return;
    isMoving = !isMoving;
    characterAnimator->Trigger(isMoving ? "SlowMove" : "Idle");
}

SCENE_TYPE(CharacterSelectionHandler)
SCENE_TYPE(CharacterButtonAnimator)
} // namespace ColouringGame
