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

    void Await() override;
    void Dragged() override;
    void Released() override;
    void Tapped() override;
    void CutOn();
    void TakeOut();

    SCENE(DouCut, FROM(HandWork), FIELDS(shape, lineRend, traceArrow, leftover, cutOut, shapeCut, reach))
};
} // namespace Yumvale::DonutMaking
