// What a child does that watches the hint hand.
#pragma once

#include "child.h"
#include "toolkit/hints/hint.h"
#include "toolkit/hints/shown-way.h"

inline void TapsWhereHandEnds(Child& child, Child::Where where = Child::Where::current())
{
    child.WaitsFor(
        "the hand", [] { return Common::Hint::IsSeen() && Common::ShownWay::End(); }, 20, where);
    child.Waits(0.1f, where);
    child.TapsAt(*Common::ShownWay::End(), where);
}
