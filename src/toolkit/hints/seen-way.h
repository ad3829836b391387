// What the hint hand has shown, from start to end, as it was seen on the screen: an outline or a crank, too.
#pragma once

#include "stage/basics.h"

namespace Common
{
class SeenWay
{
public:
    using Way = std::vector<Vec2>; // from frame to frame

    void Watch(std::optional<Vec2> tip); // of the hand, in each frame; none while it isn't seen
    void Forget();                       // another one is shown
    Way LeftFrom(Vec2 place) const;      // none where the hand didn't go on from there

private:
    Way seen, whole; // since the hand leapt back to its start; the last one from start to end
    double since = 0;
    bool leaps = false;
};
} // namespace Common
