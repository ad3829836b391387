// The menu: a wheel with a page of characters for each of its icons, on a stage that is set anew for each.
#pragma once

#include "games/colouring/characters.h"
#include "games/colouring/ui-manager.h"

namespace ColouringGame
{
// Turned by a swipe, or by a tap beside its middle.
class WheelButton : public Component
{
public:
    Event<> OnWheelMoveStarted;
    Event<int> OnWheelMoveCompleted; // with the page that it points at
    void SetPages(const std::vector<Ref<CharacterPageDataSO>>& pages);
    void Unlock() { isLocked = false; }

private:
    static constexpr float ROTATE_ANIM_DURATION = 0.5f;

    std::vector<Ref<Picture>> icons; // in the order in which they come up
    int currentIndex = 0, maxIndex = 0;
    bool isLocked = false;
    Sound turnSound;

    void Turn(int steps);

    void WidgetClicked(PointerEvent& event) override;
    void WidgetDrag(PointerEvent&) override {}
    void WidgetDragEnd(PointerEvent& event) override;

    SCENE(WheelButton, FIELDS(icons, turnSound))
};

// A row of the same picture, which follows the strip of characters more slowly, as what is further away does.
class BackgroundLayer : public Component
{
public:
    void Show(const BGData& background);
    void Follow(float strip);
    void Leave(float seconds);
    void Return(float seconds);

private:
    Vec2 away{0, 1}; // where it leaves to, in heights of the view
    std::vector<Ref<Picture>> tiles;
    float scrollSpeed = 0;

    SCENE(BackgroundLayer, FIELDS(away, tiles))
};

class CharacterPageController : public Component
{
    static constexpr float animeDuration = 1;

    std::vector<Ref<CharacterPageDataSO>> pages;
    Template<class CharacterSelectionHandler> characterButton;
    Ref<WheelButton> wheel;
    Ref<Picture> background;
    Ref<BackgroundLayer> backLayer, midLayer, sideLayer, stripLayer;
    Ref<ScrollView> scrollView;
    Ref<Object> blocker; // while the page changes
    int pageIndex = 0;

    void CreateNewPage();
    void BlockTouches() { blocker->Show(); }
    Routine ChangePage(int index);
    void RequestPage(int index) { ChangePage(index); }
    void UpdatePosition(Vec2);

    void Created() override;
    void Enabled() override; // what was coloured meanwhile is seen

    SCENE(CharacterPageController, FIELDS(pages, characterButton, wheel, background, backLayer, midLayer, sideLayer,
                                          stripLayer, scrollView, blocker))
};

// A character on the menu, as the child has coloured it. Then it is alive.
class CharacterSelectionHandler : public Component
{
public:
    void SetCharacter(Ref<CharacterSO> chosen);

private:
    Ref<Object> stand;
    Ref<CharacterSO> character;
    Ref<CharacterFigure> figure;

    void ApplyColor();
    void OnCharacterButtonClicked();

    void Created() override;

    SCENE(CharacterSelectionHandler, FIELDS(stand), CALLS(OnCharacterButtonClicked))
};

class MainMenuUIController : public BaseUIController
{
    void OnBackButtonClicked() override;

    SCENE(MainMenuUIController, FROM(BaseUIController))
};
} // namespace ColouringGame
