// A finger that nobody sees goes a way once, frame by frame. It gives way to every other one.
#pragma once

#include "stage/basics.h"

namespace Common
{
class UnseenFinger
{
public:
    UnseenFinger() = default;
    ~UnseenFinger() { Lift(); }
    UnseenFinger(const UnseenFinger&) = delete;

    void Go(std::vector<Vec2> screen); // comes down at its first place
    void Frame();
    void Lift();
    bool IsDown() const { return gone < way.size(); }

private:
    std::vector<Vec2> way;
    size_t gone = 0;
};
} // namespace Common
