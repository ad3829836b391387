// The lines along which a pizza is cut, each from either of its ends.
#pragma once

#include "toolkit/painting/trace.h"

namespace Yumvale::PizzaMaking
{
struct CutPoints // of one line, on the pizza
{
    Vec2 startPos{0, 0}, endPos{0, 0};

    RECORD(CutPoints, FIELDS(startPos, endPos))
};

class PizzaCuttingTracing : public Component
{
public:
    Routine Cut(); // until all lines are

private:
    std::vector<CutPoints> cutpoints; // that are still to be cut, the present one last
    Template<> cutImage;              // a gap to the right, one unit long
    Ref<Object> dottedImage;          // shows the lines
    Ref<Object> PizzaCutterHand;      // follows the finger

    Common::Trace trace;
    Ref<Object> cut;

    void Dragged() override;
    void Released() override { trace.Lift(0.5f); } // the wheel rolls on by itself
    void Tapped() override;

    void Begin(size_t line, bool atItsEnd);
    void ChooseLine();
    void CutOn();
    void CutTo(Vec2 end);
    bool IsCutting() const { return trace.Passed().size() > 1; }

    SCENE(PizzaCuttingTracing, FIELDS(cutpoints, cutImage, dottedImage, PizzaCutterHand))
};
} // namespace Yumvale::PizzaMaking
