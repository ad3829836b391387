#include "toolkit/fingers/carrying.h"

#include "services/sound-manager.h"
#include "stage/pointer.h"
#include "stage/scene.h"
#include "stage/touch/input.h"
#include "stage/widgets.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/patient-hand.h"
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
    Ref<ListEntry> entry = under ? under->GetInParents<ListEntry>() : nullptr;
    return entry ? entry->object.Parent()->Get<Widget>() : nullptr;
}

float FromMiddle(const Widget& widget) // of the view
{
    return glm::distance(Vec2(widget.WorldCentre()), widget.OnCanvas()->Eye()->View().Centre());
}
} // namespace

void Carrying::Pressed()
{
    if (waiting && waiting != this)
        waiting->GiveUp();
    bool hasWaited = std::exchange(errand, Errand::None) == Errand::Waits;
    if (!hasWaited)
    {
        list = ListAt(Pointer::Current().screen);
        if (!list && !IsAway())
            home = Whole().LocalPosition();
        if (!Pointer::Held()) // a tap has made it, or was handed on
            return Wait();
    }
    Object& whole = Whole();
    Vec3 touched = whole.Position();
    whole.CompleteTweens(); // one that is still on its way home, or into the scene, belongs where that ends
    if (!IsAway())
        home = whole.LocalPosition();
    if (hasWaited && !BoundsOf(whole).Contains(Pointer::World()))
        errand = Errand::IsCalled;
    bool comes = std::exchange(isBrought, false) || errand == Errand::IsCalled;
    whole.SetPosition(comes ? Pointer::World() : touched);
    offset = whole.Position() - Pointer::World();
    isHeld = true;
    if (!touches)
        for (const Ref<Collider>& collider : (object.IsWithin(whole) ? whole : object).GetAllInChildren<Collider>())
            if (collider->IsOn())
            {
                collider->SwitchOff();
                switchedOff.push_back(collider);
            }
    LieOnTop();
    Taken();
    if (comes)
        Dragged(); // the finger may be gone in the next frame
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
    if (isHeld && errand == Errand::IsCalled && !list && !Pointer::Current().mayBeTap && MakesWay())
        return;
    if (isHeld && errand != Errand::Works)
        Whole().SetPosition(Vec2(KeepInView(Pointer::World() + Vec3(offset, 0), *Camera::Main(), margins)));
}

// Whoever pulls something else has forgotten what waits.
bool Carrying::MakesWay()
{
    auto other =
        FirstOfHits<Carrying>(HitsAt(Pointer::World(), {.layers = {}, .except = Whole()}), &Carrying::CanBeTaken);
    errand = Errand::None;
    if (!other)
        return false;
    isHeld = false;
    Forgotten();
    Pointer::HandTo(other->object);
    return true;
}

void Carrying::Released()
{
    if (!isHeld || WorksAlone())
        return;
    isHeld = false;
    const Touch& touch = Pointer::Current();
    bool isTap = touch.mayBeTap && errand == Errand::None;
    bool isCalled = touch.mayBeTap && errand == Errand::IsCalled;
    bool wasHelped = touch.gaveWay && touch.finger == Input::helper; // the child shows by itself where it is to go
    if (isTap && touch.gaveWay && !wasHelped)
        Forgotten();
    else if (!(isTap && list) && Used())
        return GoesWell();
    else if (isTap || wasHelped)
        Wait();
    else
        touch.gaveWay || isCalled ? Forgotten() : Missed();
    if (isCalled)
        Pointer::HandToNextBelow(Whole()); // it wasn't meant
}

void Carrying::LetTouch()
{
    for (const Ref<Collider>& collider : std::exchange(switchedOff, {}))
        if (collider)
            collider->SwitchOn();
}

void Carrying::LandHere() { Used() ? GoesWell() : Missed(); }

void Carrying::PutDown()
{
    isHeld = isAway = false;
    LetTouch();
    DrawAsBefore();
}

