// The pages of the menu: a wheel with an icon for each, on a stage that is set anew for each. Those for which it has no
// icon are books of their own.
#pragma once

#include "games/colouring/category-wheel.h"
#include "games/colouring/character-button.h"
#include "games/colouring/page-background.h"

namespace ColouringGame
{
// On the edge of the stage: one page of its own. It is away while it is open.
class ColouringBook : public Component
{
public:
    GameCategory category = GameCategory::Fantasy;
    void SetPage(const CharacterPageDataSO& page);

private:
    Ref<Picture> cover, sign;

    SCENE(ColouringBook, FIELDS(category, cover, sign))
};

class CharacterPageController : public Component
{
    static constexpr float animeDuration = 1;

    std::vector<Ref<CharacterPageDataSO>> pages; // those without characters are left out
    std::vector<Ref<ColouringBook>> books;
    Ref<Object> oldBook; // brings back the wheel
    Template<CharacterSelectionHandler> characterButton;
    Ref<WheelButton> wheel;
    Ref<Picture> background;
    Ref<BackgroundLayer> backLayer, midLayer, sideLayer, stripLayer;
    Ref<ScrollView> scrollView;
    Ref<Object> blocker; // while the page changes
    Ref<Object> hand;    // there is nobody to tap then
    int pageIndex = 0;
    bool isWheelOn = true, isFirstVisit = true;

    void OnGameModeChanged(GameMode mode);
    void CreateNewPage();
    Routine ChangePage(int index);
    void RequestPage(int index) { ChangePage(index); }
    void PassBy();
    void BlockTouches();
    void LetTouch();
    void UpdatePosition(Vec2);
    void WheelButtonTurnOn();
    void WheelButtonTurnOff() { isWheelOn = false; }
    void CreateNewPageSet(GameCategory category);
    int BookPage(GameCategory category) const; // behind the last page where there is none
    void ShowBooks();

    void Created() override;
    void Enabled() override; // what was coloured meanwhile is seen

    SCENE(CharacterPageController, FIELDS(pages, books, oldBook, characterButton, wheel, background, backLayer,
                                          midLayer, sideLayer, stripLayer, scrollView, blocker, hand))
};
} // namespace ColouringGame
