#include "games/colouring/main-menu.h"

#include "games/colouring/sprite-database.h"
#include "services/game-manager.h"
#include "services/sound-manager.h"
#include "stage/animation.h"

using Pomerix::GameUtilities::GameManager;
using Pomerix::GameUtilities::SoundManager;

namespace ColouringGame
{
// ---- Wheel ----

void WheelButton::SetPages(const std::vector<Ref<CharacterPageDataSO>>& pages)
{
    maxIndex = int(pages.size());
    for (size_t i = 0; i < icons.size(); ++i)
        icons[i]->sprite = pages.at(i)->icon;
}

void WheelButton::WidgetClicked(PointerEvent& event)
{
    Vec2 finger = event.camera->ToWorld(event.screen);
    Turn(finger.x > object.Position().x ? 1 : -1);
}

void WheelButton::WidgetDragEnd(PointerEvent& event) { Turn(event.screen.x < event.pressedAt.x ? 1 : -1); }

void WheelButton::Turn(int steps)
{
    if (std::exchange(isLocked, true))
        return;
    currentIndex = (currentIndex + steps + maxIndex) % maxIndex;
    SoundManager::instance->PlaySfxSound(turnSound);
    OnWheelMoveStarted();
    float degreesPerStep = 360.f / float(icons.size());
    object.TurnBy({0, 0, degreesPerStep * float(steps)}, ROTATE_ANIM_DURATION)
        .Then([this] { OnWheelMoveCompleted(currentIndex); });
}

// ---- Stage set ----

void BackgroundLayer::Show(const BGData& background)
{
    scrollSpeed = background.scrollSpeed;
    for (const Ref<Picture>& tile : tiles)
        tile->sprite = background.sprite;
}

void BackgroundLayer::Follow(float strip)
{
    Ref<Widget> widget = Get<Widget>();
    widget->SetAnchored({strip * scrollSpeed, widget->Anchored().y});
}

void BackgroundLayer::Leave(float seconds)
{
    Get<Widget>()->AnchorsTo(away, away + 1.f, seconds).Ease(Ease::InBack, 0.8f);
}

void BackgroundLayer::Return(float seconds)
{
    Get<Widget>()->AnchorsTo({0, 0}, {1, 1}, seconds).Ease(Ease::OutBack, 0.8f);
}

// ---- Pages ----

void CharacterPageController::Created()
{
    wheel->SetPages(pages);
    wheel->OnWheelMoveStarted.Add(this, &CharacterPageController::BlockTouches);
    wheel->OnWheelMoveCompleted.Add(this, &CharacterPageController::RequestPage);
    scrollView->Scrolled.Add(this, &CharacterPageController::UpdatePosition);
}

void CharacterPageController::Enabled()
{
    wheel->Unlock();
    blocker->Hide();
    for (const auto& layer : {backLayer, midLayer, sideLayer, stripLayer})
        layer->Return(0);
    CreateNewPage();
}

void CharacterPageController::CreateNewPage()
{
    const CharacterPageDataSO& page = *pages.at(size_t(pageIndex));
    Ref<Widget> strip = scrollView->content;
    for (const Ref<Object>& old : strip->object.Children())
        Destroy(old);
    for (const Ref<CharacterSO>& character : page.characters)
        Create(characterButton, strip->object).SetCharacter(character);
    scrollView->SetHorizontalPlace(0);

    background->TintTo(page.BackgroundColor, animeDuration);
    backLayer->Show(page.back);
    midLayer->Show(page.middle);
    sideLayer->Show(page.sides);
    UICallback::OnCharacterPageChanged(pages.at(size_t(pageIndex)));
}

Routine CharacterPageController::ChangePage(int index)
{
    SoundManager::instance->PlaySfxSound(pages.at(size_t(pageIndex))->pageUpAudio);
    for (const auto& layer : {backLayer, midLayer, sideLayer, stripLayer})
        layer->Leave(animeDuration);
    co_await Seconds(animeDuration);

    pageIndex = index;
    CreateNewPage();
    SoundManager::instance->PlaySfxSound(pages.at(size_t(pageIndex))->pageComeAudio);
    for (const auto& layer : {backLayer, midLayer, sideLayer, stripLayer})
        layer->Return(animeDuration);
    co_await Seconds(animeDuration);
    blocker->Hide();
    wheel->Unlock();
}

void CharacterPageController::UpdatePosition(Vec2)
{
    float strip = scrollView->content->Anchored().x;
    for (const auto& layer : {backLayer, midLayer, sideLayer})
        layer->Follow(strip);
}

// ---- Characters ----

void CharacterSelectionHandler::Created()
{
    CommonCallbacks::OnAllTexturesLoaded.Add(this, &CharacterSelectionHandler::ApplyColor);
}

void CharacterSelectionHandler::SetCharacter(Ref<CharacterSO> chosen)
{
    character = chosen;
    figure = character->AddFigureTo(*stand);
    object.SetName(character->characterName);
    ApplyColor();
}

void CharacterSelectionHandler::ApplyColor()
{
    character->isColored = ShowColouring(*character, Colouring::Saved);
    if (character->isColored)
        figure->Get<Animation>()->Trigger("SlowMove");
}

void CharacterSelectionHandler::OnCharacterButtonClicked()
{
    if (character->isColored)
        UICallback::OnModeSelectionRequested(character);
    else
        UICallback::OnCharacterDrawingRequested(character);
}

void MainMenuUIController::OnBackButtonClicked()
{
    SoundManager::instance->PlayButtonSound(0);
    GameManager::instance->LoadScene("2_Submenu", false);
}

SCENE_TYPE(WheelButton)
SCENE_TYPE(BackgroundLayer)
SCENE_TYPE(CharacterPageController)
SCENE_TYPE(CharacterSelectionHandler)
SCENE_TYPE(MainMenuUIController)
} // namespace ColouringGame
