// User interface: rectangles on a canvas. The canvas stands in the world in front of its camera; 750 canvas units are
// the view's height. In scene data the rectangle is "anchor", "pivot", "at" and "size" on the object.
#pragma once

#include "stage/drawing.h"
#include "stage/pointer.h"

class Canvas : public Component
{
public:
    Ref<Camera> camera; // the main camera unless set
    SortingLayer sortingLayer{"UI"}; // for widgets that name none
    int order = 0;
    SCENE(Canvas, FIELDS(camera, sortingLayer, order))
};

// A rectangle. Anchors are parts of the parent's rectangle: where both are alike, the rectangle has a fixed size;
// where they differ, it stretches with the parent and `size` is what it has more (or less) than that.
class Widget : public Component
{
public:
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
    Ref<Canvas> OnCanvas() const;

    Tween MoveTo(Vec2 anchored, float seconds);
    Tween MoveXTo(float x, float seconds);
    Tween MoveYTo(float y, float seconds);
    Tween MoveBy(Vec2 offset, float seconds);
    Tween SizeTo(Vec2 size, float seconds);
    Tween AnchorsTo(Vec2 min, Vec2 max, float seconds);

private:
    friend class SceneFile;
    friend class Canvas;
    Vec2 anchorMin{0.5f, 0.5f}, anchorMax{0.5f, 0.5f}, pivot{0.5f, 0.5f}, sizeDelta{100, 100};
    SCENE(Widget, FIELDS(anchorMin, anchorMax, pivot, sizeDelta))
};

// How much of a subtree is seen, and whether it answers.
class Fade : public Component
{
public:
    float alpha = 1;
    bool answers = true;
    Tween FadeTo(float alpha, float seconds);
    SCENE(Fade, FIELDS(alpha, answers))
};

class Button : public Component
{
public:
    Event<> Clicked;
    Responses onClick;
    bool answers = true; // else it is drawn pale and gives no clicks
    void SetAnswers(bool on) { answers = on; }
    void Click(); // as if tapped

private:
    float pressedScale = 0.92f;
    SCENE(Button, FIELDS(onClick, answers, pressedScale), CALLS(SetAnswers, Click))
};

class ToggleGroup;

class Toggle : public Component
{
public:
    Event<bool> Changed;
    Responses onTurnedOn, onTurnedOff;
    Ref<ToggleGroup> group;
    Ref<Object> mark; // shown while it is on
    bool isOn = false;
    void Set(bool on);
    SCENE(Toggle, FIELDS(onTurnedOn, onTurnedOff, group, mark, isOn), CALLS(Set))
};

class ToggleGroup : public Component // at most one of its toggles is on
{
public:
    bool mayBeNone = false;
    SCENE(ToggleGroup, FIELDS(mayBeNone))
};

class Slider : public Component
{
public:
    Event<float> Changed;
    float min = 0, max = 1, value = 0;
    Ref<Picture> fill;
    Ref<Object> handle;
    void Set(float value);
    SCENE(Slider, FIELDS(min, max, value, fill, handle), CALLS(Set))
};

class Dropdown : public Component
{
public:
    Event<int> Changed;
    std::vector<std::string> options;
    int value = 0;
    Ref<Label> caption;
    Ref<Object> list;  // hidden until it is opened
    Ref<Object> entry; // the first entry, copied for each option: a Button with a Label
    void Set(int value);
    void SetOptions(std::vector<std::string> options);
    SCENE(Dropdown, FIELDS(options, value, caption, list, entry), CALLS(Set))
};

// Cuts what its children draw to its own rectangle.
class Window : public Component
{
public:
    SCENE(Window)
};

// A window onto a larger content that a finger moves.
class ScrollView : public Component
{
public:
    Ref<Widget> content;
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
    SCENE(ScrollView, FIELDS(content, horizontal, vertical, springs))
};

// Puts its shown children one beside the other.
class Row : public Component
{
public:
    enum class Direction { Horizontal, Vertical, Grid } direction = Direction::Vertical;
    float gap = 10;
    std::array<float, 4> padding{}; // left, bottom, right, top
    Vec2 cell{0, 0};                // size given to the children; 0: as they are
    int columns = 2;                // of a grid
    bool fitsContent = true;        // its own size follows
    void Arrange();                 // at once instead of at the end of the frame
    SCENE(Row, FIELDS(direction, gap, padding, cell, columns, fitsContent), CALLS(Arrange))
};
