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

// Whoever comes into the middle of the strip moves, and stands still when it leaves.
class CharacterButtonAnimator : public Component
{
public:
    Ref<Animation> characterAnimator;
    bool isColored = false;
    float FromMiddle() const;

private:
    float reach = 5; // of the middle, to either side
    bool isMoving = false;

    void Frame() override;

    SCENE(CharacterButtonAnimator, FIELDS(reach))
};

// On the menu's hand: it points to somebody near the middle, and rather to one who is still white.
class FigureHand : public Component
{
private:
    void LateFrame() override;
    std::optional<float> beside; // its picture, from where it points

    SCENE(FigureHand)
};
} // namespace ColouringGame
