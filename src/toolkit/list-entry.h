// What the entries of all ingredient lists do: the list stands still under a finger, and an entry that is pulled out
// leaves its place empty until the finger lifts. What a tap or a drag chooses is told by each game.
#pragma once

#include "toolkit/handler-helpers.h"
#include "toolkit/list-input.h"
#include "toolkit/ui-tap-and-drag-selector.h"
#include "toolkit/variables.h"

namespace Yumvale::Ramen
{
class ListEntry : public Component
{
protected:
    Ref<Picture> image; // its own unless set
    Ref<GameEvents> dragBeginEvent;
    Ref<UIScrollRectAutoScroller> autoScroller; // that of the list unless set
    Ref<UITapAndDragSelector> tapAndDragSelector;

    virtual void Tapped() {}
    virtual void PulledOut(Vec3 /*centre*/, Vec3 /*size*/) = 0; // in the world
    virtual void LetGo() {}

    // Writes a choice that others read; what is missing is named in the log.
    template <class Variable, class Value>
    void Write(const Ref<Variable>& variable, const Value& value, const char* complaint)
    {
        if (variable && IsThere(value))
            variable->value = value;
        else
            DebugUtil::Log(complaint, "ED584E", *this);
    }

    void Created() override;
    void Enabled() override;
    void Disabled() override;
    void WidgetDown(PointerEvent&) override { LetDrift(false); }
    void WidgetUp(PointerEvent&) override { LetDrift(true); }

private:
    template <class T> static bool IsThere(const Ref<T>& asset) { return bool(asset); }
    static bool IsThere(const Vec3&) { return true; }

    void ShowImage(bool shown);
    void LetDrift(bool drifts);
    void OnTap() { Tapped(); }
    void OnDragBegin(Vec3 centre, Vec3 size);
    void OnDragEnd();

    SCENE(ListEntry, FIELDS(image, dragBeginEvent, autoScroller))
};
} // namespace Yumvale::Ramen
