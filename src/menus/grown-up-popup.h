// The parental gate: a small sum before whatever is for grown-ups.
#pragma once

#include "stage/component.h"

class Label;
class Picture;

namespace Menus
{
class GrownUpPopup : public Component
{
public:
    static inline Ref<GrownUpPopup> instance;

    // Opens the gate; the action runs after the right answer only.
    void AddOnParentAccessListener(std::function<void()> onParentAccess);
    void OnNumberButtonClick(int index);
    void CloseButtonClick();
    std::string GenerateSumEquation();

private:
    Ref<Label> inputText, viewEquation;
    Ref<Picture> inputField;
    Ref<Object> keyPanel;
    float shake = 3;  // of a wrong answer, to the right
    Color wrongColor; // of the field after one, for a moment
    Sound wrongSound;

    bool stopClick = false; // while a wrong answer shakes
    int count = 0;          // digits typed
    int sumOfEquation = 0;
    int tempSum = 0; // the digits read as a number
    std::function<void()> onParentAccess;

    void Created() override;
    void ClearInput();
    void LetIn();
    void Refuse();

    SCENE(GrownUpPopup, FIELDS(inputText, viewEquation, inputField, keyPanel, shake, wrongColor, wrongSound),
          CALLS(OnNumberButtonClick, CloseButtonClick))
};

// On a button that only grown-ups may use:
//
//     "Button": { "onClick": ["Star.Ask"] }, "GrownUpsOnly": { "then": ["StorePage.Show"] }
class GrownUpsOnly : public Component
{
public:
    void Ask();

private:
    Responses then;

    SCENE(GrownUpsOnly, FIELDS(then), CALLS(Ask))
};
} // namespace Menus
