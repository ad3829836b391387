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
    trace.Draw(*lineRend, *traceArrow);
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
    trace.Draw(*lineRend, *traceArrow);
    Common::Hint::Follow(trace.Left());
}

SCENE_TYPE(PizzaTracing)
} // namespace Yumvale::PizzaMaking
