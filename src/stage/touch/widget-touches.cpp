// Fingers on widgets: which one is meant, and what it hears.
#include "stage/physics.h"
#include "stage/texture.h"
#include "stage/touch/fingers.h"
#include "stage/widgets.h"

#include <map>

// Turns fingers on the screen into callbacks on widgets. A walk down the trees of the shown
// canvases collects what lies under a point with its place in the drawing order, and the frontmost
// is where a touch starts. From there the code climbs to the nearest ancestor that answers a
// press, a move or a drag, so these three may be different objects. Once a frame step runs, each
// touch goes through press, move and release in that order, with its state kept by finger number
// in between. The queries of Fingers and Pointer use the same walk, so they agree with the
// touches.
const std::vector<Ref<Canvas>>& ShownCanvases();

// On a widget that the whole of its picture fills: a finger goes through where that is clear.
class AnswersWhereSeen : public Component
{
public:
    // Needs a Picture and a Widget on the same object. The point becomes a part of the rectangle,
    // then a texel: with a frame from -50 to 50 and texels from 64 to 96, a point at 0 is part 0.5
    // and texel 80. Without a sprite the whole rectangle counts as seen.
    bool IsSeenAt(Vec2 world) const
    {
        const Sprite& sprite = Get<Picture>()->sprite;
        if (!sprite)
            return true;
        Ref<Widget> widget = Get<Widget>();
        Area frame = widget->Rect(), texels = sprite.Texels();
        Vec2 part = (widget->PointAt(world) - Vec2(frame.x, frame.y)) / Vec2(frame.width, frame.height);
        Vec2 texel = Vec2(texels.x, texels.y) + part * Vec2(texels.width, texels.height);
        return sprite.Texels2D()->At(int(texel.x), int(texel.y)).a > 127;
    }

private:
    LOCAL_SCENE(AnswersWhereSeen)
};

namespace
{
// Looks at the object's own Fade alone; Look and Reach carry the answer down the tree. A Fade that
// is switched off keeps nothing away.
bool KeepsFingersOff(const Object& object)
{
    Ref<Fade> fade = object.Get<Fade>();
    return fade && fade->IsOn() && (!fade->answers || fade->alpha <= 0);
}

// In the order in which the painter goes; of two at one place the later one in the tree is in front.
struct DrawnPlace
{
    // The defaulted comparison takes the fields from top to bottom, so their order is the rule:
    // camera depth 1 with order 0 is in front of depth 0 with order 50.
    int cameraDepth = 0;
    SortingLayer layer{};
    int order = 0;
    float nearness = 0;
    auto operator<=>(const DrawnPlace&) const = default;
};

struct Found
{
    Ref<Object> object;
    DrawnPlace place;
    bool seen; // a picture or a text with some colour
    int objectLayer;
};

// Collects the widgets under a point in the order of the tree.
struct Search
{
    // In the world as the current canvas's camera sees it, so it has to be set anew before each
    // canvas is searched.
    Vec2 point;
    std::vector<Found> found;

    // Takes an object before its children, which gives the tree order that WidgetAt needs for
    // ties. An object that is hidden or keeps fingers off ends the search for its whole subtree.
    void Look(const Object& object, DrawnPlace around, int objectLayer, Vec2 reach = {0, 0})
    {
        if (!object.IsVisible() || KeepsFingersOff(object))
            return;
        // A canvas below another one sorts anew but keeps the camera depth of the outer one. The
        // sign of z is turned so that the smaller z is in front: 2 gives -2, which is more than
        // the -5 of 5.
        if (Ref<Canvas> canvas = object.Get<Canvas>())
            around = {around.cameraDepth, canvas->sortingLayer, canvas->order, -object.Position().z};
        // The object layer of a widget holds for those below it too, until one names another.
        if (object.layer != 0)
            objectLayer = object.layer;
        Ref<Widget> widget = object.Get<Widget>();
        bool isUnder = widget && Reaches(*widget, reach) && !GoesThrough(object);
        if (isUnder)
            Take(object, around, objectLayer);
        Ref<Window> window = object.Get<Window>();
        // A window that is missed hides its children from the finger. Below other objects the
        // search goes on, as children may stick out of their parent.
        if (window && window->IsOn() && !isUnder)
            return;
        for (const Ref<Object>& child : object.Children())
            Look(*child, around, objectLayer, HalfGap(object));
    }

private:
    // Between two things of a row the nearer one is meant.
    static Vec2 HalfGap(const Object& object)
    {
        Ref<Row> row = object.Get<Row>();
        if (!row)
            return {0, 0};
        // The comparisons count as 1 or 0. A gap of 10 gives (0, 5) in a vertical row, (5, 0) in a
        // horizontal one and (5, 5) in a grid.
        return row->gap / 2 *
               Vec2(row->direction != Row::Direction::Vertical, row->direction != Row::Direction::Horizontal);
    }

