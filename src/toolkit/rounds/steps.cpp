/*
 * Offers the steps of a round as things a routine can wait for: wiping, sliding objects in and
 * out, tapping, carrying, filling and animating. The steps that need a finger add a helper
 * component to the object, wait until it or a condition reports success, and take it off again.
 * Tap and Carry also switch the hint on before the wait and off after it, so they are meant to
 * follow one another.
 */
#include "toolkit/rounds/steps.h"

#include "services/sound-manager.h"
#include "stage/animation.h"
#include "stage/drawing.h"
#include "stage/pointer.h"
#include "stage/widgets.h"
#include "toolkit/fingers/delivery.h"
#include "toolkit/hints/hint.h"
#include "toolkit/rounds/still-open.h"
#include "toolkit/rounds/transition.h"

using Pomerix::GameUtilities::SoundManager;
using Pomerix::GameUtilities::Transition;

namespace Common
{
namespace
{
// Beyond the edge of the widest screen, from wherever the camera stands.
Vec3 Outside(const Object& thing, Edge edge)
{
    if (edge == Edge::Above || edge == Edge::Below)
        return {0, edge == Edge::Above ? 12 : -12, 0};
    // Gives an offset, not a place. With the camera at 5, a thing at 3 is nearer to the left and
    // gets -16.
    bool isNearerLeft = thing.Position().x < Camera::Main()->object.Position().x;
    bool isLeft = edge == Edge::Left || (edge == Edge::Nearer && isNearerLeft);
    return {isLeft ? -16 : 16, 0, 0};
}

void MindCollider(const Object& thing)
{
    if (!thing.GetInChildren<Collider>(true))
        LogError(thing.Name() + " has no collider, so no finger can reach it");
}

class TapSpot : public Component
{
public:
    bool isTapped = false;

private:
    void Pressed() override { isTapped = true; }

    LOCAL_SCENE(TapSpot)
};

// Puts StillOpen on the object and removes it in the destructor, so the mark goes away however the
// wait ends. A copy would remove it twice, hence no copying.
struct Opened // as long as somebody waits: the game may stop that
{
    explicit Opened(Object& thing) : open(thing.Add<StillOpen>()) {}
    ~Opened() { Destroy(Ref<Component>(open)); }
    Opened(const Opened&) = delete;
    Opened& operator=(const Opened&) = delete;

    Ref<StillOpen> open;
};
} // namespace

Seconds Steps::Wipe(std::function<void()> change, float seconds, float rest)
{
    return Seconds(Transition::Instance->CutScene(seconds, std::move(change), rest));
}

void Steps::ShowStation(const std::vector<Ref<Object>>& stations, size_t shown)
{
    // Stations may have different parents. Only the parent of the shown one stays visible, and
    // at() throws for an index beyond the list.
    Ref<Object> place = stations.at(shown)->Parent();
    for (const Ref<Object>& one : stations)
    {
        one->Show(one == stations[shown]);
        one->Parent()->Show(one->Parent() == place);
    }
}

Routine Steps::Enter(Ref<Object> thing, Edge from, std::optional<float> seconds)
{
    SoundManager::instance->PlayWhooseSound();
    // Where the thing stands now is its goal. It is moved out before it is shown, so it never
    // flashes up there.
    Vec3 place = thing->LocalPosition();
    thing->SetLocalPosition(place + Outside(*thing, from));
    thing->Show();
    co_await thing->MoveLocalTo(place, seconds.value_or(slideTime)).Ease(Ease::OutBack, 0.6f);
}

Routine Steps::Leave(Ref<Object> thing, Edge to, std::optional<float> seconds)
{
    SoundManager::instance->PlayEffectMove();
    Vec3 place = thing->LocalPosition();
    Fade::Of(*thing).answers = false; // no finger takes anything off it, or stops it
    co_await thing->MoveBy(Outside(*thing, to), seconds.value_or(slideTime)).Ease(Ease::InQuad);
    thing->Hide();
    // Put back once it is hidden, because Enter takes the current place as its goal.
    thing->SetLocalPosition(place);
    Fade::Of(*thing).answers = true;
}

Routine Steps::Tap(Ref<Object> thing) { return TapOneOf({thing}); }

Routine Steps::TapOneOf(std::vector<Ref<Object>> things)
{
    // The hint points at the first thing only, though any of them will do. The list must not be
    // empty.
    Hint::Tap(MiddleOf(things.front()));
    std::vector<Ref<TapSpot>> spots;
    for (const Ref<Object>& thing : things)
    {
        MindCollider(*thing);
        spots.push_back(thing->Add<TapSpot>());
    }
    // Cleared first, or an earlier tap would end the wait at once. Afterwards it holds the tapped
    // thing for the caller; if two were tapped in the same frame, the later in the list wins.
    tapped = nullptr;
    co_await Until(
        [&]
        {
            for (const Ref<TapSpot>& spot : spots)
                if (spot->isTapped)
                    tapped = spot->object;
            return bool(tapped);
        });
    // Removed from all things, not just the tapped one, so the next step starts with fresh spots.
    for (const Ref<TapSpot>& spot : spots)
        Destroy(Ref<Component>(spot));
    Hint::Off();
}

Routine Steps::Carry(Ref<Object> thing, Ref<Object> to)
{
    MindCollider(*thing);
    MindCollider(*to);
    Hint::Drag(MiddleOf(thing), MiddleOf(to));
    Ref<Delivery> carried = thing->Add<Delivery>();
    carried->goal = to;
    co_await Until([&] { return carried->hasArrived; });
    carried->PutDown();
    Destroy(Ref<Component>(carried));
    Hint::Off();
}

Until Steps::Fill(Ref<Object> vessel, std::function<bool()> isFull)
{
    // The condition shares ownership of the opened mark, so the vessel stays open exactly as long
    // as some copy of the condition exists.
    auto hasFilled = [opened = std::make_shared<Opened>(*vessel), isFull] { return isFull(); };
    return Until(hasFilled);
}

Until Steps::FillAll(std::function<std::vector<Vec2>()> freePlaces, size_t few)
{
    constexpr float rests = 10; // the places have beckoned, and the hand has come
    auto opened = std::make_shared<Opened>(object);
    opened->open->places = freePlaces;
    auto hasFilled = [opened, freePlaces, few]
    {
        size_t left = freePlaces().size();
        // With few at 2, two free places are good enough after more than 10 seconds without a
        // finger, while three keep the step going. No free place ends it at once.
        return left == 0 || (left <= few && Pointer::RestedFor() > rests);
    };
    return Until(hasFilled);
}

Routine Steps::Animate(Ref<Object> thing, std::string state)
{
    Ref<Animation> animation = thing->GetInChildren<Animation>();
    animation->Play(state);
    // Waits for the length of the state and not for a signal, so a looping state counts as done
    // after one pass.
    co_await Seconds(animation->Length(state));
}
} // namespace Common
