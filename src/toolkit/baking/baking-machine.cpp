/*
 * Leads through the panels by index and runs the station that belongs to a choice. Select shows
 * the choice, then either finishes the step at once or starts Work, which sends the panel away,
 * lets the station play and brings the panel back. GoTo changes the panel, but while a station is
 * at work it only notes the wish in goesTo, and Work carries it out at its end. Finish counts the
 * step and decides on buttons and hint.
 */
#include "toolkit/baking/baking-machine.h"

#include "services/sound-manager.h"
#include "toolkit/baking/baking-step.h"
#include "toolkit/hints/hint.h"
#include "toolkit/rounds/rounds.h"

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
    Common::OpenGame(commonSounds[Clip::Music]);
    for (const Ref<BakingPanel>& panel : topPanels)
        panel->FirstStep().Wish();
}

void BakingMachine::Frame()
{
    // The way is asked first and so in every frame, working or not. Once it is open, Next may
    // appear before the station is done.
    if (wayOn.IsOpen(IsWorking()) && IsWorking() && Panel().isSelected && !goesTo)
        ShowButtons();
}

// ---- From panel to panel ----

void BakingMachine::Start()
{
    if (wish)
        wish->Show();
    GoTo(0);
}

void BakingMachine::NextPanel() { GoTo(topPanelIndex + 1); }

// Quick fingers would skip a panel.
void BakingMachine::RestButtons()
{
    constexpr float pause = 0.8f;
    for (const Ref<Button>& button : {nextButton, previousButton})
    {
        button->answers = false;
        After(pause, [button] { button->answers = true; });
    }
}

void BakingMachine::NextButtonClick()
{
    PlayCommonSound(Clip::Slides);
    RestButtons();
    // The index stays where it is while something else takes over, so a later NextPanel goes on
    // from this panel.
    if (Panel().leadsTo.Empty())
        return GoTo(topPanelIndex + 1);
    Hint::Off();
    HideButtons();
    HidePanel();
    Panel().leadsTo();
}

void BakingMachine::PreviousButtonClick()
{
    PlayCommonSound(Clip::Slides);
    RestButtons();
    GoTo(topPanelIndex - 1);
}

void BakingMachine::GoTo(int panel)
{
    // Only the last request counts. Hidden buttons stay hidden, since Frame shows none while
    // goesTo is set.
    if (IsWorking()) // that is finished first
    {
        goesTo = panel;
        return HideButtons();
    }
    Panel().object.Hide();
    topPanelIndex = panel;
    wayOn = {};
    Panel().Come();
    ShowButtons();
    ShowHint();
}

bool BakingMachine::IsLast() const { return topPanelIndex + 1 == int(topPanels.size()) && Panel().leadsTo.Empty(); }
BakingPanel& BakingMachine::Panel() const { return *topPanels.at(size_t(topPanelIndex)); }

bool BakingMachine::IsOffering() const { return !Panel().IsAway(); }
bool BakingMachine::IsWorking() const { return atWork && atWork->IsVisible(); }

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
    // This also keeps the index below from becoming -1. If panel 3 is final, one can go back from
    // it until something is chosen there, but never from 4 to 3.
    if (topPanelIndex == 0 || (Panel().isFinal && Panel().isSelected))
        return false;
    return !topPanels.at(size_t(topPanelIndex - 1))->isFinal;
}

void BakingMachine::ShowHint()
{
    const BakingStep& step = Panel().FirstStep();
    // Relies on the button's present state, so ShowButtons has to run before this.
    bool mayGoOn = nextButton->object.IsShown();
    if (mayGoOn && !step.IsWanted())
        return Hint::Next(nextButton);
    step.ShowHint();
    Hint::Hand::instance->Insist(!mayGoOn);
}

void BakingMachine::OfferToFinish(const Ref<Object>& button)
{
    PlayCommonSound(Clip::Appears);
    button->Show();
    Hint::Next(button);
}

void BakingMachine::EndDecorating()
{
    Hint::Off();
    if (wish)
        wish->Hide();
    HidePanel();
    FillAll();
}

// ---- Something was chosen ----

