// What many small components do: play a sound, deal out of a bag, leave a line in the log.
#pragma once

#include "toolkit/events/game-events.h"

namespace Common
{
// Each time a little different; silent where there is no sound service.
void PlayVaried(const Sound& clip, float lowestPitch = 0.8f, bool canPlaySameAudio = false);
// Once, when something that slides in from the right has come into view.
void PlayWhenSeen(const Sound& clip, const Object& thing, bool& isPlayed);

// One at random out of a bag; the last one takes its place.
template <class T> T Deal(std::vector<T>& bag)
{
    size_t i = size_t(RandomInt(0, int(bag.size())));
    T dealt = bag.at(i);
    bag[i] = bag.back();
    bag.pop_back();
    return dealt;
}
} // namespace Common

namespace Yumvale::Ramen
{
using Pomerix::GameUtilities::GameEvents;

class DebugUtil
{
public:
    static void Log(const std::string& message, const std::string& colorHex); // "ED584E"
    static void Log(const std::string& message, const std::string& colorHex, const Component& context);
    static void Log(const std::string& message, Color color);
    static void Log(const std::string& message, Color color, const Component& context);
};
} // namespace Yumvale::Ramen