    bool Reaches(const Widget& widget, Vec2 reach) const
    {
        Area area = widget.Rect();
        // The size grows by twice the reach because the corner has moved out by one: from -50 with
        // width 100 and reach 5 it becomes -55 with width 110.
        return Area{area.x - reach.x, area.y - reach.y, area.width + 2 * reach.x, area.height + 2 * reach.y}.Contains(
            widget.PointAt(point));
    }

    bool GoesThrough(const Object& object) const
    {
        Ref<AnswersWhereSeen> outline = object.Get<AnswersWhereSeen>();
        return outline && !outline->IsSeenAt(point);
    }

    // The place is a copy, so a layer or order that a renderer names here doesn't pass to the
    // children. On a canvas of order 3, a picture of order 2 without a layer of its own comes to
    // 5; with its own layer it counts as 2 there.
    void Take(const Object& object, DrawnPlace place, int objectLayer)
    {
        bool seen = false;
        for (const Ref<Renderer>& renderer : object.GetAll<Renderer>())
            if (renderer->IsActive() && renderer->color.a > 0 && (renderer.As<Picture>() || renderer.As<Label>()))
            {
                seen = true;
                if (renderer->sortingLayer == SortingLayer())
                    place.order += renderer->order;
                else
                    place.layer = renderer->sortingLayer, place.order = renderer->order;
            }
        // Plain containers are left out, or they would cover what is behind them. A clear widget
        // that answers is kept, so it can still be pressed.
        if (seen || Fingers::Answers(object, callbacks::WidgetPress | callbacks::WidgetDrag | callbacks::WidgetMoved))
            found.push_back({const_cast<Object&>(object), place, seen, objectLayer});
    }
};

std::vector<Found> WidgetsAt(Vec2 screen)
{
    static const int onCanvas = ObjectLayer("UI");
    Search search;
    for (const Ref<Canvas>& canvas : ShownCanvases())
    {
        // Taking a nested canvas here as well would list its widgets twice, and without the layer
        // and fades of those above it.
        if (!canvas || (canvas->object.Parent() && canvas->object.Parent()->GetInParents<Canvas>()))
            continue; // one on another canvas is found through that
        Ref<Camera> eye = canvas->Eye();
        if (!eye)
            continue;
        search.point = eye->ToWorld(screen);
        search.Look(canvas->object, {.cameraDepth = eye->depth}, onCanvas);
    }
    return search.found;
}

std::vector<Found> SeenAt(Vec2 screen, int objectLayer)
{
    std::vector<Found> found = WidgetsAt(screen);
    std::erase_if(found, [=](const Found& one) { return !one.seen || one.objectLayer != objectLayer; });
    return found;
}

// Gives null when nothing up to the root answers, and also for a null widget.
Ref<Object> Answerer(Ref<Object> widget, unsigned callbacksAsked)
{
    while (widget && !Fingers::Answers(*widget, callbacksAsked))
        widget = widget->Parent();
    return widget;
}
} // namespace

Ref<Object> WidgetAt(Vec2 screen)
{
    auto found = WidgetsAt(screen);
    // max_element keeps the first of equals, so going backwards lets the later one in the tree win
    // a tie.
    auto front = std::max_element(found.rbegin(), found.rend(),
                                  [](const Found& a, const Found& b) { return a.place < b.place; });
    return front == found.rend() ? Ref<Object>() : front->object;
}