void BakingMachine::Select(BakingStep& step, int choice, const Collider& target)
{
    PlayCommonSound(Clip::Fits);
    // Comes before the checks, so even a hurried second choice changes what is seen, though it
    // starts no work.
    step.ShowChoice(choice, target);
    if (Panel().IsAway()) // a second one in a hurry: the step is at work already
        return;
    if (!step.station)
        Finish(step);
    else if (step.object.IsWithin(Panel().object)) // else it was still on its way when Next was tapped
        Work(step);
}

Routine BakingMachine::Work(Ref<BakingStep> step)
{
    Hint::Off();
    Ref<Object> station = step->station->object;
    // With handwork to follow, nothing counts as at work, and GoTo isn't held up.
    atWork = step->next ? nullptr : station;
    if (!atWork || !wayOn.IsOpen(true))
        HideButtons();
    HidePanel();
    // The same station may still be sliding out. Shown now, it would be hidden again when PutAway
    // ends.
    if (leaving == station) // since the last time
        co_await Until([this] { return !leaving; });
    station->Show();
    if (step->next)
    {
        Panel().LetTouch(false); // what is worked with now can't be changed any more
        Count(*step);
        // The panel stays away and Finish isn't called, which is why the step was counted above.
        step->next->Await();
        co_return;
    }
    co_await Seconds(step->station->Length(step->station->State()));
    PutAway(station, step->leavesBy);
    // Ends when PutAway has hidden the station, or sooner if another panel was asked for; the
    // slide then goes on by itself.
    co_await Until([&] { return goesTo || !IsWorking(); });
    atWork = nullptr;
    if (!goesTo)
        Panel().Come();
    // If another panel was asked for, this one is still away, and Finish only counts and marks it
    // as selected. atWork is empty by now, so the GoTo below isn't put off again.
    Finish(*step);
    if (goesTo)
        GoTo(*std::exchange(goesTo, std::nullopt));
}

Routine BakingMachine::PutAway(Ref<Object> station, float distance)
{
    PlayCommonSound(Clip::Slides);
    leaving = station;
    Vec3 place = station->LocalPosition();
    Fade::Of(*station).answers = false;
    co_await station->MoveBy({distance, 0, 0}, 1);
    co_await Seconds(0.1f);
    station->Hide();
    // Put back only once hidden, so the next Work finds the station in its place and the child
    // sees no jump.
    station->SetLocalPosition(place);
    Fade::Of(*station).answers = true;
    leaving = nullptr;
}

void BakingMachine::Finish(BakingStep& step)
{
    Count(step);
    if (!step.object.IsWithin(Panel().object)) // a topping laid anew when its panel has gone
        return;
    // Choosing again on the last panel mustn't call InstantiatePetAndMove a second time.
    bool isFirst = !std::exchange(Panel().isSelected, true);
    if (Panel().IsAway()) // for one more of it
        return;
    if (!IsLast())
    {
        ShowButtons();
        if (Panel().FirstStep().IsWanted())
            Hint::Hand::instance->Insist(false); // it goes on, so that each tap where it leads brings more
        else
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
    // A step moves the bar once, however often its choice is changed.
    if (!std::exchange(step.isCounted, true))
        fillbar_fillProcess();
}

void BakingMachine::fillbar_fillProcess()
{
    ++progress;
    // The third of 17 shares fills it to about 0.18; shares beyond the total leave it full.
    if (fillbar)
        fillbar->FillTo(std::min(1.f, float(progress) / float(total_Number_Of_Progress)), 1);
}

void BakingMachine::FillAll()
{
    // A filling that is still under way is ended first, so that two don't pull at the bar.
    fillbar->object.CompleteTweens();
    fillbar->FillTo(1, 1);
}

void BakingMachine::PlaySound(Sound clip) { SoundManager::instance->PlaySfxSound(std::move(clip)); }

void BakingMachine::ReloadScene()
{
    // Never reset here: later calls do nothing.
    if (std::exchange(isReloading, true))
        return;
    Common::NextRound();
}

SCENE_TYPE(BakingMachine)
} // namespace Yumvale::Baking
