// Turns the pages of a list that shows one at a time: on its ScrollView, whose content holds them side by side. An
// arrow to each side brings the next one, and whenever the list appears it gives a short look at the second page, so
// that a child knows of it.
//
//     "ScrollView": { "content": "Entries", "vertical": false },
//     "ScrollSnapArrowController": { "leftButton": "Left", "rightButton": "Right" }
#pragma once

#include "stage/widgets.h"

namespace Common
{
class ScrollSnapArrowController : public Component
{
public:
    void OnLeftClick() { TurnTo(currentPanel - 1); }
    void OnRightClick() { TurnTo(currentPanel + 1); }
    void EndShowingUnder(Vec2 finger); // that means what it has seen on the first page, though another one is passing

private:
    int totalPanels = 2, currentPanel = 0;
    bool isShowing = false; // the second page
    Ref<Button> leftButton, rightButton;

    void Enabled() override { AutoScroll(); }
    Routine AutoScroll();
    void TurnTo(int page);
    void SetAnswers(bool on);

    SCENE(ScrollSnapArrowController, FIELDS(totalPanels, leftButton, rightButton), CALLS(OnLeftClick, OnRightClick))
};
} // namespace Common
