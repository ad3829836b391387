/*
 * Moves a list slowly to and fro while nobody touches it, and rolls it to an entry that a hint
 * needs. Rest() puts off the drifting, and Show() turns it off through LetDrift() until something
 * allows it again. Places run from 0 to 1 along the axis that scrolls.
 */
#include "toolkit/lists/auto-scroll.h"

#include "stage/pointer.h"
#include "stage/scene.h"

namespace Common
{
void DriftingList::Enabled()
{
    scrollRect = Get<ScrollView>();
    Rest();
}

// What a child reaches for stays where it was seen.
void DriftingList::Rest()
{
    constexpr float pause = 10; // seconds
    restsUntil = RealTime() + pause;
}

void DriftingList::Drift(float part, bool& goesUp)
{
    if (Pointer::RestedFor() == 0)
        Rest();
    if (!scrollRect || !scrollRect->content || RealTime() < restsUntil)
        return;
    Vec2 place = scrollRect->Place();
    float& along = place[Axis()];
    along += goesUp ? part : -part;
    // From 0.995, a step of 0.01 gives 1.005: the direction turns, and the place is cut back to 1.
    if (goesUp ? along >= 1 : along <= 0)
        goesUp = !goesUp;
    along = std::clamp(along, 0.f, 1.f);
    scrollRect->SetPlace(place);
}

Routine DriftingList::Show(Ref<Widget> entry)
{
    shown = entry;
    co_await Until([] { return !Pointer::Held(); });
    // Another entry may have been asked for during the wait; then this call leaves the list to the
    // later one.
    if (shown != entry)
        co_return;
    LetDrift(false);
    Widget& view = *Get<Widget>();
    int axis = Axis();
    float hidden = scrollRect->content->Size()[axis] - view.Size()[axis];
    if (hidden <= 0)
        co_return;
    Vec2 from = scrollRect->Place(), to = from;
    // With 900 of content in a view of 300, 600 are hidden; an entry 150 past the middle moves the
    // place by 0.25.
    to[axis] += (view.PointAt(entry->WorldCentre()) - view.Rect().Centre())[axis] / hidden;
    TweenValue(this, Vec3(from, 0), Vec3(glm::clamp(to, 0.f, 1.f), 0), 0.6f,
               [this](Vec3 place) { scrollRect->SetPlace(place); })
        .Ease(Ease::InOutSine);
}

// Where the child has rolled it away, the list leaves it there until the hands rest.
bool DriftingList::KeepsInView(const Ref<Widget>& entry)
{
    constexpr float patience = 5;
    Rest();
    bool isNew = !(std::exchange(kept, entry) == entry);
    if (!scrollRect || Get<Widget>()->Contains(entry->WorldCentre()))
        return true;
    if (!rolls.IsRunning() && !object.IsMoving() && (isNew || Pointer::RestedFor() > patience))
        rolls = Show(entry);
    return false;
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
