/*
 * Drifts a row of app buttons to the left and shifts it by one lap at either end, so that it seems
 * endless. Fill makes equal rounds of the app list, Measure adds up the width of one, and Frame
 * wraps the content by that width. Two flags hold the drift back: stopcall while a finger is down,
 * isScroll while a swipe coasts.
 */
#include "menus/lower-infinite-scroll.h"

#include "stage/device.h"
#include "stage/widgets.h"

namespace Menus
{
constexpr float drift = 0.01f;     // world units in a physics step
constexpr float slowestSwipe = 50; // canvas units a second

void LowerInfiniteScroll::Created()
{
    if (gameAppListSO->gameAppData.empty())
        object.Hide();
}

void LowerInfiniteScroll::FirstFrame()
{
    horizontalLayout = contentPanelTransform->Get<Row>();
    scrollRect->Scrolled.Add(this, &LowerInfiniteScroll::ValueChange);
    if (itemList.empty())
        Fill();
    Measure();
}

// So many rounds that the view is covered wherever one of them begins.
void LowerInfiniteScroll::Fill()
{
    const auto& apps = gameAppListSO->gameAppData;
    float lap = (appButton.Original().Get<Widget>()->Size().x + horizontalLayout->gap) * float(apps.size());
    // With a lap of 800 and a view of 1000 this gives 1 + 2 = 3 rounds, 2400 wide: even shifted by
    // a whole lap, 1600 are left to cover the view.
    int rounds = int(scrollRect->Get<Widget>()->Size().x / lap) + 2;
    for (int round = 0; round < rounds; ++round)
        for (size_t i = 0; i < apps.size(); ++i)
        {
            Button& button = Create(appButton, contentPanelTransform->object);
            button.Get<Picture>()->sprite = apps.at(i).icon;
            button.Clicked.Add(this, [this, i] { ClickMoreAppsButton(int(i)); });
            // Only the first round is listed, as Measure must get the width of one lap and not of
            // all.
            if (round == 0)
                itemList.push_back(button.Get<Widget>());
        }
}

Routine LowerInfiniteScroll::Measure()
{
    // Until this wait is over totalWidth is 0, and a wrap puts the content back where it was.
    co_await Seconds(0.1f);
    totalWidth = 0;
    for (const Ref<Widget>& item : itemList)
        totalWidth += item->Size().x + horizontalLayout->gap;
}

void LowerInfiniteScroll::PhysicsStep()
{
    if (stopcall || isScroll)
        return;
    scrollRect->velocity = {0, 0};
    Object& content = contentPanelTransform->object;
    content.SetPosition(content.Position() - Vec3(drift, 0, 0));
}

void LowerInfiniteScroll::Frame()
{
    if (Pointer::Pressed() && scrollRect->Get<Widget>()->Contains(Pointer::World()))
        OnTap();
    // A release counts anywhere, so a finger lifted outside the view does not leave the drift
    // stopped.
    if (Pointer::Released())
        OntapRelease();

    // The wrap of the frame before moved the content by hand; the swipe gets back the speed it had
    // then.
    if (isUpdated)
    {
        isUpdated = false;
        scrollRect->velocity = oldVelocity;
    }
    // With a lap of 800, x = 5 becomes -795 and x = -803 becomes -3; both show the same buttons as
    // before.
    float x = contentPanelTransform->object.LocalPosition().x;
    if (x > -1)
        WrapTo(x - totalWidth);
    else if (x < -totalWidth)
        WrapTo(x + totalWidth);
}

void LowerInfiniteScroll::WrapTo(float x)
{
    horizontalLayout->Arrange();
    oldVelocity = scrollRect->velocity;
    Object& content = contentPanelTransform->object;
    content.SetLocalPosition(Vec2(x, content.LocalPosition().y));
    isUpdated = true;
}

void LowerInfiniteScroll::ValueChange(Vec2)
{
    if (stopcall)
        return;
    isScroll = true;
    // A swipe at 60 coasts on, one at 40 ends here and lets the drift take over again.
    if (glm::length(scrollRect->velocity) < slowestSwipe)
        StopScroll();
}

void LowerInfiniteScroll::OnTap()
{
    contentPanelTransform->object.StopTweens();
    stopcall = true;
    if (isScroll)
        StopScroll();
}

void LowerInfiniteScroll::OntapRelease() { stopcall = false; }

void LowerInfiniteScroll::StopScroll()
{
    isScroll = false;
    scrollRect->velocity = {0, 0};
}

void LowerInfiniteScroll::ClickMoreAppsButton(int index)
{
    Device::OpenLink(gameAppListSO->gameAppData.at(size_t(index)).androidURL);
}

void LowerInfiniteScroll::ChangeContentLeftPosition() { WrapTo(-totalWidth); }

void LowerInfiniteScroll::ChangeContentRightPosition() { WrapTo(-1); }

SCENE_TYPE(LowerInfiniteScroll)
} // namespace Menus
