/*
 * Spread leads the tool through one cover: it switches the collider on, shows a hint and waits
 * until Cleared sets isSpread, then puts the tool down. Meanwhile the hand drives the rest:
 * Dragged rubs the cover at the tool's position, and Rests ends the stroke.
 */
#include "toolkit/painting/spreading-tool.h"

#include "stage/animation.h"
#include "stage/pointer.h"
#include "toolkit/hints/hint.h"
#include "toolkit/looks/looks.h"

namespace Common
{
Routine SpreadingTool::Spread(Ref<RubbedCover> newCover)
{
    cover = newCover;
    // Left over from the cover before, isSpread would end the wait below at once.
    isSpread = leadsToRest = false;
    cover->Cleared.Add(this, std::function([this] { isSpread = true; }));
    Get<Collider>()->SwitchOn();
    Get<Animation>()->Play(waits);
    Hint::Follow([this] { return Scribble(); }, 3);
    co_await Until([this] { return isSpread; });
    PutDown();
    Get<Collider>()->SwitchOff();
    Get<Animation>()->Reset();
    Hint::Off();
}

std::vector<Vec2> SpreadingTool::Scribble() const
{
    std::vector<Vec2> way{object.Position()};
    // In the cover's own units, so the way moves and turns with it: left to right in three rows,
    // from the top down.
    for (Vec2 stroke : {Vec2(-1.9f, 1.3f), {1.9f, 1.3f}, {-2, 0}, {2, 0}, {-1.6f, -1.4f}, {1.6f, -1.4f}})
        way.emplace_back(cover->object.ToWorld(Vec3(stroke, 0)));
    return way;
}

void SpreadingTool::Frame()
{
    if (cover)
        ComeTo(cover->object);
}

void SpreadingTool::Taken()
{
    Get<Animation>()->Reset();
    if (BoundsOf(cover->object).Contains(Pointer::World()))
        offset = {0, 0}; // its handle lies over what isn't done yet: it spreads there, not above
}

void SpreadingTool::Dragged()
{
    Carrying::Dragged();
    // Asked after Carrying has handled the drag, so that the hold and the position are those of
    // now.
    if (isHeld && !isSpread)
        cover->Rub(object.Position());
}

void SpreadingTool::Rests()
{
    cover->Rest();
    if (isSpread)
        return;
    Get<Animation>()->Play(waits);
    // The exchange is reached only past half, so this hint comes once for each cover. It asks for
    // the place through a function, as what is left changes with the rubbing.
    if (cover->Part() > 0.5f && !std::exchange(leadsToRest, true))
        Hint::Drag(object, std::function([this] { return cover->Left(); }));
}

SCENE_TYPE(SpreadingTool)
} // namespace Common