// Climbs to the root; one Fade on the way is enough to say no.
bool Fingers::Reach(const Object& thing)
{
    Ref<Object> around = thing.Parent();
    return !KeepsFingersOff(thing) && (!around || Reach(*around));
}

// Climbs from the frontmost widget alone: if nothing above that one answers, the result is null
// even when something behind it would.
Ref<Object> Fingers::WidgetMeant(Vec2 screen)
{
    return Answerer(WidgetAt(screen), callbacks::WidgetPress | callbacks::WidgetDrag);
}

Ref<Object> Fingers::CoverOf(const Object& thing, Vec2 screen)
{
    static const int interface = ObjectLayer("UI");
    Ref<Canvas> canvas = thing.GetInParents<Canvas>();
    // A thing on no canvas is covered by any seen "UI" widget that it isn't within. On a canvas,
    // those it is in front of don't count.
    for (const Found& one : SeenAt(screen, interface))
        if (!thing.IsWithin(*one.object) && !(canvas && IsInFrontOf(thing, *one.object)))
            return one.object;
    Ref<Camera> eye = canvas ? canvas->Eye() : Ref<Camera>();
    // A window above the thing that cuts this place away counts as its cover too. Such a window
    // needs a Widget beside it.
    for (Ref<Object> at = thing.Parent(); eye && at; at = at->Parent())
        if (Ref<Window> window = at->Get<Window>();
            window && window->IsOn() && !at->Get<Widget>()->Contains(eye->ToWorld(screen)))
            return at;
    return {};
}

bool Pointer::IsOverWidget(Vec2 screen, const std::string& layer)
{
    return !SeenAt(screen, ObjectLayer(layer)).empty();
}

bool Pointer::IsOverWidget(const std::string& layer) { return IsOverWidget(Current().screen, layer); }

// Just notes the wish. BeginDrag reads it when the drag starts, and TakeOver acts on it while the
// drag goes on.
void PointerEvent::HandOnTo(Ref<Object> other) { dragged = std::move(other); }

// What each finger does to the widget that it pressed, until it is lifted.
class WidgetTouches
{
public:
    static void Run()
    {
        const auto touches = Pointer::All(); // a callback may change them
        for (const Touch& touch : touches)
        {
            Fingers::Present present(touch);
            if (touch.pressed)
                Fingers::handedOn.erase(touch.finger);
            // A finger that came down where no widget was meant may slide onto one that answers
            // drags, and is then treated as if pressed there.
            if (touch.pressed || (Fingers::Expects(touch) && HasArrived(touch)))
                Press(touch);
            auto finger = fingers.find(touch.finger);
            if (finger == fingers.end())
                continue;
            Move(finger->second, touch);
            if (touch.released)
            {
                // The record leaves the map before the last callbacks run, so they work on a local
                // one whatever happens to the map.
                Finger lifted = std::move(finger->second);
                fingers.erase(finger);
                Release(lifted);
            }
        }
    }

private:
    struct Finger
    {
        PointerEvent event;
        // `dragged` is who hears the drag now, `event.dragged` who should hear it; a difference
        // between them means it was handed on.
        Ref<Object> pressed, moved, dragged;
        bool dragging = false;
    };

    static bool HasArrived(const Touch& touch)
    {
        Ref<Object> meant = Fingers::WidgetMeant(touch.screen);
        return meant && Fingers::Answers(*meant, callbacks::WidgetDrag);
    }

