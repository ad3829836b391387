#include "games/colouring/main-menu.h"

#include "games/colouring/sprite-database.h"
#include "menus/localization-manager.h"
#include "services/game-manager.h"
#include "services/sound-manager.h"

using Pomerix::GameUtilities::GameManager;
using Pomerix::GameUtilities::SoundManager;

namespace ColouringGame
{
// ---- Wheel ----

float WheelButton::Home()
{
    if (!home)
        home = stand->Anchored().y;
    return *home;
}

void WheelButton::Leave(float seconds) { stand->MoveYTo(Home() - stand->Size().y, seconds).Ease(Ease::InBack, 0.8f); }

void WheelButton::Return(float seconds) { stand->MoveYTo(Home(), seconds).Ease(Ease::OutBack, 0.8f); }

void WheelButton::SetPages(const std::vector<Ref<CharacterPageDataSO>>& pages)
{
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
    currentIndex = (currentIndex + steps + PageCount()) % PageCount();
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

void SideLayer::Created()
{
    for (const Ref<Picture>& tile : tiles)
        places.push_back(tile->Get<Widget>()->Anchored().x);
}

void SideLayer::Spread(float apart, float seconds, Ease ease)
{
    for (size_t i = 0; i < places.size(); ++i)
        tiles.at(i)->Get<Widget>()->MoveXTo(places[i] + (places[i] < 0 ? -apart : apart), seconds).Ease(ease);
}

// ---- Books ----

void ColouringBook::SetPage(const CharacterPageDataSO& page)
{
    cover->color = page.BackgroundColor;
    sign->sprite = page.icon;
}

int CharacterPageController::BookPage(GameCategory category) const
{
    auto found = std::find_if(pages.begin() + wheel->PageCount(), pages.end(),
                              [=](const Ref<CharacterPageDataSO>& page) { return page->category == category; });
    return int(found - pages.begin());
}

void CharacterPageController::ShowBooks()
{
    for (const Ref<ColouringBook>& book : books)
    {
        int page = BookPage(book->category);
        bool isThere = page < int(pages.size());
        book->object.Show(isThere && page != pageIndex);
        if (isThere)
            book->SetPage(*pages.at(size_t(page)));
    }
    oldBook->Show(!isWheelOn);
}

void CharacterPageController::WheelButtonTurnOn()
{
    if (!std::exchange(isWheelOn, true))
        ChangePage(wheel->Page());
}

void CharacterPageController::CreateNewPageSet(GameCategory category)
{
    if (int page = BookPage(category); page < int(pages.size()))
        ChangePage(page);
    else
        isWheelOn = true;
}

// ---- Pages ----

void CharacterPageController::Created()
{
    std::erase_if(pages, [](const Ref<CharacterPageDataSO>& page) { return page->characters.empty(); });
    wheel->SetPages(pages);
    CommonCallbacks::OnGameModeChanged.Add(this, &CharacterPageController::OnGameModeChanged);
    UICallback::OnRequestWheelButtonOn.Add(this, &CharacterPageController::WheelButtonTurnOn);
    UICallback::OnRequestWheelButtonOff.Add(this, &CharacterPageController::WheelButtonTurnOff);
    UICallback::OnRequestNewPageset.Add(this, &CharacterPageController::CreateNewPageSet);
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
    isWheelOn ? wheel->Return(0) : wheel->Leave(0);
    float place = scrollView->Place().x;
    CreateNewPage();
    scrollView->SetHorizontalPlace(place); // the one that was coloured is still in view
}

void CharacterPageController::OnGameModeChanged(GameMode mode)
{
    if (mode == GameMode::Menu && std::exchange(isFirstVisit, false))
        PassBy();
}

// Whoever stands at the end of a long strip is seen once.
void CharacterPageController::PassBy()
{
    TweenValue(this, 0, 0.5f, 2 * animeDuration, [this](float place) { scrollView->SetHorizontalPlace(place); });
}

void CharacterPageController::CreateNewPage()
{
    const CharacterPageDataSO& page = *pages.at(size_t(pageIndex));
    Ref<Widget> strip = scrollView->content;
    for (const Ref<Object>& old : strip->object.Children())
        Destroy(old);
    for (const Ref<CharacterSO>& character : page.characters)
        Create(characterButton, strip->object).SetCharacter(character);
    ShowBooks();

    background->TintTo(page.BackgroundColor, animeDuration);
    backLayer->Show(page.back);
    midLayer->Show(page.middle);
    sideLayer->Show(page.sides);
    UICallback::OnCharacterPageChanged(pages.at(size_t(pageIndex)));
}

Routine CharacterPageController::ChangePage(int index)
{
    BlockTouches();
    SoundManager::instance->PlaySfxSound(pages.at(size_t(pageIndex))->pageUpAudio);
    for (const auto& layer : {backLayer, midLayer, sideLayer, stripLayer})
        layer->Leave(animeDuration);
    wheel->Leave(animeDuration);
    co_await Seconds(animeDuration);

    pageIndex = index;
    CreateNewPage();
    PassBy();
    SoundManager::instance->PlaySfxSound(pages.at(size_t(pageIndex))->pageComeAudio);
    for (const auto& layer : {backLayer, midLayer, sideLayer, stripLayer})
        layer->Return(animeDuration);
    if (isWheelOn)
        wheel->Return(animeDuration);
    SoundManager::instance->PlayBackgroundMusic(pages.at(size_t(pageIndex))->bgMusic);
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

// ---- The view ----

void MainMenuUIController::OnSettingsButtonClicked()
{
    UICallback::OnParentalLockScreenRequested([] { UICallback::OnSettingsViewRequested(); });
}

void MainMenuUIController::OnBackButtonClicked()
{
    SoundManager::instance->PlayButtonSound(0);
    GameManager::instance->LoadScene("2_Submenu", false);
}

SCENE_TYPE(WheelButton)
SCENE_TYPE(BackgroundLayer)
SCENE_TYPE(SideLayer)
SCENE_TYPE(ColouringBook)
SCENE_TYPE(CharacterPageController)
SCENE_TYPE(CharacterButtonAnimator)
SCENE_TYPE(CharacterSelectionHandler)
SCENE_TYPE(MainMenuUIController)
} // namespace ColouringGame
