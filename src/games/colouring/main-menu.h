// The menu: a wheel with a page of characters for each of its icons, on a stage that is set anew for each. Pages for
// which it has no icon are books of their own.
#pragma once

#include "games/colouring/characters.h"
#include "games/colouring/ui-manager.h"
#include "stage/animation.h"

namespace ColouringGame
{
// Turned by a swipe, or by a tap beside its middle.
class WheelButton : public Component
{
public:
    Event<> OnWheelMoveStarted;
    Event<int> OnWheelMoveCompleted;                                   // with the page that it points at
    void SetPages(const std::vector<Ref<CharacterPageDataSO>>& pages); // which it has icons for, from the first on
    int PageCount() const { return int(icons.size()); }
    int Page() const { return currentIndex; }
    void Unlock() { isLocked = false; }
    void Leave(float seconds); // down, out of view
    void Return(float seconds);

private:
    static constexpr float ROTATE_ANIM_DURATION = 0.5f;

    std::vector<Ref<Picture>> icons; // in the order in which they come up
    int currentIndex = 0;
    bool isLocked = false;
    Sound turnSound;
    Ref<Widget> stand;         // is what moves, with the wheel on it
    std::optional<float> home; // of the stand, in view

    void Turn(int steps);
    float Home();

    void WidgetClicked(PointerEvent& event) override;
    void WidgetDrag(PointerEvent&) override {}
    void WidgetDragEnd(PointerEvent& event) override;

    SCENE(WheelButton, FIELDS(icons, turnSound, stand))
};

// A row of the same picture, which follows the strip of characters more slowly, as what is further away does.
class BackgroundLayer : public Component
{
public:
    void Show(const BGData& background);
    void Follow(float strip);
    virtual void Leave(float seconds);
    virtual void Return(float seconds);

protected:
    std::vector<Ref<Picture>> tiles;

private:
    Vec2 away{0, 1}; // where it leaves to, in heights of the view
    float scrollSpeed = 0;

    SCENE(BackgroundLayer, FIELDS(away, tiles))
};

// At the sides: these fly apart.
class SideLayer : public BackgroundLayer
{
public:
    void Leave(float seconds) override { Spread(2000, seconds, Ease::InCubic); }
    void Return(float seconds) override { Spread(0, seconds, Ease::OutQuad); }

private:
    std::vector<float> places;

    void Spread(float apart, float seconds, Ease ease);
    void Created() override;

    SCENE(SideLayer, FROM(BackgroundLayer))
};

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
    Template<class CharacterSelectionHandler> characterButton;
    Ref<WheelButton> wheel;
    Ref<Picture> background;
    Ref<BackgroundLayer> backLayer, midLayer, sideLayer, stripLayer;
    Ref<ScrollView> scrollView;
    Ref<Object> blocker; // while the page changes
    int pageIndex = 0;
    bool isWheelOn = true, isFirstVisit = true;

    void OnGameModeChanged(GameMode mode);
    void PassBy();
    int BookPage(GameCategory category) const; // behind the last page where there is none
    void WheelButtonTurnOn();
    void WheelButtonTurnOff() { isWheelOn = false; }
    void CreateNewPageSet(GameCategory category);
    void ShowBooks();
    void CreateNewPage();
    void BlockTouches() { blocker->Show(); }
    Routine ChangePage(int index);
    void RequestPage(int index) { ChangePage(index); }
    void UpdatePosition(Vec2);

    void Created() override;
    void Enabled() override; // what was coloured meanwhile is seen

    SCENE(CharacterPageController, FIELDS(pages, books, oldBook, characterButton, wheel, background, backLayer,
                                          midLayer, sideLayer, stripLayer, scrollView, blocker))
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

class MainMenuUIController : public BaseUIController
{
public:
    void OnSettingsButtonClicked();

private:
    void OnBackButtonClicked() override;

    SCENE(MainMenuUIController, FROM(BaseUIController), CALLS(OnSettingsButtonClicked))
};
} // namespace ColouringGame
