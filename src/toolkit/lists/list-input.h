// Small companions of the ingredient lists: they drift while nobody touches them and tell the scene of drags.
#pragma once

#include "toolkit/lists/auto-scroll.h"

namespace Yumvale::Ramen
{
class UIScrollRectAutoScroller : public Common::DriftingList
{
public:
    bool canScroll = true;
    void CanScroll(bool scroll) { canScroll = scroll; }
    void LetDrift(bool drifts) override { canScroll = drifts; }

private:
    float scrollSpeed = 0.15f; // canvas units a second
    bool isMovingDown = false;

    void FirstFrame() override { scrollRect->SetVerticalPlace(1); }
    void Frame() override;

    SCENE(UIScrollRectAutoScroller, FROM(DriftingList), FIELDS(canScroll, scrollSpeed), CALLS(CanScroll))
};

class ScrollRectElementDragEventHandler;

// On an entry of a list: tells the list's handler of the entry's drags.
class UIDragCodeEventHandler : public Component
{
public:
    Event<> OnDragBegin, OnDragEnd;

private:
    Ref<ScrollRectElementDragEventHandler> list;

    void Enabled() override;
    void Disabled() override;
    void WidgetDragBegin(PointerEvent&) override { OnDragBegin(); }
    void WidgetDrag(PointerEvent&) override {}
    void WidgetDragEnd(PointerEvent&) override { OnDragEnd(); }

    SCENE(UIDragCodeEventHandler)
};

// On a list: the drags of all its entries as two response lists.
class ScrollRectElementDragEventHandler : public Component
{
public:
    void Add(Ref<UIDragCodeEventHandler> element);
    void Remove(Ref<UIDragCodeEventHandler> element);

private:
    Responses onDragBegin, onDragEnd;
    std::vector<Ref<UIDragCodeEventHandler>> handlers;

    void Enabled() override;
    void Disabled() override;
    void Listen(UIDragCodeEventHandler& element);
    void StopListening(UIDragCodeEventHandler& element);
    void DragBegun() { onDragBegin(); }
    void DragEnded() { onDragEnd(); }

    SCENE(ScrollRectElementDragEventHandler, FIELDS(onDragBegin, onDragEnd))
};

// On any widget: its own drags as two response lists.
class UIDragSceneEventHandler : public Component
{
private:
    Responses onDragBegin, onDragEnd;

    void WidgetDragBegin(PointerEvent&) override { onDragBegin(); }
    void WidgetDrag(PointerEvent&) override {}
    void WidgetDragEnd(PointerEvent&) override { onDragEnd(); }

    SCENE(UIDragSceneEventHandler, FIELDS(onDragBegin, onDragEnd))
};

class UITapSFXPlayerOnDown : public Component
{
private:
    Sound tapClip;

    void WidgetDown(PointerEvent&) override;

    SCENE(UITapSFXPlayerOnDown, FIELDS(tapClip))
};
} // namespace Yumvale::Ramen
