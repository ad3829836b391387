/*
 * Plays sounds at a varied pitch, at once or when a thing has come into view, and writes coloured
 * lines to the log.
 */
#include "toolkit/events/handler-helpers.h"

#include "services/sound-manager.h"
#include "stage/drawing.h"

using Pomerix::GameUtilities::SoundManager;

namespace Common
{
void PlayVaried(const Sound& clip, float lowestPitch, bool canPlaySameAudio)
{
    if (SoundManager::instance)
        SoundManager::instance->PlaySfxSound(clip, false, canPlaySameAudio, 0, RandomFloat(lowestPitch, 1));
}

void PlayWhenSeen(const Sound& clip, const Object& thing, bool& isPlayed)
{
    // The position is tested first, so the caller's flag stays false until the thing has passed
    // the right edge: with view.x = -5 and a width of 10, until x < 5.
    Area view = Camera::Main()->View();
    if (thing.Position().x < view.x + view.width && !std::exchange(isPlayed, true))
        PlayVaried(clip);
}
} // namespace Common

namespace Yumvale::Ramen
{
namespace
{
std::string Hex(Color color)
{
    // Six digits and the closing zero fill the seven chars: red 237, green 88 and blue 78 give
    // ED584E.
    Texel texel = ToTexel(color);
    char text[7];
    std::snprintf(text, sizeof text, "%02X%02X%02X", texel.r, texel.g, texel.b);
    return text;
}
} // namespace

void DebugUtil::Log(const std::string& message, const std::string& colorHex)
{
    LogInfo("<color=#" + colorHex + ">" + message + "</color>");
}

void DebugUtil::Log(const std::string& message, const std::string& colorHex, const Component& context)
{
    LogInfo(context.object.Name() + ": <color=#" + colorHex + ">" + message + "</color>");
}

void DebugUtil::Log(const std::string& message, Color color) { Log(message, Hex(color)); }

void DebugUtil::Log(const std::string& message, Color color, const Component& context)
{
    Log(message, Hex(color), context);
}
} // namespace Yumvale::Ramen
