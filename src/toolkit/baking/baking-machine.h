// Bakes: one panel after the other offers things to choose from, until the cake is decorated. What a choice changes and
// which station works with it stands with each step in the scene (baking-step.h). Between some of the panels the child
// works with its own hands.
#pragma once

#include "stage/widgets.h"
#include "toolkit/lists/way-on.h"
#include "toolkit/sounds/game-sounds.h"

class Collider;

namespace Yumvale::Baking
{
class BakingPanel;
class BakingStep;

enum class Clip
{
    Music,
    Taken,
    Fits,
    Slides,
    PanelLeaves,
    Appears,
    Eats,
    Cheers
};
using Common::PlayCommonSound;

class BakingMachine : public Component, public Common::GameSounds<Clip>
{
public:
    static inline Ref<BakingMachine> instance;

    void Start(); // with the first panel
    void NextButtonClick();
    void PreviousButtonClick();
    void NextPanel();        // where tapping has led on
    bool IsOffering() const; // a panel is there

    void Select(BakingStep& step, int choice, const Collider& target);
    void fillbar_fillProcess();                 // by one share
    void PlaySound(Sound clip);                 // for clips
    void ReloadScene();                         // for the next customer
    void ReplayButtonClick() { ReloadScene(); } // at once

    int stickerOrder = 605; // of the next thing that is laid on the cake
    Ref<Object> wished;     // the pictures of what somebody thinks of, on the wish

protected:
    virtual void InstantiatePetAndMove() {} // something was chosen on the last panel: the first sticker is on the cake

    void Created() override;
    void FirstFrame() override;
    void Frame() override;
    void HidePanel(); // upwards
    void HideButtons();
    void OfferToFinish(const Ref<Object>& button); // the child may also go on decorating
    void EndDecorating();
    void FillAll(); // of the progress, whatever was left out

    Ref<Picture> fillbar;

private:
    Ref<Object> wish; // stays in sight while the child bakes

    BakingPanel& Panel() const;
    bool IsLast() const;
    bool IsWorking() const;
    bool HasWayBack() const;
    void GoTo(int panel);
    void ShowButtons();
    void RestButtons();
    void ShowHint();
    Routine Work(Ref<BakingStep> step);
    Routine PutAway(Ref<Object> station, float distance);
    void Finish(BakingStep& step);
    void Count(BakingStep& step);

    std::vector<Ref<BakingPanel>> topPanels; // in the order of the steps
    int topPanelIndex = 0;
    Ref<Object> atWork;  // the station, as long as it is seen
    Ref<Object> leaving; // the last one
    Common::WayOn wayOn;
    std::optional<int> goesTo; // the panel that was asked for meanwhile
    Ref<Button> previousButton, nextButton;
    int total_Number_Of_Progress = 17; // up to the first topping
    int progress = 0;
    bool isReloading = false;

    SCENE(BakingMachine,
          FIELDS(topPanels, previousButton, nextButton, fillbar, wish, wished, total_Number_Of_Progress, commonSounds),
          CALLS(NextButtonClick, PreviousButtonClick, PlaySound, ReplayButtonClick))
};
} // namespace Yumvale::Baking