void Carrying::Disabled()
{
    StopWaiting();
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

// ---- Waiting for the next touch ----

// It leaves with its list: else every touch would be lost on it. One that is still coming may have been tapped already.
void Carrying::Wait()
{
    waiting = this;
    errand = Errand::Waits;
    LetTouch();
    list ? LieOnTop() : DrawAsBefore(); // in its pot or on its shelf
    if (Ref<Body> body = Whole().Get<Body>())
        body->kind = BodyKind::Kinematic;
    Pointer::GiveNextTo(object);
    list ? WaitBesideList() : WaitInPlace();
}

Routine Carrying::WaitBesideList()
{
    Whole().JumpTo(PlaceBesideList(), 0.6f, 0.3f);
    float nearest = FromMiddle(*list);
    co_await Until(
        [&]
        {
            if (!IsWaiting() || !list || !list->object.IsVisible())
                return true;
            float now = FromMiddle(*list);
            nearest = std::min(nearest, now);
            return now > nearest + 0.3f;
        });
    GiveUp();
}

// What stands in the scene: not for ever, and not when the game has other plans with it.
Routine Carrying::WaitInPlace()
{
    constexpr float patience = 8, moved = 0.5f;
    Ref<Collider> grip = object.GetInChildren<Collider>();
    Vec3 place = Whole().Position();
    auto hasLeft = [&] { return glm::distance(place, Whole().Position()) > moved; };
    double end = GameTime() + patience;
    Whole().PunchScale({0.08f, 0.08f, 0}, 0.4f);
    co_await Until(
        [&] { return !IsWaiting() || GameTime() > end || !grip || !grip->IsActive() || !CanBeTaken() || hasLeft(); });
    if (!hasLeft())
        GiveUp();
    else if (StopWaiting())
        PutDown();
}

bool Carrying::WorksAlone()
{
    if (errand == Errand::IsCalled && worksFor > 0 && Pointer::Current().mayBeTap)
        Work();
    return errand == Errand::Works;
}

// Shaken over the place.
Vec2 Carrying::WorkingStroke(float part) const
{
    constexpr float strokes = 3, height = 0.5f;
    return {0, height * std::sin(6.28f * strokes * worksFor * part)};
}

Routine Carrying::Work()
{
    errand = Errand::Works;
    Vec3 place = Whole().Position() + Vec3(worksFrom, 0);
    for (float time = 0; isHeld && time < worksFor; time += FrameTime())
    {
        Whole().SetPosition(place + Vec3(WorkingStroke(time / worksFor), 0));
        Dragged();
        co_await NextFrame();
    }
    errand = Errand::HasWorked;
    Released();
}

void Carrying::GiveUp()
{
    if (StopWaiting())
        Forgotten();
}

bool Carrying::StopWaiting()
{
    if (!IsWaiting())
        return false;
    errand = Errand::None;
    Pointer::GiveNextTo({});
    return true;
}

// Towards the middle of the view, and clear of a button that stands there.
Vec3 Carrying::PlaceBesideList() const
{
    constexpr float gap = 0.5f;
    Area shelf = list->WorldRect(), shape = BoundsOf(Whole());
    Vec2 middle = Camera::Main()->View().Centre(), place = shape.Centre(), size{shape.width, shape.height};
    int across = shelf.width < shelf.height ? 0 : 1;
    float way = middle[across] < shelf.Centre()[across] ? -1.f : 1.f;
    auto beside = [&](const Area& thing)
    { return thing.Centre()[across] + way * (Vec2(thing.width, thing.height)[across] / 2 + gap + size[across] / 2); };
    place[across] = beside(shelf);
    Vec2 edge = place;
    edge[across] -= way * size[across] / 2;
    Ref<Object> under = WidgetAt(Camera::Main()->ToScreen(Vec3(edge, 0)));
    if (Ref<Button> button = under ? under->GetInParents<Button>() : nullptr)
        place[across] = beside(button->Get<Widget>()->WorldRect());
    place += Vec2(Whole().Position()) - shape.Centre();
    return KeepInView(Vec3(place, 0), *Camera::Main(), {size.y / 2, size.y / 2, size.x / 2, size.x / 2});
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
    if (SoundManager::instance)
        SoundManager::instance->PlayUnlessOther(SoundManager::instance->dropSound);
    constexpr float hop = 1;
    fall = Whole().MoveYTo(fallTo, fallTime).Ease(Ease::InBack, hop).Then([this] { Destroy(Whole()); });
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
