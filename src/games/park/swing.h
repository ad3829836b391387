// The last piece of a finger's way: what it lets go flies or rolls on with that.
#pragma once

#include "stage/scene.h"

namespace Yumvale::Park
{
template <class Place> class Swing
{
public:
    Place from{}, to{};

    void Begin(Place at)
    {
        from = to = at;
        sampleAge = 0;
    }

    void Follow(Place at) // in each frame
    {
        constexpr float sampleTime = 0.025f;
        sampleAge += FrameTime();
        if (sampleAge <= sampleTime)
            return;
        sampleAge = 0;
        from = std::exchange(to, at);
    }

private:
    float sampleAge = 0;
};
} // namespace Yumvale::Park
