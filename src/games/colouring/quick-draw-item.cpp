/*
 * Lets a character met in play be drawn in between. A tap shrinks the figure and then requests the
 * drawing; when that is completed, GameplayManager moves the items of this character to a list of
 * their own, and on resuming it shows their new colours and lets them grow back. The two classes
 * talk through events, so an item must announce itself in SetCharacter to be managed.
 */
#include "games/colouring/quick-draw-item.h"

#include "games/colouring/callbacks.h"
#include "games/colouring/sprite-database.h"
#include "stage/animation.h"
#include "stage/physics.h"

namespace ColouringGame
{
void QuickDrawItem::SetCharacter(Ref<CharacterSO> character)
{
    characterToDraw = character;
    figure = character->AddFigureTo(*modelTransform);
    ShowColouring(*character, Colouring::Original);
    // Needs characterToDraw to be set, as the manager finds the item again by its character.
    CommonCallbacks::OnQuickDrawItemCreated(this);
    EnableItem(true);
}

void QuickDrawItem::EnableItem(bool on)
{
    isInteractable = on;
    drawIcon->Show(on);
    Get<Collider>()->SwitchOn(on);
}

void QuickDrawItem::Tapped()
{
    if (!isInteractable)
        return;
    // Through OnItemInteracted this switches off all registered items, this one too, so a second
    // tap while it shrinks ends at the check above.
    CommonCallbacks::OnQuickDrawItemInteracted(this);
    // Read before the shrinking, as it is the size to return to.
    Vec3 size = modelTransform->Scale();
    modelTransform->ScaleTo(0, SHRINK_TIME)
        .Ease(Ease::InBack)
        .Then(
            [this, size]
            {
                CommonCallbacks::OnQuickDrawRequested(characterToDraw);
                modelTransform->ScaleTo(size, SHRINK_TIME).Delay(1); // behind the curtain
            });
}

void QuickDrawItem::PlayReappearEffect()
{
    figure->Get<Animation>()->Trigger("SlowMove");
    // The present scale is the goal, so the item must have its full size again by now.
    Vec3 size = modelTransform->Scale();
    modelTransform->SetScale(0);
    modelTransform->ScaleTo(size, SHRINK_TIME).Delay(CURTAIN_TIME).Ease(Ease::OutBack);
}

// ---- All of them ----

void GameplayManager::Created()
{
    UICallback::OnModeSelectionRequested.Add(this, &GameplayManager::SetActivePlayer);
    UICallback::OnCharacterDrawingRequested.Add(this, &GameplayManager::SetActivePlayer);
    CommonCallbacks::OnQuickDrawItemCreated.Add(this, &GameplayManager::RegisterQuickDrawItem);
    CommonCallbacks::OnQuickDrawItemInteracted.Add(this, &GameplayManager::OnItemInteracted);
    CommonCallbacks::OnQuickDrawCompleted.Add(this, &GameplayManager::CacheCompletedItem);
    CommonCallbacks::OnResumeGameplayRequested.Add(this, &GameplayManager::OnGameplayResumed);
    CommonCallbacks::OnEndGameRequested.Add(this, &GameplayManager::DisableAllItemInteractions);
    CommonCallbacks::OnGameModeChanged.Add(this, &GameplayManager::ReleaseAllGameplayData);
}

void GameplayManager::EnableAllItemInteractions(bool on)
{
    for (const Ref<QuickDrawItem>& item : quickDrawItems)
        if (item)
            item->EnableItem(on);
}

void GameplayManager::OnItemInteracted(Ref<QuickDrawItem>)
{
    // What an earlier drawing completed must not reappear after this one.
    lastCompletedItems.clear();
    EnableAllItemInteractions(false);
}

void GameplayManager::CacheCompletedItem(Ref<CharacterSO> character)
{
    // Moves the matching items to the end and yields that part: of A, B, A with A completed, B
    // stays and both A go. Empty references count as not matching, so nothing is asked of them.
    auto completed = std::ranges::stable_partition(quickDrawItems, [&](const Ref<QuickDrawItem>& item)
                                                   { return !item || item->GetCharacter() != character; });
    lastCompletedItems.assign(completed.begin(), completed.end());
    // Once out of this list, they are not switched on again when the play resumes.
    quickDrawItems.erase(completed.begin(), completed.end());
}

void GameplayManager::OnGameplayResumed()
{
    // One call is enough, since all the items in the list share a character.
    if (!lastCompletedItems.empty())
        ShowColouring(*lastCompletedItems.front()->GetCharacter(), Colouring::QuickDrawn);
    // The list is emptied first, so another resume doesn't repeat the effect.
    for (const Ref<QuickDrawItem>& item : std::exchange(lastCompletedItems, {}))
        item->PlayReappearEffect();
    EnableAllItemInteractions(true);
}

void GameplayManager::ReleaseAllGameplayData(GameMode mode)
{
    // Other changes of mode, such as to QuickDraw, come in the middle of a play and must keep the
    // items.
    if (mode != GameMode::Menu)
        return;
    quickDrawItems.clear();
    lastCompletedItems.clear();
    SpriteDatabase::Instance().ClearCachedTextureLibrary();
}

SCENE_TYPE(QuickDrawItem)
SCENE_TYPE(GameplayManager)
} // namespace ColouringGame
