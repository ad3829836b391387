#include "services/button-sound.h"

#include "services/sound-manager.h"
#include "stage/widgets.h"

using Pomerix::GameUtilities::SoundManager;

namespace Common
{
void ButtonSound::FirstFrame() { Get<Pressable>()->Clicked.Add(this, &ButtonSound::PlayButtonSound); }

void ButtonSound::PlayButtonSound()
{
    object.CompleteTweens(false);
    object.ShakeScale(Vec3(0.3f), 0.2f);
    if (soundType == SoundType::SPECIFIC)
        SoundManager::instance->PlaySfxSound(audioClip);
    else
        SoundManager::instance->PlayButtonSound(0);
}

SCENE_TYPE(ButtonSound)
} // namespace Common
