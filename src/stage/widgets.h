// User interface: rectangles on a canvas. The canvas stands in the world in front of its camera; 750 canvas units are
// the view's height. In scene data the rectangle is "anchor", "pivot", "at" and "size" on the object.
#pragma once

#include "stage/drawing.h"
#include "stage/pointer.h"

class Canvas;

// A rectangle. Anchors are parts of the parent's rectangle: where both are alike, the rectangle has a fixed size;
// where they differ, it stretches with the parent and `size` is what it has more (or less) than that.
// Whatever is made or copied below a widget is a widget too.
class Widget : public Component
{
public:
    Widget();
    Vec2 Anchored() const; // from the anchors to the pivot
    void SetAnchored(Vec2 place);
    Vec2 Size() const; // as it is now
    void SetSize(Vec2 size);
    void SetSizeDelta(Vec2 more); // what it has more than the anchors span
    void SetAnchors(Vec2 min, Vec2 max);
    Vec2 AnchorMin() const { return anchorMin; }
    Vec2 AnchorMax() const { return anchorMax; }
    Vec2 Pivot() const { return pivot; }
    void SetPivot(Vec2 pivot);
    Area Rect() const;      // around its own pivot
    Area WorldRect() const; // for widgets that are not turned
    Vec3 WorldCentre() const;
    Vec2 PointAt(Vec2 world) const; // of its Rect, as seen from the front; far away where it is seen from the edge
    bool Contains(Vec2 world) const { return Rect().Contains(PointAt(world)); }
    Ref<Canvas> OnCanvas() const;

    Tween MoveTo(Vec2 anchored, float seconds);
    Tween MoveXTo(float x, float seconds);
    Tween MoveYTo(float y, float seconds);
    Tween MoveBy(Vec2 offset, float seconds);
    Tween SizeTo(Vec2 size, float seconds);
    Tween AnchorsTo(Vec2 min, Vec2 max, float seconds);

    // That of the sprite, one texel to a canvas unit; without a sprite it fills its parent.
    void TakeNaturalSize(const Sprite& sprite);

    // For the tree, when objects come to stand below others. Anchored place and stretch go by the new parent.
    static Ref<Widget> Below(const Ref<Object>& parent); // what stands there is a widget on that one, or none
    static void MakeWidgets(Object& made);
    static void Settle(Object& moved, bool keepSize = false);

private:
    friend class Canvas;
    Vec2 Origin() const; // where the anchored place is counted from, for the object's local place
    void FitInto(Area newOuter);
    template <class Change> void Reshape(Change change);

    Vec2 anchorMin{0.5f, 0.5f}, anchorMax{0.5f, 0.5f}, pivot{0.5f, 0.5f}, sizeDelta{100, 100};
    Area outer; // the parent's rectangle that it was fitted into last
    SCENE(Widget, FIELDS(anchorMin, anchorMax, pivot, sizeDelta, outer))
};

// Its object is a widget as large as the view. Widgets on it count as lying on the object layer "UI", unless they or a
// widget above them name another: cameras choose them by it, and those on "UI" that are seen keep fingers from
// colliders behind them. A canvas below another widget stays where it is and only sorts what is on it.
class Canvas : public Component
{
public:
    static constexpr float height = 750;

    Canvas();
    Ref<Camera> camera;              // the main camera unless set
    SortingLayer sortingLayer{"UI"}; // for widgets that name none
    int order = 0;
    void Sort(SortingLayer& layer, int& order) const; // what stands on it, unless that names a layer
    Ref<Camera> Eye() const;                          // the camera that it stands in front of
    void Follow();                                    // at once instead of at the end of the frame

protected:
    void Created() override { Follow(); }
    void Enabled() override;
    void Disabled() override;

private:
    void Fill(float aspect); // a view of that shape

    SCENE(Canvas, FIELDS(camera, sortingLayer, order))
};

// On a canvas, but what stands below it is no widget: a figure, with all that it is in the world. It is a hundred times
// larger there, so that a texel is a canvas unit as everywhere on it, and drawn as one.
//
//     { "name": "Owl", "size": [220, 300], "Button": {}, "children": [
//       { "Stand": {}, "at": [0, -120], "children": [ { "template": "cast/Kip" } ] } ] }
class Stand : public SortingGroup
{
protected:
    void Created() override;

private:
    bool isEnlarged = false; // so that a copy isn't enlarged again
    SCENE(Stand, FROM(SortingGroup), FIELDS(isEnlarged))
};

// The frontmost widget there that is seen or answers: the one that a finger means.
Ref<Object> WidgetAt(Vec2 screen);

// How much of a subtree is seen, and whether it answers a finger, on a canvas and in the world alike. What isn't seen
// at all doesn't answer either.
class Fade : public Component
{
public:
    float alpha = 1;
    bool answers = true;
    static Fade& Of(Object& object); // its own, or a new one
    Tween FadeTo(float alpha, float seconds);
    SCENE(Fade, FIELDS(alpha, answers))
};

// What buttons, toggles and drop-down lists share: they give way under the finger and answer when it is lifted.
class Pressable : public Component
{
public:
    Event<> Clicked;
    bool answers = true; // else it is drawn pale and gives no clicks
    void SetAnswers(bool on) { answers = on; }
    void Click(); // as if tapped

protected:
    virtual void Answer() = 0;
    void Enabled() override;
    void Disabled() override;
    void WidgetDown(PointerEvent&) override { pressed = answers; }
    void WidgetMoved(PointerEvent& event) override;
    void WidgetUp(PointerEvent&) override { pressed = false; }
    void WidgetClicked(PointerEvent&) override { Click(); }

private:
    friend class PressedLook;
    float pressedScale = 0.92f;
    bool pressed = false;
    float depth = 0, speed = 0; // how far it gives way now: 1 is wholly
    SCENE(Pressable, FIELDS(answers, pressedScale), CALLS(SetAnswers, Click))
};

