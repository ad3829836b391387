// Next rests while something works, or a child would leave in the middle of that. But one that brings one thing after
// the other would never get on: when it has done so for a while, Next comes all the same.
#pragma once

namespace Common
{
class WayOn // of one page
{
public:
    bool IsOpen(bool isAtWork); // asked in each frame

private:
    double begun = -100, worked = -100; // the first time and the last one, but for short pauses
};
} // namespace Common
