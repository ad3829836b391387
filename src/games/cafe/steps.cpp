/*
 * Building blocks for guided scenes, each a routine that ends when its movement, clip or gesture
 * is done. Tap and Carry put a helper component on the thing, wait until that reports the finger's
 * work, then remove it and switch the hint off. Enter and Leave both treat the place in the scene
 * data as the resting place.
 */
#include "games/cafe/steps.h"

#include "games/cafe/eating-food.h"
#include "stage/animation.h"
#include "stage/physics.h"
#include "stage/pointer.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::DodozedAzer
{
namespace
{
constexpr float slideTime = 0.5f;

// Beyond the edge of the widest screen.
Vec3 Outside(const Object& thing) { return {thing.Position().x < 0 ? -16 : 16, 0, 0}; }

// Notes a press on the object it is added to; it lives only as long as one TapOneOf.
class TapSpot : public Component
{
public:
    bool isTapped = false;

private:
    void Pressed() override { isTapped = true; }

    LOCAL_SCENE(TapSpot)
};
} // namespace

// The resting place is read first, then the thing is shifted out by 16 to the side it stands on; x
// = 0 counts as right.
Routine Steps::Enter(Ref<Object> thing)
{
    Play(Clip::entryObjectAudio);
    Vec3 place = thing->LocalPosition();
    thing->SetLocalPosition(place + Outside(*thing));
    thing->Show();
    co_await thing->MoveLocalTo(place, slideTime).Ease(Ease::OutBack, 0.6f);
}

// Once hidden, the thing is put back to its resting place. Otherwise a later Enter would take the
// place outside for its goal.
Routine Steps::Leave(Ref<Object> thing)
{
    Play(Clip::exitObjectAudio);
    Vec3 place = thing->LocalPosition();
    co_await thing->MoveBy(Outside(*thing), slideTime).Ease(Ease::InQuad);
    thing->Hide();
    thing->SetLocalPosition(place);
}

Routine Steps::Tap(Ref<Object> thing) { return TapOneOf({thing}); }

// The list must not be empty, as the hint points at its first thing. The others can be tapped just
// as well.
Routine Steps::TapOneOf(std::vector<Ref<Object>> things)
{
    Common::Hint::Tap(Common::MiddleOf(things.front()));
    std::vector<Ref<TapSpot>> spots;
    for (const Ref<Object>& thing : things)
        spots.push_back(thing->Add<TapSpot>());
    tapped = nullptr;
    co_await Until(
        [&]
        {
            // If several were pressed by the time of this check, the last in the list wins.
            for (const Ref<TapSpot>& spot : spots)
                if (spot->isTapped)
                    tapped = spot->object;
            return bool(tapped);
        });
    for (const Ref<TapSpot>& spot : spots)
        Destroy(Ref<Component>(spot));
    Common::Hint::Off();
}

Routine Steps::Carry(Ref<Object> thing, Ref<Object> to)
{
    Common::Hint::Drag(Common::MiddleOf(thing), Common::MiddleOf(to));
    Ref<EatingFood> carried = thing->Add<EatingFood>();
    carried->goal = to;
    co_await Until([&] { return carried->hasArrived; });
    carried->PutDown();
    Destroy(Ref<Component>(carried));
    Common::Hint::Off();
}

Routine Steps::Animate(Ref<Object> thing, std::string state)
{
    Ref<Animation> animation = thing->GetInChildren<Animation>();
    animation->Play(state);
    co_await Seconds(animation->Length(state));
}

// Both the thing's own position and the finger are tried, and one of them within 0.7 of an active
// collider is enough. A target without active colliders is never hit.
bool LiesOn(const Object& thing, const Object& target)
{
    constexpr float nearEnough = 0.7f;
    for (const Ref<Collider>& collider : target.GetAllInChildren<Collider>())
        for (Vec2 place : {Vec2(thing.Position()), Vec2(Pointer::World())})
            if (collider->IsActive() && glm::distance(collider->NearestPoint(place), place) < nearEnough)
                return true;
    return false;
}
} // namespace Yumvale::DodozedAzer
