/*
 * Puts a character's figure on a menu button, moves it while it is near the middle, and lets a
 * hand point at one of them. SetCharacter has to run before the animator's first Frame, because it
 * hands over the figure's animation. Whether the saved colouring is whole is worked out in
 * ApplyColor and then decides both what a click asks for and how strongly the hand is drawn to the
 * figure.
 */
#include "games/colouring/character-button.h"

#include "games/colouring/sprite-database.h"
#include "menus/localization-manager.h"

namespace ColouringGame
{
void CharacterSelectionHandler::Created()
{
    // A button may be set up before the textures are loaded, so its colouring is looked up once
    // more when they are.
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
    Get<CharacterButtonAnimator>()->isColored = character->isColored;
}

void CharacterSelectionHandler::OnCharacterButtonClicked()
{
    if (character->isColored)
        UICallback::OnModeSelectionRequested(character);
    else
        UICallback::OnCharacterDrawingRequested(character);
}

float CharacterButtonAnimator::FromMiddle() const
{
    return object.Position().x - Get<Widget>()->OnCanvas()->object.Position().x;
}

void CharacterButtonAnimator::Frame()
{
    bool isInMiddle = std::abs(FromMiddle()) < reach;
    // Equal means that nothing has changed. The trigger is thus sent once on entering or leaving
    // the reach, not in each frame.
    if (isMoving == isInMiddle)
        return;
    isMoving = !isMoving;
    characterAnimator->Trigger(isMoving ? "SlowMove" : "Idle");
}

void FigureHand::LateFrame()
{
    constexpr float far = 5;
    float middle = Get<Widget>()->OnCanvas()->object.Position().x;
    // Taken once, before the hand is first moved; later places are worked out from it afresh, so
    // the offset does not add up.
    if (!beside)
        beside = object.Position().x - middle;
    // A coloured figure counts as 5 further off: at distance 1 it loses to a white one at 4, but
    // wins against a white one at 7. With no figures the hand rests at its own place.
    auto way = [](const Ref<CharacterButtonAnimator>& one)
    { return std::abs(one->FromMiddle()) + (one->isColored ? far : 0); };
    auto figures = FindAll<CharacterButtonAnimator>();
    auto next = std::min_element(figures.begin(), figures.end(),
                                 [&](const auto& one, const auto& other) { return way(one) < way(other); });
    float x = middle + *beside + (next == figures.end() ? 0 : (*next)->FromMiddle());
    object.SetPosition({x, object.Position().y, object.Position().z});
}

SCENE_TYPE(CharacterSelectionHandler)
SCENE_TYPE(FigureHand)
SCENE_TYPE(CharacterButtonAnimator)
} // namespace ColouringGame
