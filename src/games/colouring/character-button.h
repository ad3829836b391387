#pragma once

#include "games/colouring/characters.h"
#include "stage/animation.h"
#include "stage/widgets.h"

namespace ColouringGame
{
// A character on the menu, as the child has coloured it. Then it is alive.
class CharacterSelectionHandler : public Component
{
public:
    void SetCharacter(Ref<CharacterSO> chosen);

private:
    Ref<Object> stand;
    Ref<Label> name;
    Ref<CharacterSO> character;

    void ApplyColor();
    void OnCharacterButtonClicked();

    void Created() override;

    SCENE(CharacterSelectionHandler, FIELDS(stand, name), CALLS(OnCharacterButtonClicked))
};

// Whoever comes into the middle of the strip moves, as far as it is coloured, and stands still when it leaves.
class CharacterButtonAnimator : public Component
{
public:
    Ref<Animation> characterAnimator;
    bool isAlive = false; // coloured

private:
    float reach = 5; // of the middle, to either side
    bool isMoving = false;

    void Frame() override;

    SCENE(CharacterButtonAnimator, FIELDS(reach))
};
} // namespace ColouringGame
