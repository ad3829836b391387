#include "games/donut/dou-cut.h"

#include "toolkit/hints/hint.h"
#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::DonutMaking
{
void DouCut::Await()
{
    outline = Common::PointsAround(*shape, 0.6f);
    outline.push_back(outline.front());
    Begin();
    std::vector<Vec3> way;
    for (Vec2 point : outline)
        way.emplace_back(point, 0);
    Common::Hint::Hand::instance->Follow(way, 4, LoopType::Restart);
}

void DouCut::Begin()
{
    trace.Begin({outline.begin(), outline.end() - 2}, true); // small hands needn't come back quite to the start
    ShowArrow(outline.front());
}

void DouCut::Dragged()
{
    if (trace.IsDone())
        return;
    if (GoesTheOtherWay(Pointer::World()))
    {
        std::reverse(outline.begin(), outline.end());
        Begin();
    }
    if (!trace.Follow(Pointer::World(), reach))
        return;
    Common::PlayWithOthers(shapeCut, false, 0);
    lineRend->points.clear();
    for (Vec2 point : trace.IsDone() ? outline : trace.Passed())
        lineRend->points.emplace_back(point, 0);
    if (auto next = trace.Next())
        ShowArrow(*next);
    else
        TakeOut();
}

// Whatever the arrow says: as long as little has been cut, either way is right.
bool DouCut::GoesTheOtherWay(Vec2 finger) const
{
    constexpr size_t early = 4;
    return trace.Passed().size() <= 2 * early && glm::distance(finger, outline.at(outline.size() - 1 - early)) < 0.8f;
}

void DouCut::ShowArrow(Vec2 next)
{
    size_t at = size_t(std::find(outline.begin(), outline.end(), next) - outline.begin());
    Vec2 on = outline.at(at + 1) - next;
    traceArrow->SetPosition(next);
    traceArrow->SetAngle(std::atan2(on.y, on.x) * degrees);
}

void DouCut::TakeOut()
{
    Common::Hint::Off();
    traceArrow->Hide();
    leftover->Hide();
    shape->object.Hide();
    lineRend->object.Hide();
    cutOut->Show();
    cutOut->PunchScale({0.12f, 0.12f, 0}, 0.6f, 3);
    Cut();
}

SCENE_TYPE(DouCut)
} // namespace Yumvale::DonutMaking
