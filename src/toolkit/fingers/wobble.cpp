/*
 * Answers a press with a sound and a short squeeze of the touched object.
 */
#include "toolkit/fingers/wobble.h"

#include "services/sound-manager.h"
#include "toolkit/events/handler-helpers.h"

using Pomerix::GameUtilities::SoundManager;

namespace Common
{
void Wobble::Pressed()
{
    Object& touched = thing ? *thing : object;
    if (clip)
        PlayVaried(clip, 0.8f);
    else if (SoundManager::instance)
        SoundManager::instance->PlayUnlessOther(Sound::Named("common/wobble"));
    // While it still moves, only the sound answers, so quick taps don't pile one squeeze on
    // another.
    if (!touched.IsMoving())
        touched.PunchScale({strength, -strength, 0}, 0.5f, 6);
}

SCENE_TYPE(Wobble)
} // namespace Common
