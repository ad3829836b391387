// The buttons, the bars of the baking and the smashing, and the side lists that take turns at the right edge.
#pragma once

#include "games/waffle/waffle-assets.h"
#include "stage/widgets.h"

namespace Yumvale::Waffle
{
class WaffleScroll;

class WaffleUIManager : public Component
{
public:
    static inline Ref<WaffleUIManager> Instance;

    // Buttons.
    void NextButtonActivity();
    void PrevButtonActivity() {}
    Vec3 NextButtonActivation(bool isActive); // answers where it is
    void PrevButtonActivation(bool isActive);
    float NextButtonMovement(float duration); // slides in; answers how long that takes
    bool IsMixing() const { return nextCount == Maker; }

    // Side lists: each change brings the next one.
    void ScrollChange(bool isOnlyHide);
    Ref<Object> GetScrollPos() const; // the list that comes or is there
    bool IsScrollShown() const;
    void TouchControl(bool isEnabled); // of the one on screen

    // Bars. The first belongs to the fire: each ball that is put out moves its marker.
    void ProgressBarActivity(bool isFirst);
    void IndicatorController();
    void OnTapProgress(); // a fruit was smashed

private:
    // What Next leads to.
    enum Step
    {
        Batter,
        Maker,
        Butter,
        Stickers,
        Serving
    };
    int nextCount = Batter;

    std::vector<Ref<WaffleScroll>> scrolls; // ingredients, bottles, shapes, fruits, stickers
    int ScrollIndex = 0;                    // of the list that comes next
    Ref<Button> prevBtn, nextBtn;
    Vec2 defPosNextButton{0};

    Ref<Object> progressBar1, progressBar2;
    Vec2 defPosProgress1{0}, defPosProgress2{0};
    Ref<Widget> indicator1;
    Common::Ladder successes; // balls put out, then fruits smashed
    Tween marker;
    float xIndicator = 0, maxXIndicator = 450, xInc = 42.5f;
    bool protect = false; // the fire has done its work
    Ref<Picture> indicator2;
    Tween filling;
    float currentTarget = 0, smashInc = 0.1f, fillDuration = 0.3f;

    void Created() override;
    void FirstFrame() override;
    void FillProgress();
    void Leave(Ref<Object> bar, Vec2 shownPos);

    SCENE(WaffleUIManager, FIELDS(scrolls, prevBtn, nextBtn, progressBar1, indicator1, progressBar2, indicator2,
                                  maxXIndicator, xInc, smashInc))
};
} // namespace Yumvale::Waffle
