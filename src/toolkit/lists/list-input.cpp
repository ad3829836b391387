/*
 * Lets a list drift by itself and passes the drags of its entries on to the scene. An entry looks
 * for the handler among its parents when it is enabled, joins it, and leaves it when it is
 * disabled. The handler hears the events of those that have joined and calls its own two response
 * lists.
 */
#include "toolkit/lists/list-input.h"

#include "stage/scene.h"
#include "toolkit/events/handler-helpers.h"

using Common::PlayVaried;

namespace Yumvale::Ramen
{
void UIScrollRectAutoScroller::Frame()
{
    // Drift gets a share of the content's height: at 0.15 units a second, content 300 high moves
    // by 0.0005 of itself in a second. Without content there is no height to divide by.
    if (canScroll && scrollRect->content)
        Drift(scrollSpeed * FrameTime() / scrollRect->content->Size().y, isMovingDown);
}

void UIDragCodeEventHandler::Enabled()
{
    list = object.GetInParents<ScrollRectElementDragEventHandler>();
    if (list)
        list->Add(*this);
}

void UIDragCodeEventHandler::Disabled()
{
    if (list)
        list->Remove(*this);
}

void ScrollRectElementDragEventHandler::Add(Ref<UIDragCodeEventHandler> element)
{
    // One that has joined already is passed over, so a single Remove is enough to take it out.
    if (!element || std::find(handlers.begin(), handlers.end(), element) != handlers.end())
        return;
    handlers.push_back(element);
    Listen(*element);
}

void ScrollRectElementDragEventHandler::Remove(Ref<UIDragCodeEventHandler> element)
{
    auto found = std::find(handlers.begin(), handlers.end(), element);
    if (!element || found == handlers.end())
        return;
    *found = handlers.back();
    // The last has just been copied over the one that leaves, so the order changes: A, B, C
    // without A becomes C, B.
    handlers.pop_back();
    StopListening(*element);
}

void ScrollRectElementDragEventHandler::Enabled()
{
    // Disabling the list stops the listening but keeps the entries, so they can be heard again
    // from here.
    for (const auto& element : handlers)
        Listen(*element);
}

void ScrollRectElementDragEventHandler::Disabled()
{
    for (const auto& element : handlers)
        StopListening(*element);
}

void ScrollRectElementDragEventHandler::Listen(UIDragCodeEventHandler& element)
{
    StopListening(element); // the first enabling meets entries that have just joined
    element.OnDragBegin.Add(this, &ScrollRectElementDragEventHandler::DragBegun);
    element.OnDragEnd.Add(this, &ScrollRectElementDragEventHandler::DragEnded);
}

void ScrollRectElementDragEventHandler::StopListening(UIDragCodeEventHandler& element)
{
    element.OnDragBegin.Remove(this, &ScrollRectElementDragEventHandler::DragBegun);
    element.OnDragEnd.Remove(this, &ScrollRectElementDragEventHandler::DragEnded);
}

void UITapSFXPlayerOnDown::WidgetDown(PointerEvent&) { PlayVaried(tapClip, 0.6f, true); }

SCENE_TYPE(UIScrollRectAutoScroller)
SCENE_TYPE(UIDragCodeEventHandler)
SCENE_TYPE(ScrollRectElementDragEventHandler)
SCENE_TYPE(UIDragSceneEventHandler)
SCENE_TYPE(UITapSFXPlayerOnDown)
} // namespace Yumvale::Ramen
