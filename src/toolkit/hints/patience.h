// How patient the child is with the hands that show it something, in whatever game. It hears each touch once, and all
// hands ask it.
#pragma once

namespace Common
{
// Something has come of a touch, though the hint stays the same. What is carried, taken or traced tells so by itself,
// and so does a hint whose thing is chosen anew (see HintPoint).
void GoesWell();

struct Patience
{
    struct Moment
    {
        double time = 0;
        int touches = 0; // until then
    };
    static Moment Now();

    static bool IsLostSince(Moment begun); // nothing has come of several touches, or for a long time
    static bool WaitsForHands(); // the last times it has touched nothing before one returned
    static bool HoldsStill();    // whatever rests on the screen
};
} // namespace Common
