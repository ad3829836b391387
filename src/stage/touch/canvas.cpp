/*
 * Keeps each outermost canvas laid over the view of its camera, in place, angle, size and aspect.
 * Enabled canvases stand in a list that is gone through three times a frame; a canvas inside
 * another widget is passed over and left to that widget's layout.
 */
#include "stage/time/frame.h"
#include "stage/widgets.h"

namespace
{
std::vector<Ref<Canvas>> canvases;

void FollowCameras()
{
    for (const Ref<Canvas>& canvas : canvases)
        if (canvas)
            canvas->Follow();
}

// Before first frames of a new scene, before late frames, and once more when these have moved the cameras.
FrameStep early(Phase::Start, &FollowCameras);
FrameStep late(Phase::Late, &FollowCameras);
FrameStep last(Phase::EndOfFrame, &FollowCameras);
} // namespace

const std::vector<Ref<Canvas>>& ShownCanvases() { return canvases; }

Canvas::Canvas()
{
    Widget& widget = object.Add<Widget>();
    if (!object.Parent() || !object.Parent()->Get<Widget>())
    {
        widget.SetAnchors({0, 0}, {1, 1}); // also where it comes to lie on another canvas later
        widget.SetSizeDelta({0, 0});
        Fill(Screen::Aspect());
    }
}

void Canvas::Fill(float aspect)
{
    float width = height * aspect;
    // Centred on the origin: a height of 1000 at an aspect of 1.5 gives a rect from (-750, -500),
    // 1500 wide.
    object.Get<Widget>()->FitInto({-width / 2, -height / 2, width, height});
}

void Canvas::Enabled() { canvases.push_back(this); }

void Canvas::Disabled() { std::erase(canvases, this); }

void Canvas::Sort(SortingLayer& ofThing, int& orderOfThing) const
{
    // A thing with a sorting layer of its own keeps it, and its order too. Otherwise it takes the
    // canvas's layer, and its order counts within the canvas: 2 on a canvas of order 5 becomes 7.
    if (ofThing != SortingLayer())
        return;
    ofThing = sortingLayer;
    orderOfThing += order;
}

Ref<Camera> Canvas::Eye() const
{
    if (camera)
        return camera;
    // The search starts at the parent, so that a canvas doesn't find itself and ask forever.
    if (Ref<Canvas> around = object.Parent() ? object.Parent()->GetInParents<Canvas>() : nullptr)
        return around->Eye();
    if (Ref<Camera> main = Camera::Main())
        return main;
    // While a scene begins, the canvas may wake before the camera.
    auto cameras = FindAll<Camera>();
    for (const Ref<Camera>& one : cameras)
        if (one->object.tag == "MainCamera")
            return one;
    return cameras.empty() ? Ref<Camera>() : cameras.front();
}

void Canvas::Follow()
{
    if (object.Parent() && object.Parent()->Get<Widget>())
        return;
    Ref<Camera> eye = Eye();
    Vec2 place = eye ? Vec2(eye->object.Position()) : Vec2(0);
    float angle = eye ? eye->object.WorldAngle() : 0;
    // A camera's size is half the height it sees: size 5 and a height of 1000 give 0.01, so 1000
    // units fill 10 in the world.
    float scale = 2 * (eye ? eye->size : 5) / height;
    Fill(eye ? eye->Aspect() : Screen::Aspect());
    if (object.Scale() != Vec3(scale))
        object.SetScale(scale);
    if (object.WorldAngle() != angle)
        object.SetWorldAngle(angle);
    if (Vec2(object.Position()) != place)
        object.SetPosition(place);
}

SCENE_TYPE(Canvas)
