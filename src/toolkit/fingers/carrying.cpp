#include "toolkit/fingers/carrying.h"

#include "services/sound-manager.h"
#include "stage/pointer.h"
#include "stage/scene.h"
#include "stage/touch/fingers.h"
#include "stage/touch/input.h"
#include "stage/widgets.h"
#include "toolkit/hints/patience.h"
#include "toolkit/hints/shown-way.h"
#include "toolkit/lists/list-entry.h"
#include "toolkit/looks/looks.h"

using Pomerix::GameUtilities::SoundManager;

namespace Common
{
namespace
{
Ref<Widget> ListAt(Vec2 screen)
{
    Ref<Object> under = WidgetAt(screen);
    if (Ref<ScrollView> scrolls = under ? under->GetInParents<ScrollView>() : nullptr)
        return scrolls->Get<Widget>();
    if (Ref<ListEntry> entry = under ? under->GetInParents<ListEntry>() : nullptr)
        return entry->object.Parent()->Get<Widget>();
    for (const Ref<ScrollView>& leaving : FindAll<ScrollView>()) // those don't answer any more
        if (leaving->Get<Widget>()->Contains(Camera::Main()->ToWorld(screen)))
            return leaving->Get<Widget>();
    return {};
}

void PlayMissed()
{
    if (SoundManager::instance)
        SoundManager::instance->PlayUnlessOther(SoundManager::instance->dropSound);
}

// For what goes by itself: as under a finger that is there.
Touch Unseen(Vec2 place)
{
    Vec2 screen = Camera::Main()->ToScreen(Vec3(place, 0));
    return {.finger = Input::unseen, .screen = screen, .held = true, .mayBeTap = false, .pressedAt = screen};
}
} // namespace

void Carrying::Pressed()
{
    if (!flight.IsRunning())
        flown = 0;
    flight.Stop(); // caught
    isFlying = false;
    Object& whole = Whole();
    Vec3 touched = whole.Position();
    whole.CompleteTweens(); // one that is still on its way home, or into the scene, belongs where that ends
    if (!IsAway())
    {
        list = ListAt(Pointer::Current().pressedAt); // a quick finger is far from it by now
        home = whole.LocalPosition();
    }
    whole.SetPosition(isBrought ? Pointer::World() : touched);
    offset = whole.Position() - Pointer::World();
    isHeld = true;
    SwitchOffTouch();
    LieOnTop();
    Taken();
    if (isBrought)
        Dragged(); // the finger may be gone in the next frame
}

void Carrying::SwitchOffTouch()
{
    Object& whole = Whole();
    if (touches)
        return;
    for (const Ref<Collider>& collider : (object.IsWithin(whole) ? whole : object).GetAllInChildren<Collider>())
        if (collider->IsOn())
        {
            collider->SwitchOff();
            switchedOff.push_back(collider);
        }
}

void Carrying::ComeTo(const Object& place)
{
    if (isHeld || !IsCalledTo(BoundsOf(place), *Get<Collider>()))
        return;
    isBrought = true;
    Pointer::HandTo(object);
}

void Carrying::LieOnTop()
{
    isAway = true;
    if (!onTop)
        onTop = Whole().Add<SortingGroup>();
    onTop->sortingLayer = SortingLayer("TopLayer");
    onTop->order = 800;
}

void Carrying::DrawAsBefore() { Destroy(Ref<Component>(std::exchange(onTop, nullptr))); }

void Carrying::DrawAmong(int order)
{
    onTop->sortingLayer = {};
    onTop->order = order;
}

void Carrying::Dragged()
{
    if (isHeld)
        Whole().SetPosition(Vec2(KeepInView(Pointer::World() + Vec3(offset, 0), *Camera::Main(), margins)));
}

void Carrying::Released()
{
    if (!isHeld)
        return;
    const Touch& touch = Pointer::Current();
    bool isTap = touch.mayBeTap && !touch.gaveWay, isThere = isBrought && StrokeThere().seconds == 0;
    if (isTap && !isThere && (isBrought || WantedAt()))
        flight = GoWhereItIsWanted();
    else if (isTap && !isThere)
        Unwanted();
    else
        End(touch.gaveWay);
    isBrought = false;
}

void Carrying::End(bool isForgotten)
{
    if (LetGo())
        GoesWell();
    else
        isForgotten ? Forgotten() : Missed();
}

bool Carrying::LetGo()
{
    isHeld = false;
    Finished();
    return Used();
}

void Carrying::LetTouch()
{
    for (const Ref<Collider>& collider : std::exchange(switchedOff, {}))
        if (collider)
            collider->SwitchOn();
}

void Carrying::PutDown()
{
    isHeld = isAway = false;
    LetTouch();
    DrawAsBefore();
}

void Carrying::Disabled()
{
    if (isHeld)
        PutDown();
}

void Carrying::GoHome(float seconds, std::function<void()> then)
{
    isHeld = false;
    Whole()
        .MoveLocalTo(home.value_or(Whole().LocalPosition()), seconds)
        .Then(
            [this, then = std::move(then)]
            {
                PutDown();
                if (then)
                    then();
            });
}

// ---- After a tap ----

std::optional<Vec2> Carrying::WantedAt() const { return ShownWay::EndFor(Whole(), list); }

void Carrying::SendOff()
{
    Touch touch = Unseen(Whole().Position());
    touch.mayBeTap = true;
    Fingers::Present present(touch);
    Pressed();
    Released();
}

// Seen by everybody, and a finger can catch it. What was free when it set out may have been taken meanwhile.
Routine Carrying::GoWhereItIsWanted()
{
    constexpr float seconds = 0.4f, height = 0.8f;
    GoesWell();
    Stroke stroke = StrokeThere();
    Vec2 grip = stroke.seconds > 0 ? Vec2(Whole().Position()) : BoundsOf(Whole()).Centre();
    Vec2 from = ShownWay::GripOn(Whole()).value_or(grip), start = stroke.seconds > 0 ? stroke.at(0) : Vec2(0);
    if (isBrought)
        from = Pointer::World();
    else if (flown > 0) // caught
        from = goneTo;
    Vec2 goal = isBrought ? from : WantedAt().value_or(from);
    if (stroke.seconds > 0 && flown >= seconds) // at work, where it goes on
        goal = from - stroke.at((flown - seconds) / stroke.seconds);
    offset = Vec2(Whole().Position()) - from;
    LetTouch();
    isFlying = true;
    // Taps on the way neither keep it in the air nor hurry it.
    auto wayLeft = [](float part) { return (1 - part) * (1 - part) * (1 + 2 * part); };
    auto arc = [](float part) { return Vec2(0, height * std::sin(3.14f * part)); };
    const float begun = flown / seconds;
    while (isHeld && !isBrought && flown < seconds)
    {
        float part = flown / seconds;
        flown += FrameTime();
        goal = WantedAt().value_or(goal);
        GoBy(glm::mix(goal + start, from - arc(begun), wayLeft(part) / wayLeft(begun)) + arc(part));
        co_await NextFrame();
    }
    isFlying = false;
    flown = std::max(flown, seconds);
    for (; isHeld && flown < seconds + stroke.seconds; flown += FrameTime()) // nor does the work begin anew
    {
        GoBy(goal + stroke.at((flown - seconds) / stroke.seconds));
        co_await NextFrame();
    }
    if (!isHeld)
        co_return;
    SwitchOffTouch();
    GoBy(stroke.seconds > 0 ? goal + stroke.at(1) : goal);
    if (!isHeld)
        co_return;
    Touch touch = Unseen(goal);
    Fingers::Present present(touch);
    End(true);
}

void Carrying::GoBy(Vec2 place)
{
    goneTo = place;
    Touch touch = Unseen(place);
    Fingers::Present present(touch);
    Dragged();
}

// Though it may lie well where it is, nothing has come of that touch: the hand still has something to show.
void Carrying::Unwanted()
{
    Whole().PunchScale({0.08f, 0.08f, 0}, 0.4f);
    if (!LetGo())
        Forgotten();
}

// ---- Out of a list ----

void Held::Pressed()
{
    fall.Stop();
    Carrying::Pressed();
}

void Held::Missed()
{
    LetTouch();
    PlayMissed();
    constexpr float hop = 1;
    fall = Whole().MoveYTo(fallTo, fallTime).Ease(Ease::InBack, hop).Then([this] { Destroy(Whole()); });
}

// What stood in the scene needn't fall.
void Held::Forgotten() { IsOutOfList() ? Missed() : GoHome(); }

// Back into its list.
void Held::Unwanted()
{
    if (!IsOutOfList())
        return Carrying::Unwanted();
    isHeld = false;
    Finished();
    Whole().ScaleTo(0, 0.3f).Ease(Ease::InBack).Then([this] { Destroy(Whole()); });
}

// ---- With a place of its own ----

void Carried::Pressed()
{
    isWanted = !canBeCarried;
    if (canBeCarried)
        Carrying::Pressed();
}

void Carried::Dragged()
{
    if (isWanted && canBeCarried && Pointer::Current().mayBeTap)
        Pressed();
    Carrying::Dragged();
}

void Carried::Missed()
{
    PlayMissed();
    GoHome();
}

void Carried::Disabled()
{
    if (isHeld)
        Whole().SetLocalPosition(*home);
    Carrying::Disabled();
}

// ---- Where the work is ----

bool HandTool::Used()
{
    PutDown();
    Rests();
    return true;
}

SCENE_TYPE(Carrying)
SCENE_TYPE(Held)
SCENE_TYPE(Carried)
SCENE_TYPE(HandTool)
} // namespace Common
