/*
 * Gives buttons, toggles, sliders and drop-down lists their pressed look and their answers to a
 * finger. Enabled ones stand in a shared list; at the end of a frame they are squeezed by a spring
 * and paled if they don't answer, and the input phase undoes this from the records kept meanwhile.
 * A click runs its listeners first, then the thing's own answer. Set reports only real changes,
 * and late frames copy the state to marks, knobs and captions.
 */
#include "stage/scene.h"
#include "stage/time/frame.h"
#include "stage/widgets.h"

namespace
{
std::vector<Ref<Pressable>> pressables;

Vec2 PointOn(const Widget& widget, const PointerEvent& event)
{
    return widget.PointAt(event.camera ? Vec2(event.camera->ToWorld(event.screen)) : event.screen);
}
} // namespace

// Buttons give way and grow pale only for the eye: what is changed for the picture is put back before the next frame,
// so that games can tween the same scales and colours, and every button comes to rest exactly where it was.
class PressedLook
{
public:
    static void Show()
    {
        for (const Ref<Pressable>& one : pressables)
        {
            if (!one)
                continue;
            GiveWay(*one);
            if (!one->answers)
                for (const Ref<Renderer>& renderer : one->object.GetAllInChildren<Renderer>())
                {
                    // Both colours are kept: the true one to put back, the shown one to tell
                    // whether somebody has changed it since. Under two nested buttons that don't
                    // answer, an alpha of 1 becomes 0.5, then 0.25.
                    Color color = renderer->color;
                    renderer->color.a *= 0.5f;
                    paled.push_back({renderer, color, renderer->color});
                }
        }
    }
    static void PutBack()
    {
        // The last change first: a button on another one has been changed twice.
        for (auto one = squeezed.rbegin(); one != squeezed.rend(); ++one)
        {
            // Only a value that is still the shown one is put back; whatever was set in the
            // meantime stays.
            if (one->object && one->object->Scale() == one->shownScale)
                one->object->SetScale(one->scale);
            if (one->object && one->object->LocalPosition() == one->shownPlace)
                one->object->SetLocalPosition(one->place);
        }
        for (auto one = paled.rbegin(); one != paled.rend(); ++one)
            if (one->renderer && one->renderer->color == one->shownColor)
                one->renderer->color = one->color;
        squeezed.clear();
        paled.clear();
    }

private:
    struct Squeezed
    {
        Ref<Object> object;
        Vec3 scale, shownScale, place, shownPlace;
    };
    struct Paled
    {
        Ref<Renderer> renderer;
        Color color, shownColor;
    };

    // A stiff spring: at the first frame of a press something is seen, and letting go swings a little.
    static void GiveWay(Pressable& one)
    {
        if (one.pressed || one.depth != 0 || one.speed != 0)
        {
            // The cap keeps the spring from blowing up after a long frame: with these constants,
            // steps of 1/20 s would swing wider each time. A press seen for 1/60 s gives a speed
            // of 20 and a depth of 1/3, so a pressedScale of 0.9 shows as about 0.967.
            float time = std::min(RealFrameTime(), 1 / 30.f), goal = one.pressed ? 1 : 0;
            one.speed += ((goal - one.depth) * 1200 - one.speed * 36) * time;
            one.depth += one.speed * time;
            // Both must be small, as a swing passes through depth 0 at full speed. Exact zeros end
            // the spring's work until the next press.
            if (!one.pressed && std::abs(one.depth) < 0.01f && std::abs(one.speed) < 0.5f)
                one.depth = one.speed = 0;
        }
        if (one.depth != 0)
            Squeeze(one.object, 1 + (one.pressedScale - 1) * one.depth);
    }
    // About its middle, wherever the pivot is.
    static void Squeeze(Object& object, float by)
    {
        Vec3 scale = object.Scale(), place = object.LocalPosition();
        Ref<Widget> widget = object.Get<Widget>();
        // Taken before scaling, which moves the middle of a widget whose pivot lies elsewhere.
        // With the pivot at the left edge, a width of 2 and a factor of 0.9, the middle goes from
        // 1 to 0.9, and the object is moved 0.1 back.
        Vec3 middle = widget ? widget->WorldCentre() : object.Position();
        object.SetScale(scale * Vec3(by, by, 1));
        if (widget && widget->Pivot() != Vec2(0.5f))
            object.SetPosition(object.Position() + middle - widget->WorldCentre());
        // The shown values are read back from the object, not computed, so that the exact
        // comparison in PutBack holds.
        squeezed.push_back({object, scale, object.Scale(), place, object.LocalPosition()});
    }

    inline static std::vector<Squeezed> squeezed;
    inline static std::vector<Paled> paled;
};

namespace
{
FrameStep show(Phase::EndOfFrame, &PressedLook::Show);
FrameStep putBack(Phase::Input, &PressedLook::PutBack);
} // namespace

void Pressable::Enabled() { pressables.push_back(this); }

void Pressable::Disabled()
{
    // The spring is reset as well, so that the button is at rest when it is enabled again. A
    // squeeze already shown is still put back, since its record doesn't depend on this list.
    std::erase(pressables, this);
    pressed = false;
    depth = speed = 0;
}

void Pressable::WidgetMoved(PointerEvent& event)
{
    Ref<Widget> widget = Get<Widget>();
    // Worked out anew at each move: a finger that slides off lets the button rise, and sliding
    // back on presses it again.
    pressed = answers && widget && widget->Rect().Contains(PointOn(*widget, event));
}

