/*
 * Leads a finger along points set around the shape and draws the cut as it grows. The trace can be
 * finished by dragging, by a tap that lets it run on by itself, or on release; each way ends in
 * TakeOut, which swaps the dough for the cut piece and raises Cut.
 */
#include "games/donut/dou-cut.h"

#include "toolkit/hints/hint.h"
#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::DonutMaking
{
void DouCut::Await()
{
    constexpr float apart = 0.6f;
    trace.BeginAround(Common::PointsAround(*shape, apart));
    trace.Draw(*lineRend, *traceArrow);
    Common::Hint::Follow([this] { return trace.Left(); }, 4);
}

void DouCut::Dragged()
{
    if (trace.Follow(Pointer::World(), reach))
        CutOn();
}

void DouCut::Tapped()
{
    if (Pointer::Current().mayBeTap)
        trace.GoOnByItself(*this, [this] { CutOn(); });
}

void DouCut::CutOn()
{
    Common::PlayWithOthers(shapeCut, false, 0);
    trace.Draw(*lineRend, *traceArrow);
    if (trace.IsDone())
        TakeOut();
}

void DouCut::Released()
{
    // Lift can itself finish the trace. Comparing before and after keeps a trace that CutOn has
    // already finished from raising Cut twice.
    bool wasDone = trace.IsDone();
    trace.Lift(0.7f);
    if (trace.IsDone() && !wasDone)
        TakeOut();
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
