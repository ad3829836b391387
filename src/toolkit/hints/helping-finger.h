// Small children tap before they pull. Where nothing has come of a tap on what the hand shows how to move, a finger
// that nobody sees goes that way once. It gives way to every other one.
#pragma once

#include "stage/component.h"

namespace Common
{
class HelpingFinger
{
public:
    ~HelpingFinger() { Lift(); }
    void Mind(std::optional<Vec2> tip); // of the hand on the screen, in each frame; none while it isn't seen
    void Lift();
    void Forget(); // the way: another one is shown

private:
    using Way = std::vector<Vec2>; // from frame to frame

    void Watch(std::optional<Vec2> tip);
    void MindTaps(bool wasHandSeen);
    Way LeftFrom(Vec2 place) const;

    Way seen, whole; // since the hand leapt back to its start; the last one from start to end
    double since = 0, lastSeen = -100;
    bool leaps = false;
    Way toGo;
    size_t gone = 0;
    bool isMeant = false;       // the last touch has come soon after the hand, or after such a tap
    std::optional<Vec2> tapped; // there, just now
    double touchedAt = 0;
};
} // namespace Common
