/*
 * Shows one page of characters at a time, chosen by the wheel or by a book. The first pages belong
 * to the wheel's icons, in their order, and those behind them are the books. A finished turn of
 * the wheel runs ChangePage, which clears the stage, builds the new page and brings it in, while a
 * book's page is built at once. Both set pageIndex before CreateNewPage, which reads it for the
 * figures, the scenery and the books on show.
 */
#include "games/colouring/character-pages.h"

#include "services/sound-manager.h"

using Pomerix::GameUtilities::SoundManager;

namespace ColouringGame
{
void CharacterPageController::Created()
{
    // Has to come before SetPages: icons and pages are matched by position, so the empty ones must
    // be gone before anything counts them.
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
    // A page change may have been under way when the menu was left, so the lock, the blocker and
    // the layers are all put back to rest.
    wheel->Unlock();
    LetTouch();
    for (const auto& layer : {backLayer, midLayer, sideLayer, stripLayer})
        layer->Return(0);
    isWheelOn ? wheel->Return(0) : wheel->Leave(0);
    // Read before the page is rebuilt and set again afterwards. The rebuilding makes new buttons,
    // and these look up the saved colourings.
    float place = scrollView->Place().x;
    CreateNewPage();
    scrollView->SetHorizontalPlace(place); // the one that was coloured is still in view
}

void CharacterPageController::OnGameModeChanged(GameMode mode)
{
    // The mode is tested first, so a change to another mode does not use up the first visit.
    if (mode == GameMode::Menu && std::exchange(isFirstVisit, false))
        PassBy();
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

// The old page's sound and the new page's music start together, but pageIndex changes only once
// the layers are out of view, so the figures are swapped unseen. The wheel, locked since its turn,
// is released last.
Routine CharacterPageController::ChangePage(int index)
{
    BlockTouches();
    SoundManager::instance->PlaySfxSound(pages.at(size_t(pageIndex))->pageUpAudio);
    SoundManager::instance->PlayBackgroundMusic(pages.at(size_t(index))->bgMusic);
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
    // Asked only now, because the wheel may have been turned off during the wait; then it stays
    // away.
    if (isWheelOn)
        wheel->Return(animeDuration);
    co_await Seconds(animeDuration);
    LetTouch();
    wheel->Unlock();
}

// Whoever stands at the end of a long strip is seen once.
void CharacterPageController::PassBy()
{
    TweenValue(this, 0, 0.5f, 2 * animeDuration, [this](float place) { scrollView->SetHorizontalPlace(place); });
}

void CharacterPageController::UpdatePosition(Vec2)
{
    // The scenery is shifted by how far the strip has moved, each layer in its own Follow.
    float strip = scrollView->content->Anchored().x;
    for (const auto& layer : {backLayer, midLayer, sideLayer})
        layer->Follow(strip);
}

void CharacterPageController::BlockTouches()
{
    blocker->Show();
    hand->Hide();
}

void CharacterPageController::LetTouch()
{
    blocker->Hide();
    hand->Show();
}

// ---- Books ----

void CharacterPageController::WheelButtonTurnOn()
{
    // The wheel kept its position while a book was open, so the child comes back to the page it
    // points at. If it is on already, nothing happens.
    if (!std::exchange(isWheelOn, true))
        ChangePage(wheel->Page());
}

void CharacterPageController::CreateNewPageSet(GameCategory category)
{
    const int page = BookPage(category);
    isWheelOn = page == int(pages.size()); // there is no such book
    if (isWheelOn)
        return;
    pageIndex = page;
    wheel->Leave(0);
    SoundManager::instance->PlayBackgroundMusic(pages.at(size_t(pageIndex))->bgMusic);
    CreateNewPage();
    PassBy();
}

int CharacterPageController::BookPage(GameCategory category) const
{
    // The search starts behind the wheel's pages, so a category that is only on the wheel is not
    // taken for a book. With 6 icons and 8 pages the answer is 6 or 7, or 8 for none. It needs at
    // least as many pages as icons, which SetPages has enforced by at().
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
        // The book that is open is missing from the edge, and so is one whose page was left out as
        // empty.
        book->object.Show(isThere && page != pageIndex);
        if (isThere)
            book->SetPage(*pages.at(size_t(page)));
    }
    oldBook->Show(!isWheelOn);
}

void ColouringBook::SetPage(const CharacterPageDataSO& page)
{
    cover->color = page.BackgroundColor;
    sign->sprite = page.icon;
}

SCENE_TYPE(ColouringBook)
SCENE_TYPE(CharacterPageController)
} // namespace ColouringGame