    static void Press(const Touch& touch)
    {
        Fingers::WidgetMeant(touch.screen) ? void(Fingers::expecting.erase(touch.finger))
                                           : void(Fingers::expecting.insert(touch.finger));
        Ref<Object> front = WidgetAt(touch.screen);
        if (!front)
            return;
        Finger& finger = fingers[touch.finger];
        // The map may still hold a record under this number.
        finger = {};
        finger.pressed = Answerer(front, callbacks::WidgetPress);
        finger.moved = Answerer(front, callbacks::WidgetMoved);
        finger.dragged = Answerer(front, callbacks::WidgetDrag);
        PointerEvent& event = finger.event;
        event.finger = touch.finger;
        event.screen = event.pressedAt = touch.screen;
        // Where nothing answers a press, the target is the frontmost widget itself.
        event.target = finger.pressed ? finger.pressed : front;
        event.dragged = finger.dragged;
        if (Ref<Canvas> canvas = front->GetInParents<Canvas>())
            event.camera = canvas->Eye();
        if (Ref<ScrollView> list = front->GetInParents<ScrollView>())
            list->velocity = {0, 0}; // a touch stops what is still rolling
        Fingers::Tell(finger.pressed, callbacks::WidgetPress, "finger down", &Component::WidgetDown, event);
    }

    static void Move(Finger& finger, const Touch& touch)
    {
        // Both drag references must go together: if `event.dragged` stayed, TakeOver would see a
        // difference and start the drag again.
        for (Ref<Object>* hears : {&finger.pressed, &finger.moved, &finger.dragged, &finger.event.dragged})
            if (*hears && !(*hears)->IsVisible())
                *hears = nullptr; // it hears nothing more, even if it is shown again
        PointerEvent& event = finger.event;
        event.moved = touch.moved;
        event.screen = touch.screen;
        // The event is brought up to date before this return, because Release looks for the click
        // at its last place.
        if (touch.pressed || touch.moved == Vec2(0))
            return;
        Fingers::Tell(finger.moved, callbacks::WidgetMoved, "finger moved", &Component::WidgetMoved, event);
        if (!finger.dragging && (touch.mayBeTap || Fingers::handedOn.contains(touch.finger)))
            return;
        if (!std::exchange(finger.dragging, true))
            BeginDrag(finger);
        // The first call catches a handing on from the drag's beginning, the second one from the
        // drag itself.
        TakeOver(finger);
        Fingers::Tell(finger.dragged, callbacks::WidgetDrag, "drag", &Component::WidgetDrag, event);
        TakeOver(finger);
    }

    static void BeginDrag(Finger& finger)
    {
        finger.dragged = Answerer(finger.event.dragged, callbacks::WidgetDrag);
        // What was pressed is let go without a click when another one answers the drag.
        if (finger.dragged && finger.dragged != finger.pressed)
        {
            finger.moved = nullptr;
            Fingers::Tell(std::exchange(finger.pressed, nullptr), callbacks::WidgetPress, "finger up",
                          &Component::WidgetUp, finger.event);
        }
        // Stores the answerer that was climbed to, or TakeOver would find a difference at each
        // move and begin again. It comes before the callback so that a new handing on isn't
        // overwritten.
        finger.event.dragged = finger.dragged;
        Fingers::Tell(finger.dragged, callbacks::WidgetDrag, "drag begin", &Component::WidgetDragBegin, finger.event);
    }
    // A handler may have handed the drag on.
    static void TakeOver(Finger& finger)
    {
        if (finger.event.dragged != finger.dragged)
            BeginDrag(finger);
    }

    static void Release(Finger& finger)
    {
        PointerEvent& event = finger.event;
        // Decided before "finger up" is told, since that callback may change the tree. A long move
        // that nobody hears as a drag can still end in a click on the same widget.
        bool isClick = finger.pressed && !(finger.dragging && finger.dragged) &&
                       !Fingers::handedOn.contains(event.finger) && !Pointer::Current().gaveWay &&
                       Answerer(WidgetAt(event.screen), callbacks::WidgetPress) == finger.pressed;
        Fingers::Tell(finger.pressed, callbacks::WidgetPress, "finger up", &Component::WidgetUp, event);
        if (isClick)
            Fingers::Tell(finger.pressed, callbacks::WidgetPress, "click", &Component::WidgetClicked, event);
        if (finger.dragging)
            Fingers::Tell(finger.dragged, callbacks::WidgetDrag, "drag end", &Component::WidgetDragEnd, event);
    }

    inline static std::map<int, Finger> fingers;
};

namespace
{
FrameStep touchWidgets(Phase::Widgets, &WidgetTouches::Run);
} // namespace
