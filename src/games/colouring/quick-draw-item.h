// While a character plays it meets others that are white paper still. A tap on one opens a quick drawing of it, once
// for each character in a visit; it is forgotten when the play ends.
#pragma once

#include "games/colouring/characters.h"

namespace ColouringGame
{
class QuickDrawItem : public Component
{
public:
    void SetCharacter(Ref<CharacterSO> character);
    Ref<CharacterSO> GetCharacter() const { return characterToDraw; }
    void EnableItem(bool on);
    void PlayReappearEffect(); // coloured now, and alive

private:
    static constexpr float SHRINK_TIME = 0.5f;  // also to grow back
    static constexpr float CURTAIN_TIME = 0.8f; // until it is open

    Ref<Object> modelTransform, drawIcon;
    Ref<CharacterSO> characterToDraw;
    Ref<CharacterFigure> figure;
    bool isInteractable = false;

    void Tapped() override;

    SCENE(QuickDrawItem, FIELDS(modelTransform, drawIcon))
};

// Lives beside the menu: it knows who plays, and whom it may still meet as white paper.
class GameplayManager : public Component
{
public:
    static inline Ref<CharacterSO> currentPlayer; // the one that the child has chosen last

private:
    std::vector<Ref<QuickDrawItem>> quickDrawItems; // still open for a drawing
    std::vector<Ref<QuickDrawItem>> lastCompletedItems;

    void SetActivePlayer(Ref<CharacterSO> character) { currentPlayer = character; }
    void RegisterQuickDrawItem(Ref<QuickDrawItem> item) { quickDrawItems.push_back(item); }
    void OnItemInteracted(Ref<QuickDrawItem>);
    void CacheCompletedItem(Ref<CharacterSO> character);
    void OnGameplayResumed();
    void ReleaseAllGameplayData(GameMode mode);
    void DisableAllItemInteractions() { EnableAllItemInteractions(false); }
    void EnableAllItemInteractions(bool on);

    void Created() override;

    SCENE(GameplayManager)
};
} // namespace ColouringGame
