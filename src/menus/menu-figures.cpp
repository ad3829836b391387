/*
 * Answers taps on the menu's figures with a clip and a sound, and ignores further taps while that
 * clip runs.
 */
#include "menus/menu-figures.h"

#include "services/sound-manager.h"
#include "stage/animation.h"
#include "stage/physics.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale
{
void MainmenuCharecterTap::FirstFrame()
{
    if (characterAnimator)
        characterAnimator->Play("Idle", RandomFloat(0, 1));
}

void MainmenuCharecterTap::Pressed()
{
    if (!characterAnimator || characterAnimator->IsPlaying("Tap"))
        return;
    characterAnimator->Play("Tap");
    if (soundType == SoundType::SPECIFIC)
        SoundManager::instance->PlaySfxSound(specificSound, false, false, 0, 1);
    else
        SoundManager::instance->PlayButtonSound(0);
}

void CakeTap::Pressed()
{
    // No second tap gets through until EnableCollider is called, so a clip that lacks this call
    // would leave the cake deaf.
    selfCollider->SwitchOff();
    // Taps alternate: Tap1, Tap2, Tap1 and so on.
    selfAnimator->Play(isTap ? "Tap2" : "Tap1");
    isTap = !isTap;
    SoundManager::instance->PlaySfxSound(audioClip, false, true, 0, 1);
}

void CakeTap::EnableCollider() { selfCollider->SwitchOn(); }

SCENE_TYPE(MainmenuCharecterTap)
SCENE_TYPE(CakeTap)
} // namespace Yumvale
