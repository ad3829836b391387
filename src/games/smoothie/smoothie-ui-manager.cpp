#include "games/smoothie/smoothie-ui-manager.h"

#include "games/smoothie/smoothie-scroll.h"
#include "stage/scene.h"
#include "toolkit/hints/hint.h"

using Common::Hint;

namespace Yumvale::Smoothie
{
void SmoothieUIManager::Enabled()
{
    for (auto& list : scrollList)
        list->ThrowRespone.Add(this, &SmoothieUIManager::GetResponseFromScroll);
}

void SmoothieUIManager::Disabled()
{
    for (auto& list : scrollList)
        if (list)
            list->ThrowRespone.Remove(this, &SmoothieUIManager::GetResponseFromScroll);
}

void SmoothieUIManager::FirstFrame()
{
    StoreData();
    prevButton->Clicked.Add(this, &SmoothieUIManager::PreviousButtonPress);
    nextButton->Clicked.Add(this, &SmoothieUIManager::NextButtonPress);
}

void SmoothieUIManager::StoreData()
{
    defScalPrevButton = prevButton->object.Scale();
    defScalNextButton = nextButton->object.Scale();
    downPosPrevButton = prevButton->Get<Widget>()->Anchored();
    downPosNextButton = nextButton->Get<Widget>()->Anchored();
    PreviousButtonActivation(false);
    NextButtonActivation(false);
    EnableNextButton(false);
    progress = progressBar->object.Child(0)->Get<Picture>();
    ProgressBarMove(ENUM::Direction::Up, 0);
    for (auto& list : scrollList)
    {
        list->Move(ENUM::Direction::Right, 0);
        list->Activation(false);
    }
}

// ---- Buttons ----

void SmoothieUIManager::PreviousButtonPress()
{
    if (std::exchange(isPrevButtonLocked, true))
        return;
    PlayCommonSound(Clip::Pressed);
    ButtonPress(ENUM::Button::Back);
    PreviousButtonActivation(false);
    ScrollItemTouchControl(true);
    After(0.3f, [this] { UnlockPrevButton(); });
}

void SmoothieUIManager::NextButtonPress()
{
    if (std::exchange(isNextButtonLocked, true))
        return;
    PlayCommonSound(Clip::Pressed);
    ButtonPress(ENUM::Button::Next);
    NextButtonActivation(false);
    ScrollItemTouchControl(true);
    After(0.3f, [this] { UnlockNextButton(); });
}

Vec2 SmoothieUIManager::PreviousButtonActivation(bool isActive)
{
    prevButtonRoutine.Stop();
    HideButton(prevButton, defScalPrevButton);
    if (isActive)
        prevButtonRoutine = ShowButton(prevButton, defScalPrevButton);
    return prevButton->object.Position();
}

Ref<Object> SmoothieUIManager::NextButtonActivation(bool isActive)
{
    nextButtonRoutine.Stop();
    HideButton(nextButton, defScalNextButton);
    if (isActive)
        nextButtonRoutine = ShowButton(nextButton, defScalNextButton);
    return nextButton->object;
}

void SmoothieUIManager::HideButton(Ref<Button> button, Vec2 scale)
{
    button->SetAnswers(false);
    button->object.Hide();
    OffAnimation(button->object);
    button->object.SetScale(Vec3(scale, 0));
}

Routine SmoothieUIManager::ShowButton(Ref<Button> button, Vec2 scale)
{
    button->object.Show();
    co_await Seconds(0.5f);
    button->SetAnswers(true);
    button->object.ScaleTo(Vec3(1.2f * scale, 0), 0.5f).Loop(forever, LoopType::BackAndForth);
}

void SmoothieUIManager::NextButtonMove(ENUM::Direction dir, float duration)
{
    Ref<Widget> place = nextButton->Get<Widget>();
    Vec2 to = downPosNextButton;
    if (dir == ENUM::Direction::Left)
        to.x = -150;
    if (duration <= 0)
    {
        place->SetAnchored(to);
        return;
    }
    nextButton->SetAnswers(false);
    place->MoveTo(to, duration).Then([this] { nextButton->SetAnswers(true); });
}

Object& SmoothieUIManager::EnableNextButton(bool isActive)
{
    fruitCutNextBtn->object.Show(isActive);
    return fruitCutNextBtn->object;
}

// ---- The progress bar ----

void SmoothieUIManager::ProgressBarMove(ENUM::Direction dir, float duration)
{
    if (dir == ENUM::Direction::Down)
    {
        progressBar->object.Show();
        progressBar->MoveYTo(-50, duration).Delay(1);
    }
    if (dir == ENUM::Direction::Up)
        progressBar->MoveYTo(250, duration).Then([this] { progressBar->object.Hide(); });
}

void SmoothieUIManager::SetProgress(bool isReset, float target)
{
    progressRoutine.Stop();
    if (!isReset)
    {
        progressRoutine = FillTo(std::clamp(target, 0.f, 1.f));
        return;
    }
    progress->fill = 0;
    inc = 0.33f;
    ProgressCompleted = false;
    ProgressBarMove(ENUM::Direction::Down, 0.5f);
}

void SmoothieUIManager::Progress()
{
    if (ProgressCompleted)
        return;
    successes.Climb();
    SetProgress(false, inc);
    inc += isFirst ? 0.35f : 0.085f;
}

Routine SmoothieUIManager::FillTo(float target)
{
    constexpr float speed = 5;
    while (std::abs(progress->fill - target) > 0.001f)
    {
        progress->fill = Lerp(progress->fill, target, std::min(FrameTime() * speed, 1.f));
        co_await NextFrame();
    }
    progress->fill = target;
    if (target <= 0.99f)
        co_return;
    ProgressCompleted = true;
    if (std::exchange(isFirst, true))
        Hint::Next(NextButtonActivation(true));
    else
        ProgressComplete();
}

// ---- The side lists ----

void SmoothieUIManager::ScrollMovement(bool isForward, bool isHideFromScreen)
{
    scrollRoutine.Stop(); // what is still out of view stays there
    if (scrollIndex > 0)
        scrollList.at(size_t(scrollIndex - 1))->Move(ENUM::Direction::Right, 0.2f);
    if (isHideFromScreen)
        return;
    scrollIndex += isForward ? 1 : -1;
    scrollRoutine = SlideIn(scrollList.at(size_t(scrollIndex - 1)));
}

Routine SmoothieUIManager::SlideIn(Ref<SmoothieScroll> list)
{
    co_await Seconds(0.3f);
    list->Activation(true);
    co_await Seconds(0.2f);
    list->Move(ENUM::Direction::Left, 0.2f);
}

Ref<Object> SmoothieUIManager::GetScrollPos() const { return scrollList.at(size_t(scrollIndex - 1))->object; }

void SmoothieUIManager::ScrollItemTouchControl(bool isEnabled)
{
    for (auto& list : scrollList)
        if (list->id == currentScroll)
            list->ItemTouchController(isEnabled);
}

void SmoothieUIManager::GetResponseFromScroll(ENUM::Number id, Sprite sprite, Vec2 position, Color color)
{
    currentScroll = id;
    ThrowRespone(id, sprite, position, color);
}

SCENE_TYPE(SmoothieUIManager)
} // namespace Yumvale::Smoothie
