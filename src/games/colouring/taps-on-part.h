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
    bool Insist() const { return areMany; } // on one spot: no dot needs that
    bool AreInDrawing() const;              // of strokes, or of dots
    void MindPaint();                       // that a finger leaves

private:
    void Count(const Touch& tap);

    Vec2 spot{0, 0}; // of the last ones, on the screen
    int onSpot = 0;  // one after the other
    int spots = 0;
    bool areMany = false, followHand = false, isDrawnOn = false;
    double handSeenAt = -100;
    std::optional<Vec2> asked;
};
} // namespace ColouringGame
