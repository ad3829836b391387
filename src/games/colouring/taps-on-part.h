// Small children only tap, where the hand begins or on a friend's belly, and want all of it coloured. Quick fingers
// never see the hand: they tap on and on. But dots that somebody sets here and there shall stay.
#pragma once

#include "stage/pointer.h"

namespace ColouringGame
{
class TapsOnPart
{
public:
    std::optional<Vec2> AskFrom();          // in each frame: where in the world they ask for all of it
    bool Insist() const { return areMany; } // where there are dots already: no drawing needs that
    bool AreInDrawing() const { return isDrawnOn || dots.size() > 1; }
    void MindPaint(); // that a finger leaves

private:
    void Count(const Touch& tap);

    std::vector<Vec2> dots; // on the screen, apart from each other
    int again = 0;          // taps on them without a rest
    bool areMany = false, followHand = false, isDrawnOn = false;
    double handSeenAt = -100;
    std::optional<Vec2> asked;
};
} // namespace ColouringGame
