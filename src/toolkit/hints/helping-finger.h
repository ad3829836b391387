// Small children tap before they pull. Where nothing has come of a tap on what the hand shows how to move, a finger
// that nobody sees goes that way once.
#pragma once

#include "toolkit/fingers/unseen-finger.h"
#include "toolkit/hints/seen-way.h"

namespace Common
{
class HelpingFinger
{
public:
    void Mind(std::optional<Vec2> tip); // of the hand on the screen, in each frame; none while it isn't seen
    void Lift() { finger.Lift(); }
    void Forget() { shown.Forget(); } // another way is shown

private:
    void MindTaps(bool wasHandSeen);

    SeenWay shown;
    UnseenFinger finger;
    double lastSeen = -100, touchedAt = 0;
    bool isMeant = false;       // the last touch has come soon after the hand, or after such a tap
    std::optional<Vec2> tapped; // there, just now
};
} // namespace Common
