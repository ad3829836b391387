// The buttons, the progress bar, and the nine side lists that take turns at the right edge.
#pragma once

#include "games/smoothie/smoothie-assets.h"
#include "stage/widgets.h"

namespace Yumvale::Smoothie
{
class SmoothieScroll;

class SmoothieUIManager : public Component
{
public:
    Event<ENUM::Number, Sprite, Vec2, Color> ThrowRespone; // something has left a list
    Event<ENUM::Button> ButtonPress;
    Event<> ProgressComplete;
    static inline Ref<Object> DragEndPos; // where the things of the lists belong

    // Buttons. These two answer where the button is.
    Ref<Object> NextButtonActivation(bool isActive);
    Vec2 PreviousButtonActivation(bool isActive);
    void NextButtonMove(ENUM::Direction dir, float duration); // Right: beside the lists, Left: where they stand
    Object& EnableNextButton(bool isActive);                  // that of the cutting
    void SetTick(bool) {}                                     // the buttons have none
    void OffAnimation(Ref<Object> button) { button->CompleteTweens(); }
    void UnlockPrevButton() { isPrevButtonLocked = false; }
    void UnlockNextButton() { isNextButtonLocked = false; }

    // The progress bar.
    bool ProgressCompleted = false;
    void ProgressBarMove(ENUM::Direction dir, float duration);
    void SetProgress(bool isReset, float target);
    void Progress(); // one more step

    // The side lists.
    void ScrollMovement(bool isForward, bool isHideFromScreen);
    Ref<Object> GetScrollPos() const;            // the list that comes or is there
    void ScrollItemTouchControl(bool isEnabled); // of the list that was used last

private:
    std::vector<Ref<SmoothieScroll>> scrollList; // in the order of their ids
    Ref<Button> prevButton, nextButton, fruitCutNextBtn;
    Ref<Widget> progressBar;
    Ref<Picture> progress;
    Vec2 defScalPrevButton{1}, defScalNextButton{1}, downPosPrevButton{0}, downPosNextButton{0};
    bool isPrevButtonLocked = false, isNextButtonLocked = false;
    Routine prevButtonRoutine, nextButtonRoutine, progressRoutine, scrollRoutine;
    int scrollIndex = 0; // of the list that comes next
    float inc = 0;       // what the bar shows after the next step
    ENUM::Number currentScroll = ENUM::Number::One;
    bool isFirst = false; // the bar has been full once
    Common::Ladder successes;

    void Enabled() override;
    void FirstFrame() override;
    void Disabled() override;

    void StoreData();
    void PreviousButtonPress();
    void NextButtonPress();
    void HideButton(Ref<Button> button, Vec2 scale);
    Routine ShowButton(Ref<Button> button, Vec2 scale);
    Routine FillTo(float target);
    Routine SlideIn(Ref<SmoothieScroll> list);
    void GetResponseFromScroll(ENUM::Number id, Sprite sprite, Vec2 position, Color color);

    SCENE(SmoothieUIManager, FIELDS(scrollList, prevButton, nextButton, progressBar, fruitCutNextBtn))
};
} // namespace Yumvale::Smoothie
