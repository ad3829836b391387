/*
 * Leads through a row of panels: a choice shows on its step, a station works on it if the step has
 * one, and the panel then counts as selected. Everything turns on topPanelIndex, through which
 * Panel() finds the current panel. Select hands on to Work or Finish, and Finish offers the next
 * panel or, on the last one, calls InstantiatePetAndMove. A step with a tap leaves the machine
 * waiting until something outside calls NextPanel, as the bowl and the oven do.
 */
#include "games/baking/baking-machine.h"

#include "games/baking/baking-step.h"
#include "games/baking/baking-taps.h"
#include "services/common-callbacks.h"
#include "services/sound-manager.h"
#include "stage/scene.h"
#include "toolkit/hints/hint.h"
#include "toolkit/rounds/transition.h"

using namespace Pomerix::GameUtilities;
using Common::Hint;

namespace Yumvale::Baking
{
void BakingMachine::Created()
{
    instance = this;
    HideButtons();
}

void BakingMachine::FirstFrame()
{
    SoundManager::instance->PlayBackgroundMusic(commonSounds[Clip::Music], 1);
    CommonCallbacks::RaiseInterstitialAdsRequest();
    CommonCallbacks::RaiseBannerAdsRequest();
    CommonCallbacks::RaiseLogEventSceneNameRequested();
}

// ---- From panel to panel ----

void BakingMachine::Start() { GoTo(0); }
void BakingMachine::NextPanel() { GoTo(topPanelIndex + 1); }

void BakingMachine::NextButtonClick()
{
    PlayCommonSound(Clip::Slides);
    GoTo(topPanelIndex + 1);
}

void BakingMachine::PreviousButtonClick()
{
    PlayCommonSound(Clip::Slides);
    GoTo(topPanelIndex - 1);
}

void BakingMachine::GoTo(int panel)
{
    // Hidden before the index changes, because Panel() means the new panel afterwards.
    Panel().object.Hide();
    topPanelIndex = panel;
    Panel().Come();
    ShowButtons();
    ShowHint();
}

// at() throws for an index outside the row, also for -1, which becomes a huge size_t.
BakingPanel& BakingMachine::Panel() const { return *topPanels.at(size_t(topPanelIndex)); }

void BakingMachine::HidePanel()
{
    PlayCommonSound(Clip::PanelLeaves);
    Panel().Leave();
}

void BakingMachine::ShowButtons()
{
    nextButton->object.Show(Panel().isSelected && !IsLast());
    previousButton->object.Show(HasWayBack());
}

void BakingMachine::HideButtons()
{
    nextButton->object.Hide();
    previousButton->object.Hide();
}

// What has been mixed or baked stays so.
bool BakingMachine::HasWayBack() const
{
    // With panel 1 final, panel 2 has no way back to it, and panel 1 loses its own way back once
    // something is selected there.
    if (topPanelIndex == 0 || (Panel().isFinal && Panel().isSelected))
        return false;
    return !topPanels.at(size_t(topPanelIndex - 1))->isFinal;
}

void BakingMachine::ShowHint()
{
    if (nextButton->object.IsShown())
        Hint::Tap(nextButton);
    else
        Panel().FirstStep().ShowHint();
}

// ---- Something was chosen ----

void BakingMachine::Select(BakingStep& step, int choice, const Collider& target)
{
    PlayCommonSound(Clip::Fits);
    step.ShowChoice(choice, target);
    if (Panel().IsAway()) // a second one in a hurry: the step is at work already
        return;
    if (step.station)
        Work(step);
    else
        Finish(step);
}

Routine BakingMachine::Work(Ref<BakingStep> step)
{
    Hint::Off();
    HideButtons();
    HidePanel();
    Ref<Object> station = step->station->object;
    station->Show();
    if (step->tap)
    {
        // Counted now, since this path never reaches Finish.
        Count(*step);
        step->tap->Await();
        co_return;
    }
    co_await Seconds(step->station->Length(step->station->State()));
    PlayCommonSound(Clip::Slides);
    // Kept so that the station can be put back after sliding out and stands in its place when it
    // is shown again.
    Vec3 place = station->LocalPosition();
    co_await station->MoveBy({step->leavesBy, 0, 0}, 1);
    station->Hide();
    station->SetLocalPosition(place);
    Panel().Come();
    Finish(*step);
}

void BakingMachine::Finish(BakingStep& step)
{
    Count(step);
    if (!step.object.IsWithin(Panel().object)) // a topping laid anew when its panel has gone
        return;
    // exchange gives the old value, so choosing again on the last panel doesn't start the ending
    // twice.
    bool isFirst = !std::exchange(Panel().isSelected, true);
    if (!IsLast())
    {
        ShowButtons();
        ShowHint();
    }
    else if (isFirst)
    {
        Hint::Off();
        HideButtons();
        InstantiatePetAndMove();
    }
}

void BakingMachine::Count(BakingStep& step)
{
    if (!std::exchange(step.isCounted, true))
        fillbar_fillProcess();
}

void BakingMachine::fillbar_fillProcess()
{
    ++progress;
    // The casts keep the fraction: 3 of 8 fills to 0.375, and 9 of 8 stops at 1.
    fillbar->FillTo(std::min(1.f, float(progress) / float(total_Number_Of_Progress)), 1);
}

void BakingMachine::PlaySound(Sound clip) { SoundManager::instance->PlaySfxSound(std::move(clip)); }

void BakingMachine::ReloadScene()
{
    CommonCallbacks::RaiseInterstitialAdsRequest();
    Transition::Instance->CutScene(0.8f, [] { LoadScene(ActiveScene()); });
}

SCENE_TYPE(BakingMachine)
} // namespace Yumvale::Baking
