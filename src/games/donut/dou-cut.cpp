#include "games/donut/dou-cut.h"

#include "toolkit/hints/hint.h"
#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::DonutMaking
{
void DouCut::Await()
{
    constexpr float apart = 0.6f;
    trace.BeginAround(Common::PointsAround(*shape, apart));
    ShowArrow();
    Common::Hint::Follow(trace.Left(), 4);
}

void DouCut::Dragged()
{
    if (!trace.Follow(Pointer::World(), reach))
        return;
    Common::PlayWithOthers(shapeCut, false, 0);
    lineRend->points.clear();
    for (Vec2 point : trace.Passed())
        lineRend->points.emplace_back(point, 0);
    ShowArrow();
    if (trace.IsDone())
        TakeOut();
}

void DouCut::ShowArrow()
{
    std::vector<Vec2> left = trace.Left();
    if (left.size() < 2)
        return;
    traceArrow->SetPosition(left[0]);
    traceArrow->SetAngle(AngleOf(left[1] - left[0]));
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
