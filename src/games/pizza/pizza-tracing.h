// The outline of the shape on the dough: a finger that follows it all around cuts the shape out.
#pragma once

#include "toolkit/painting/trace.h"

namespace Yumvale::PizzaMaking
{
class PizzaTracing : public Component
{
public:
    bool isTracingStart = false; // a finger is on its way
    bool IstracingComplete() const { return trace.IsDone(); }
    void ShowWay(); // by the hand

private:
    Ref<Picture> shape;
    Ref<Object> traceArrow; // where the way leads on
    Ref<Line> lineRend;     // behind the finger
    Common::Trace trace;

    void Created() override;
    void Pressed() override { isTracingStart = true; }
    void Dragged() override;
    void Released() override { trace.Lift(0.7f); }
    void Tapped() override;
    void Draw();

    SCENE(PizzaTracing, FIELDS(shape, traceArrow, lineRend))
};
} // namespace Yumvale::PizzaMaking
