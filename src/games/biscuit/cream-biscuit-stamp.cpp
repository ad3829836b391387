/*
 * Follows a finger to the doughs and presses a design into the one it is dropped on. Used starts
 * Press and returns; canBeCarried stays false from there until the stamp is home, which also stops
 * Frame from calling it to a dough.
 */
#include "games/biscuit/cream-biscuit-stamp.h"

#include "games/biscuit/cream-biscuit-dough.h"
#include "stage/animation.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::CreamBiscuits
{
void CreamBiscuitStamp::Frame()
{
    for (const Ref<CreamBiscuitDough>& dough : doughs)
        if (canBeCarried)
            ComeTo(dough->object);
}

void CreamBiscuitStamp::Taken()
{
    constexpr float reach = 2.5f;
    // A shorter offset is kept, so the stamp does not jump when it is gripped off its middle.
    if (glm::length(offset) > reach) // a design was pulled out: it comes flying into the hand
        TweenTo<Vec2>(
            this, {0, 0}, 0.25f, [this] { return offset; }, [this](Vec2 now) { offset = now; });
}

bool CreamBiscuitStamp::Used()
{
    auto dough = Common::DroppedOn<CreamBiscuitDough>(object);
    if (dough)
        Press(dough);
    return bool(dough);
}

Routine CreamBiscuitStamp::Press(Ref<CreamBiscuitDough> dough)
{
    canBeCarried = false;
    object.MoveTo(dough->object.Position(), 0.1f);
    Get<Animation>()->Play("Stamp_tap", 0);
    co_await Seconds(0.4f); // now it is down
    // The design is read now, not at the drop.
    dough->Stamp(designs->Chosen().Shown());
    co_await Seconds(0.5f);
    GoHome(0.3f, [this] { canBeCarried = true; });
}

SCENE_TYPE(CreamBiscuitStamp)
} // namespace Yumvale::CreamBiscuits
