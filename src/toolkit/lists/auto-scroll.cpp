#include "toolkit/lists/auto-scroll.h"

#include "stage/pointer.h"
#include "stage/scene.h"

namespace Common
{
void DriftingList::Drift(float part, bool& goesUp)
{
    if (!scrollRect || !scrollRect->content)
        return;
    float place = scrollRect->VerticalPlace() + (goesUp ? part : -part);
    if (goesUp ? place >= 1 : place <= 0)
        goesUp = !goesUp;
    scrollRect->SetVerticalPlace(std::clamp(place, 0.f, 1.f));
}

Routine DriftingList::Show(Ref<Widget> entry)
{
    shown = entry;
    co_await Until([] { return !Pointer::Held(); });
    if (shown != entry)
        co_return;
    LetDrift(false);
    Widget& view = *Get<Widget>();
    float hidden = scrollRect->content->Size().y - view.Size().y, from = scrollRect->VerticalPlace();
    if (hidden <= 0)
        co_return;
    float aside = view.PointAt(entry->WorldCentre()).y - view.Rect().Centre().y;
    TweenValue(this, from, std::clamp(from + aside / hidden, 0.f, 1.f), 0.6f,
               [this](float place) { scrollRect->SetVerticalPlace(place); })
        .Ease(Ease::InOutSine);
}

SCENE_TYPE(DriftingList)
} // namespace Common

namespace Pomerix::GameUtilities
{
void AutoScroll::Frame()
{
    if (ScrollPermission)
        Drift(speed * FrameTime(), movingUp);
}

SCENE_TYPE(AutoScroll)
} // namespace Pomerix::GameUtilities
