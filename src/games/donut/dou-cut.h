// Cuts a shape out of the dough: a finger follows its outline.
#pragma once

#include "toolkit/baking/baking-step.h"
#include "toolkit/painting/trace.h"

namespace Yumvale::DonutMaking
{
class DouCut : public Baking::HandWork
{
public:
    Event<> Cut;

private:
    Ref<Picture> shape; // the line to follow
    Ref<Line> lineRend; // what was cut of it
    Ref<Object> traceArrow;
    Ref<Object> leftover, cutOut; // of the dough: what is around the shape, and the shape
    Sound shapeCut;
    float reach = 1.5f; // how far beside the line counts

    Common::Trace trace;
    std::vector<Vec2> outline;

    void Await() override;
    void Begin();
    void Dragged() override;
    bool GoesTheOtherWay(Vec2 finger) const;
    void Released() override { trace.Lift(); }
    void ShowArrow(Vec2 next);
    void TakeOut();

    SCENE(DouCut, FROM(HandWork), FIELDS(shape, lineRend, traceArrow, leftover, cutOut, shapeCut, reach))
};
} // namespace Yumvale::DonutMaking
