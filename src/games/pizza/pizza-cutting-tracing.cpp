/*
 * Lets a finger cut a pizza along given lines, one after another. The present line is kept at the
 * back of cutpoints: Cut picks one at random, Begin lays a trace along it, and dragging or tapping
 * moves the trace on while CutOn stretches the gap after it. Until a cut has begun, ChooseLine may
 * change to another line or to the other end. Cut removes each finished line and returns when none
 * is left.
 */
#include "games/pizza/pizza-cutting-tracing.h"

#include "games/pizza/pizza-slices.h"
#include "games/pizza/pizza-sounds.h"
#include "stage/physics.h"
#include "stage/pointer.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::PizzaMaking
{
constexpr float reach = 1;

Routine PizzaCuttingTracing::Cut()
{
    while (!cutpoints.empty())
    {
        Begin(size_t(RandomInt(0, int(cutpoints.size()))), false);
        co_await Until([this] { return trace.IsDone(); });
        // The gap is drawn once more to the exact end of the line before that line is removed.
        CutTo(cutpoints.back().endPos);
        cutpoints.pop_back();
    }
    // cutpoints is empty now, while ChooseLine reads its last element, so the collider goes off
    // before anything else.
    Get<Collider>()->SwitchOff();
    dottedImage->Hide();
    PizzaCutterHand->Hide();
    Common::Hint::Off();
}

void PizzaCuttingTracing::Begin(size_t line, bool atItsEnd)
{
    constexpr int steps = 11;
    // The swap only reorders the lines; Cut and CutTo rely on the present one being last.
    std::swap(cutpoints[line], cutpoints.back());
    auto& [start, end] = cutpoints.back();
    // start and end refer to the stored line, so this turns it round for good and startPos is
    // where the cut begins.
    if (atItsEnd)
        std::swap(start, end);
    std::vector<Vec2> points;
    // Both ends are included, which makes twelve points: a line from x = 0 to x = 11 gets one at
    // each whole number. They are in world space, as is the pointer that follows them.
    for (int step = 0; step <= steps; ++step)
        points.emplace_back(object.ToWorld(Vec3(glm::mix(start, end, float(step) / steps), 0)));
    trace.Begin(points, true);
    // This only lets go of the last gap, which stays on the pizza; CutTo then creates a new one
    // for this line.
    cut = nullptr;
    PizzaCutterHand->MoveTo(Vec3(points.front(), 0), 0.2f);
    Common::Hint::Follow([this] { return trace.Left(); });
}

// Near an end of a line it means that one, unless another is half cut.
void PizzaCuttingTracing::ChooseLine()
{
    Vec2 finger = object.ToLocal(Pointer::World());
    auto isNear = [finger](Vec2 end) { return glm::distance(end, finger) < reach; };
    if (IsCutting() || isNear(cutpoints.back().startPos))
        return;
    // The present line is searched too, so a finger at its far end turns it round.
    for (size_t line = 0; line < cutpoints.size(); ++line)
        if (bool atItsEnd = isNear(cutpoints[line].endPos); atItsEnd || isNear(cutpoints[line].startPos))
            return Begin(line, atItsEnd);
}

// A finger may well come from beside the pizza.
void PizzaCuttingTracing::Dragged()
{
    ChooseLine();
    if (trace.Follow(Pointer::World(), reach) && IsCutting())
        CutOn();
}

void PizzaCuttingTracing::Tapped()
{
    if (Pointer::Current().mayBeTap)
        trace.GoOnByItself(*this, [this] { CutOn(); });
}

void PizzaCuttingTracing::CutOn()
{
    Common::PlayCommonSoundSpecific(Clip::Wheel);
    Vec3 tip(trace.Passed().back(), 0);
    CutTo(object.ToLocal(tip));
    PizzaCutterHand->MoveTo(tip, 0.1f);
}

void PizzaCuttingTracing::CutTo(Vec2 end)
{
    constexpr float beyond = 0.4f; // the rim, at both ends
    Vec2 start = cutpoints.back().startPos, way = end - start;
    if (!cut)
        cut = Create(cutImage, object);
    // A way from (0, 0) to (3, 0) gives a gap that starts at x = -0.4 and is 3.8 long, ending at
    // 3.4. The way must not be zero, as it couldn't be normalised; Dragged therefore waits for a
    // second point.
    cut->SetLocalPosition(start - beyond * glm::normalize(way));
    cut->SetAngle(AngleOf(way));
    cut->SetScale({glm::length(way) + 2 * beyond, 1, 1});
    PizzaSlices::CutThrough(*cut);
}

SCENE_TYPE(PizzaCuttingTracing)
} // namespace Yumvale::PizzaMaking