class Button : public Pressable
{
public:
    Responses onClick;

protected:
    void Answer() override { onClick(); }

    SCENE(Button, FROM(Pressable), FIELDS(onClick))
};

class ToggleGroup;

class Toggle : public Pressable
{
public:
    Event<bool> Changed;
    Responses onTurnedOn, onTurnedOff;
    Ref<ToggleGroup> group;
    Ref<Object> mark; // shown while it is on
    bool isOn = false;
    void Set(bool on);

protected:
    void Answer() override;
    void LateFrame() override;

    SCENE(Toggle, FROM(Pressable), FIELDS(onTurnedOn, onTurnedOff, group, mark, isOn), CALLS(Set))
};

class ToggleGroup : public Component // at most one of its toggles is on
{
public:
    bool mayBeNone = false; // a tap on the one that is on turns it off
    SCENE(ToggleGroup, FIELDS(mayBeNone))
};

class Slider : public Component
{
public:
    Event<float> Changed;
    ResponsesTo<float> onChanged;
    float min = 0, max = 1, value = 0;
    Ref<Picture> fill;
    Ref<Object> handle; // a widget below the slider, which moves from its left end to its right one
    void Set(float value);

protected:
    void LateFrame() override;
    void WidgetDown(PointerEvent& event) override { Follow(event); }
    void WidgetDrag(PointerEvent& event) override { Follow(event); }

private:
    void Follow(const PointerEvent& event);
    SCENE(Slider, FIELDS(onChanged, min, max, value, fill, handle), CALLS(Set))
};

class Dropdown : public Pressable
{
public:
    Event<int> Changed;
    ResponsesTo<int> onChanged;
    std::vector<std::string> options;
    int value = 0;
    Ref<Label> caption;
    Ref<Object> list;  // hidden until it is opened
    Ref<Object> entry; // the first entry, copied for each option: a Button with a Label. What is named "Mark" on it
                       // shows which one is chosen
    void Set(int value);
    void SetOptions(std::vector<std::string> options);
    void Open(bool open = true);

protected:
    void Answer() override { Open(!(list && list->IsShown())); }
    void Created() override;
    void Disabled() override;
    void LateFrame() override;

private:
    std::vector<Ref<Object>> entries;
    SCENE(Dropdown, FROM(Pressable), FIELDS(onChanged, options, value, caption, list, entry), CALLS(Set))
};

// Cuts what its children draw to its own rectangle; what is cut off doesn't answer.
class Window : public Component
{
public:
    SCENE(Window)
};

// A window onto a larger content that a finger moves.
class ScrollView : public Window
{
public:
    Event<Vec2> Scrolled; // with the new place
    Ref<Widget> content;  // below this object
    bool horizontal = false, vertical = true;
    bool springs = true;
    Vec2 velocity{0, 0}; // canvas units a second

    Vec2 Place() const; // 0 to 1: (1, 1) is right and top
    void SetPlace(Vec2 place);
    float VerticalPlace() const { return Place().y; }
    void SetVerticalPlace(float y) { SetPlace({Place().x, y}); }
    void SetHorizontalPlace(float x) { SetPlace({x, Place().y}); }
    void SetContent(Ref<Widget> newContent);
    // For a widget inside that decides itself what a drag means.
    void DragBegin(PointerEvent& event);
    void Drag(PointerEvent& event);
    void DragEnd(PointerEvent& event);

protected:
    void LateFrame() override;
    void Disabled() override;
    void WidgetDragBegin(PointerEvent& event) override { DragBegin(event); }
    void WidgetDrag(PointerEvent& event) override { Drag(event); }
    void WidgetDragEnd(PointerEvent& event) override { DragEnd(event); }

private:
    Area ContentRect() const; // within the view, at least as large as it
    Vec2 Beyond() const;      // how far the content has left its ends
    void MoveContent(Vec2 by);

    bool dragged = false;
    Vec2 grip{0, 0};      // the finger when the drag began
    Vec2 gripPlace{0, 0}; // the content's corner then
    Vec2 lastPlace{0, 0}, reported{0, 0};
    SCENE(ScrollView, FROM(Window), FIELDS(content, horizontal, vertical, springs))
};

// Puts its shown children one beside the other, from the left or from the top, centred across. A child may be moved
// (shaken, dragged) as long as nothing else in the row changes.
class Row : public Component
{
public:
    enum class Direction
    {
        Horizontal,
        Vertical,
        Grid
    } direction = Direction::Vertical;
    float gap = 10;
    std::array<float, 4> padding{}; // left, bottom, right, top
    Vec2 cell{0, 0};                // size given to the children; 0: as they are
    int columns = 2;                // of a grid
    bool fitsContent = true;        // its own size follows, except where its anchors stretch it
    void Arrange();                 // at once instead of at the end of the frame

protected:
    void Enabled() override;
    void Disabled() override;

private:
    std::vector<Ref<Widget>> ShownChildren() const;
    std::vector<Ref<Widget>> arranged; // what the last arrangement came from
    std::vector<Vec2> arrangedBy;
    SCENE(Row, FIELDS(direction, gap, padding, cell, columns, fitsContent), CALLS(Arrange))
};
