/*
 * Leads a finger around the shape. Created lays out the way, a drag or a tap moves the trace along
 * it, and Draw renews line and arrow with a sound; SceneManagerPizzaMaking reads from the trace
 * when the shape can be cut out.
 */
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
    trace.Draw(*lineRend, *traceArrow);
    ShowWay();
}

void PizzaTracing::ShowWay()
{
    Common::Hint::Follow([this] { return trace.Left(); });
}

void PizzaTracing::Dragged()
{
    constexpr float reach = 1.5f;
    if (trace.Follow(Pointer::World(), reach))
        Draw();
}

void PizzaTracing::Tapped()
{
    if (Pointer::Current().mayBeTap)
        trace.GoOnByItself(*this, [this] { Draw(); });
}

void PizzaTracing::Draw()
{
    Common::PlayCommonSoundSpecific(Clip::Stir);
    trace.Draw(*lineRend, *traceArrow);
}

SCENE_TYPE(PizzaTracing)
} // namespace Yumvale::PizzaMaking
