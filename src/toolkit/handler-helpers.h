// What most handlers of the event-driven games do: raise a channel, play a sound, leave a line in the log.
#pragma once

#include "services/game-events.h"

namespace Yumvale::Ramen
{
using Pomerix::GameUtilities::GameEvents;

void Raise(const Ref<GameEvents>& event); // none: nobody is told

// Each time a little different; silent where there is no sound service.
void PlayVaried(const Sound& clip, float lowestPitch, bool canPlaySameAudio = true);

class DebugUtil
{
public:
    static void Log(const std::string& message, const std::string& colorHex); // "ED584E"
    static void Log(const std::string& message, const std::string& colorHex, const Component& context);
    static void Log(const std::string& message, Color color);
    static void Log(const std::string& message, Color color, const Component& context);
};
} // namespace Yumvale::Ramen
