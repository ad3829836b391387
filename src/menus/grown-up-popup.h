// The parental gate: a small sum before whatever is for grown-ups.
#pragma once

#include "stage/component.h"

class Label;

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
    Ref<Object> keyPanel;
    float shake = 3; // of a wrong answer, to the right

    bool stopClick = false; // while a wrong answer shakes
    int count = 0;          // digits typed
    int sumOfEquation = 0;
    int tempSum = 0; // the digits read as a number
    std::function<void()> onParentAccess;

    void Created() override;
    void ClearInput();
    void LetIn();
    void Refuse();

    SCENE(GrownUpPopup, FIELDS(inputText, viewEquation, keyPanel, shake), CALLS(OnNumberButtonClick, CloseButtonClick))
};
} // namespace Menus
