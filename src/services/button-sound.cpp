/*
 * Shakes the object, and for ButtonSound also plays a sound, whenever the Pressable beside it is
 * clicked.
 */
#include "services/button-sound.h"

#include "services/sound-manager.h"
#include "stage/widgets.h"

using Pomerix::GameUtilities::SoundManager;

namespace Common
{
void ButtonTapAnimation::FirstFrame() { Get<Pressable>()->Clicked.Add(this, &ButtonTapAnimation::PlayButtonAnimation); }

void ButtonTapAnimation::PlayButtonAnimation()
{
    // Running tweens end first, so quick taps don't start a shake from a half-shaken scale.
    object.CompleteTweens(false);
    object.ShakeScale(Vec3(0.3f), 0.2f);
}

void ButtonSound::FirstFrame()
{
    // Without this call the override would drop the shake.
    ButtonTapAnimation::FirstFrame();
    Get<Pressable>()->Clicked.Add(this, &ButtonSound::PlayButtonSound);
}

void ButtonSound::PlayButtonSound()
{
    if (soundType == SoundType::SPECIFIC)
        SoundManager::instance->PlaySfxSound(audioClip);
    else
        SoundManager::instance->PlayButtonSound(0);
}

SCENE_TYPE(ButtonTapAnimation)
SCENE_TYPE(ButtonSound)
} // namespace Common
