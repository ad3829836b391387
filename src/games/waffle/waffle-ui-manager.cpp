#include "games/waffle/waffle-ui-manager.h"

#include "games/waffle/waffle-manager.h"
#include "games/waffle/waffle-scroll.h"
#include "toolkit/hints/hint.h"
#include "toolkit/looks/by-screen.h"
#include "toolkit/rounds/transition.h"

using Common::Hint;
using Pomerix::GameUtilities::Transition;

namespace Yumvale::Waffle
{
constexpr float outOfView = 3; // above the place of a bar

void WaffleUIManager::Created()
{
    if (Instance)
        Destroy(Ref<Component>(Instance));
    Instance = this;
    Ref<Widget> bar = progressBar2->Get<Widget>();
    bar->SetAnchored({Common::ByScreen(265.f, 350.f, 490.f), bar->Anchored().y});
}

void WaffleUIManager::FirstFrame()
{
    defPosNextButton = nextBtn->Get<Widget>()->Anchored();
    prevBtn->Clicked.Add(this, &WaffleUIManager::PrevButtonActivity);
    nextBtn->Clicked.Add(this, &WaffleUIManager::NextButtonActivity);
    PrevButtonActivation(false);
    NextButtonActivation(false);

    defPosProgress1 = progressBar1->Position();
    defPosProgress2 = progressBar2->Position();
    progressBar1->Hide();
    progressBar1->SetPosition(defPosProgress1 + Vec2(0, outOfView));
    progressBar2->SetPosition(defPosProgress2 + Vec2(0, outOfView));
    xIndicator = indicator1->Anchored().x;
}

// ---- Buttons ----

void WaffleUIManager::NextButtonActivity()
{
    WaffleManager& game = *WaffleManager::Instance;
    PlayCommonSound(Clip::Pressed);
    Hint::Off();
    NextButtonActivation(false);
    switch (nextCount)
    {
    case Batter:
        nextCount = Maker;
        game.CameraMove(ENUM::Sequence::Second, 2.5f, [this] { ScrollChange(false); });
        break;
    case Maker:
        nextCount = Butter;
        ScrollChange(true);
        game.WaffleMakerEntry();
        break;
    case Butter:
        nextCount = Stickers;
        ScrollChange(true);
        game.ButterActivity();
        break;
    case Stickers:
        nextCount = Serving;
        game.JamActivityEnd();
        break;
    case Serving:
        ScrollChange(true);
        Transition::Instance->CutScene(1, [&game] { game.FinalScene(); });
        break;
    default: break;
    }
}

Vec3 WaffleUIManager::NextButtonActivation(bool isActive)
{
    if (!nextBtn)
        return Vec3(0);
    nextBtn->object.Show(isActive);
    return nextBtn->object.Position();
}

void WaffleUIManager::PrevButtonActivation(bool isActive)
{
    if (prevBtn)
        prevBtn->object.Show(isActive);
}

float WaffleUIManager::NextButtonMovement(float duration)
{
    constexpr float outOfView = 250;
    NextButtonActivation(true);
    nextBtn->Get<Widget>()->SetAnchored(defPosNextButton + Vec2(outOfView, 0));
    nextBtn->Get<Widget>()->MoveXTo(defPosNextButton.x, duration);
    return duration;
}

// ---- Side lists ----

void WaffleUIManager::ScrollChange(bool isOnlyHide)
{
    if (ScrollIndex > 0)
        scrolls.at(size_t(ScrollIndex - 1))->Movement(ENUM::Direction::Right, 0.3f);
    if (!isOnlyHide)
        scrolls.at(size_t(ScrollIndex++))->Movement(ENUM::Direction::Left, 0.3f);
}

Ref<Object> WaffleUIManager::GetScrollPos() const { return scrolls.at(size_t(ScrollIndex - 1))->object; }

bool WaffleUIManager::IsScrollShown() const { return scrolls.at(size_t(ScrollIndex - 1))->IsShown(); }

void WaffleUIManager::TouchControl(bool isEnabled)
{
    if (ScrollIndex > 0 && IsScrollShown())
        scrolls.at(size_t(ScrollIndex - 1))->ItemTouchController(isEnabled);
}

// ---- Bars ----

void WaffleUIManager::ProgressBarActivity(bool isFirst)
{
    Ref<Object> bar = isFirst ? progressBar1 : progressBar2;
    if (!isFirst)
        indicator2->fill = 0;
    bar->Show();
    bar->MoveYTo((isFirst ? defPosProgress1 : defPosProgress2).y, 0.5f);
}

void WaffleUIManager::Leave(Ref<Object> bar, Vec2 shownPos) { bar->MoveYTo(shownPos.y + outOfView, 0.5f).Delay(0.5f); }

void WaffleUIManager::IndicatorController()
{
    successes.Climb();
    marker.Complete();
    if (xIndicator <= maxXIndicator)
    {
        xIndicator += xInc;
        marker = indicator1->MoveXTo(xIndicator, 0.5f);
    }
    else if (!std::exchange(protect, true))
    {
        WaffleManager::Instance->FireActivityEnd();
        Leave(progressBar1, defPosProgress1);
        successes.Restart();
    }
}

void WaffleUIManager::OnTapProgress()
{
    if (filling.IsRunning() || currentTarget >= 1)
        return;
    successes.Climb();
    currentTarget = std::min(currentTarget + smashInc, 1.f);
    filling = indicator2->FillTo(currentTarget, fillDuration).Ease(Ease::Linear).Then([this] { FillProgress(); });
}

void WaffleUIManager::FillProgress()
{
    if (!Nearly(currentTarget, 1))
        return;
    Leave(progressBar2, defPosProgress2);
    WaffleManager::Instance->JamActivityStart();
}

SCENE_TYPE(WaffleUIManager)
} // namespace Yumvale::Waffle
