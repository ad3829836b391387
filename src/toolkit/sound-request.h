// How the things in a game ask its manager for one of the game's sounds.
//
//     CommonSound(Clip::Miss);
#pragma once

#include "stage/event.h"

namespace Common
{
class SoundRequest : public Event<int, bool, float>
{
public:
    void operator()(int index, bool isSame = false, float delay = 0) const
    {
        Event<int, bool, float>::operator()(index, isSame, delay);
    }
};
} // namespace Common