void Pressable::Click()
{
    if (!answers)
        return;
    // Listeners run before the answer, so those of a toggle still see the old isOn.
    Clicked();
    Answer();
}

// ---- Toggles ----

void Toggle::Answer()
{
    // The toggle that is on in a group can't be clicked off unless the group allows none. Set
    // itself doesn't ask this.
    if (!isOn || !group || group->mayBeNone)
        Set(!isOn);
}

void Toggle::Set(bool on)
{
    if (isOn == on)
        return;
    isOn = on;
    // The others go off, and report it, before this one reports that it is on. Set(false) skips
    // this loop, so the calls don't go round in circles.
    if (on && group)
        for (const Ref<Toggle>& other : FindAll<Toggle>(true))
            if (other && other != this && other->group == group)
                other->Set(false);
    Changed(on);
    on ? onTurnedOn() : onTurnedOff();
}

void Toggle::LateFrame()
{
    if (mark)
        mark->Show(isOn);
}

// ---- Slider ----

void Slider::Set(float newValue)
{
    // A slider may run backwards, with min above max; std::clamp needs its bounds in order.
    newValue = std::clamp(newValue, std::min(min, max), std::max(min, max));
    if (std::exchange(value, newValue) == newValue)
        return;
    Changed(newValue);
    onChanged(newValue);
}

void Slider::Follow(const PointerEvent& event)
{
    Ref<Widget> widget = Get<Widget>();
    Area rect = widget->Rect();
    // With a range of 0 to 10 and a rect from x = -2 with width 4, a finger at x = 1 is at 0.75,
    // which gives 7.5. Beyond the edges the nearer end counts.
    if (rect.width > 0)
        Set(Lerp(min, max, std::clamp((PointOn(*widget, event).x - rect.x) / rect.width, 0.f, 1.f)));
}

void Slider::LateFrame()
{
    // Also right for a backward range: 7.5 between min 10 and max 0 is -2.5 / -10 = 0.25. Equal
    // ends would divide by zero and count as 0.
    float part = max != min ? std::clamp((value - min) / (max - min), 0.f, 1.f) : 0;
    if (fill)
        fill->fill = part;
    if (Ref<Widget> knob = handle ? handle->Get<Widget>() : nullptr)
        knob->SetAnchors({part, knob->AnchorMin().y}, {part, knob->AnchorMax().y});
}

// ---- Drop-down list ----

void Dropdown::Created()
{
    Open(false);
    if (entry)
        entry->Hide();
}

void Dropdown::Disabled()
{
    Pressable::Disabled();
    Open(false);
}

void Dropdown::Set(int newValue)
{
    // The size becomes an int before 1 is taken off, as an unsigned 0 would wrap round. With three
    // options 7 becomes 2; with none the value is 0.
    newValue = std::clamp(newValue, 0, std::max(int(options.size()) - 1, 0));
    if (std::exchange(value, newValue) == newValue)
        return;
    Changed(newValue);
    onChanged(newValue);
}

void Dropdown::SetOptions(std::vector<std::string> newOptions)
{
    // Closed first, because the entries on show carry indices into the old options. A value that
    // no longer fits is moved without telling the listeners.
    Open(false);
    options = std::move(newOptions);
    value = std::clamp(value, 0, std::max(int(options.size()) - 1, 0));
}

void Dropdown::Open(bool open)
{
    // Entries are made afresh at each opening, so they match the current options and value.
    for (const Ref<Object>& old : std::exchange(entries, {}))
        Destroy(old);
    if (!list)
        return;
    list->Show(open);
    if (!open || !entry)
        return;
    if (Ref<Canvas> around = object.GetInParents<Canvas>(); around && !list->Get<Canvas>())
    {
        auto& above = list->Add<Canvas>(); // over whatever lies around the closed list
        above.sortingLayer = around->sortingLayer;
        above.order = around->order + 1000;
    }
    Ref<Object> parent = entry->Parent();
    for (int i = 0; i < int(options.size()); ++i)
    {
        Object& copy = CopyShown(*entry, parent);
        entries.push_back(copy);
        if (auto text = copy.GetInChildren<Label>())
            text->SetText(options[size_t(i)]);
        if (Ref<Object> mark = copy.Child("Mark"))
            mark->Show(i == value);
        if (auto button = copy.GetInChildren<Button>())
            button->Clicked.Add(this, std::function<void()>(
                                          [this, i]
                                          {
                                              Set(i);
                                              Open(false);
                                          }));
        Ref<Widget> place = copy.Get<Widget>();
        // Without a Row the copies are stacked here: at a height of 30, entry 2 lies 60 below the
        // first.
        if (place && !parent->Get<Row>())
            place->SetAnchored(place->Anchored() - Vec2(0, place->Size().y * float(i)));
    }
}

void Dropdown::LateFrame()
{
    if (caption)
        caption->text = value >= 0 && value < int(options.size()) ? options[size_t(value)] : std::string();
    // A touch beside the open list closes it.
    if (list && list->IsShown() && Pointer::Pressed())
        if (Ref<Object> touched = WidgetAt(Pointer::First().screen);
            !touched || !(touched->IsWithin(*list) || touched->IsWithin(object)))
            Open(false);
}

SCENE_TYPE(Pressable)
SCENE_TYPE(Button)
SCENE_TYPE(Toggle)
SCENE_TYPE(Slider)
SCENE_TYPE(Dropdown)
