#include "games/pizza/pizza-tracing.h"

#include "games/pizza/pizza-sounds.h"
#include "stage/pointer.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::PizzaMaking
{
void PizzaTracing::Created()
{
    constexpr float apart = 0.4f;
    trace.BeginAround(Common::PointsAround(*shape, apart));
    ShowWay();
}

void PizzaTracing::Dragged()
{
    constexpr float reach = 1.5f;
    if (!trace.Follow(Pointer::World(), reach))
        return;
    Common::PlayCommonSoundSpecific(Clip::Stir);
    lineRend->points.clear();
    for (Vec2 point : trace.Passed())
        lineRend->points.emplace_back(point, 0);
    ShowArrow();
}

void PizzaTracing::Released()
{
    trace.Lift();
    if (!trace.IsDone())
        ShowWay();
}

// All around from where the finger has got to.
void PizzaTracing::ShowWay()
{
    ShowArrow();
    Common::Hint::Follow(trace.Left());
}

void PizzaTracing::ShowArrow()
{
    std::vector<Vec2> left = trace.Left();
    if (left.size() < 2)
        return;
    traceArrow->SetPosition(left[0]);
    traceArrow->SetAngle(AngleOf(left[1] - left[0]));
}

SCENE_TYPE(PizzaTracing)
} // namespace Yumvale::PizzaMaking
