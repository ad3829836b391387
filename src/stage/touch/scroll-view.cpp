#include "stage/scene.h"
#include "stage/widgets.h"

namespace
{
// A spring that is just not soft enough to swing; `seconds` is about the time to get there.
float PullTowards(float from, float to, float& speed, float seconds, float time)
{
    float stiffness = 2 / seconds, x = stiffness * time;
    float keep = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
    float distance = from - to, carried = (speed + stiffness * distance) * time;
    speed = (speed - stiffness * carried) * keep;
    return to + (distance + carried) * keep;
}
// The further it is pulled, the less it gives; never more than the size of the view.
float Stretched(float beyond, float viewSize)
{
    return (1 - 1 / (std::abs(beyond) * 0.55f / std::max(viewSize, 1.f) + 1)) * viewSize * (beyond < 0 ? -1.f : 1.f);
}
float Unstretched(float seen, float viewSize)
{
    float part = std::min(std::abs(seen) / std::max(viewSize, 1.f), 0.95f);
    return (1 / (1 - part) - 1) * viewSize / 0.55f * (seen < 0 ? -1.f : 1.f);
}
} // namespace

Area ScrollView::ContentRect() const
{
    Vec2 viewSize = Get<Widget>()->Size(), place{0};
    for (Ref<Object> at = content->object; at && at != &object; at = at->Parent())
        place += Vec2(at->LocalPosition());
    Vec2 size = content->Size() * Vec2(content->object.Scale());
    // Where it is smaller than the view, the rest belongs to it, so that it rests where its pivot tells.
    Vec2 whole = glm::max(size, viewSize), corner = place - content->Pivot() * whole;
    return {corner.x, corner.y, whole.x, whole.y};
}

// How far its ends have come into the view: what has to be given back.
Vec2 ScrollView::Beyond() const
{
    Area view = Get<Widget>()->Rect(), rect = ContentRect();
    auto beyond = [](float viewFrom, float viewSize, float from, float size)
    {
        if (from > viewFrom)
            return from - viewFrom;
        return std::min(from + size - viewFrom - viewSize, 0.f);
    };
    return {beyond(view.x, view.width, rect.x, rect.width), beyond(view.y, view.height, rect.y, rect.height)};
}

void ScrollView::MoveContent(Vec2 by)
{
    if (by != Vec2(0))
        content->object.SetLocalPosition(Vec2(content->object.LocalPosition()) + by);
}

Vec2 ScrollView::Place() const
{
    if (!content)
        return {0, 0};
    Area view = Get<Widget>()->Rect(), rect = ContentRect();
    auto part = [](float viewFrom, float viewSize, float from, float size)
    { return size - viewSize > 0.001f ? (viewFrom - from) / (size - viewSize) : 0; };
    return {part(view.x, view.width, rect.x, rect.width), part(view.y, view.height, rect.y, rect.height)};
}

void ScrollView::SetPlace(Vec2 place)
{
    if (!content)
        return;
    if (Ref<Row> row = content->Get<Row>())
        row->Arrange(); // what was put in just now counts already
    Area view = Get<Widget>()->Rect(), rect = ContentRect();
    Vec2 room{rect.width - view.width, rect.height - view.height};
    Vec2 by = Vec2(view.x, view.y) - place * room - Vec2(rect.x, rect.y);
    MoveContent(by);
    gripPlace += by;
    if (glm::length(by) > 20) // a list that drifts by itself keeps the swing that a finger gave it
        velocity = {0, 0};
}

void ScrollView::SetContent(Ref<Widget> newContent)
{
    content = std::move(newContent);
    velocity = {0, 0};
    dragged = false;
}

// ---- Under the finger ----

namespace
{
Vec2 FingerOn(const Component& view, const PointerEvent& event, Vec2 screen)
{
    return view.Get<Widget>()->PointAt(event.camera ? Vec2(event.camera->ToWorld(screen)) : screen);
}
} // namespace

void ScrollView::DragBegin(PointerEvent& event)
{
    if (!content || !IsActive())
        return;
    dragged = true;
    velocity = {0, 0};
    grip = FingerOn(*this, event, event.screen - event.moved); // what it moved in this frame counts already
    Vec2 beyond = Beyond(), view = Get<Widget>()->Size();
    gripPlace = Vec2(content->object.LocalPosition()) - beyond +
                Vec2(Unstretched(beyond.x, view.x), Unstretched(beyond.y, view.y));
}

void ScrollView::Drag(PointerEvent& event)
{
    if (!dragged || !content)
        return;
    Vec2 along{horizontal, vertical}, now = content->object.LocalPosition();
    MoveContent((gripPlace + FingerOn(*this, event, event.screen) - grip - now) * along);
    Vec2 beyond = Beyond() * along, view = Get<Widget>()->Size();
    if (springs)
        beyond -= Vec2(Stretched(beyond.x, view.x), Stretched(beyond.y, view.y));
    MoveContent(-beyond);
}

void ScrollView::DragEnd(PointerEvent&) { dragged = false; }

void ScrollView::Disabled()
{
    dragged = false;
    velocity = {0, 0};
}

// ---- By itself ----

void ScrollView::LateFrame()
{
    float time = RealFrameTime();
    if (!content || time <= 0)
        return;
    Vec2 place = content->object.LocalPosition();
    if (dragged) // the speed that it will keep when it is let go
        velocity = glm::mix(velocity, (place - lastPlace) / time, std::min(time * 10, 1.f));
    else
    {
        Vec2 beyond = Beyond(), by{0};
        for (int axis = 0; axis < 2; ++axis)
        {
            if (!(axis ? vertical : horizontal))
                continue;
            if (beyond[axis] != 0 && springs)
            {
                by[axis] = PullTowards(beyond[axis], 0, velocity[axis], 0.1f, time) - beyond[axis];
                if (std::abs(beyond[axis]) < 0.1f && std::abs(velocity[axis]) < 1)
                    by[axis] = -beyond[axis], velocity[axis] = 0;
                continue;
            }
            velocity[axis] *= std::pow(0.135f, time);
            if (std::abs(velocity[axis]) < 1)
                velocity[axis] = 0;
            by[axis] = velocity[axis] * time - (springs ? 0 : beyond[axis]);
        }
        MoveContent(by);
    }
    lastPlace = content->object.LocalPosition();
    if (Vec2 now = Place(); std::exchange(reported, now) != now)
        Scrolled(now);
}

SCENE_TYPE(ScrollView)
