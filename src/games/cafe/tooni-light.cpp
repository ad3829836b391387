/*
 * Flips one flag per press and derives both the sound and the clip of all lights from it, so they
 * stay in step.
 */
#include "games/cafe/tooni-light.h"

#include "games/cafe/audio-clip-so.h"
#include "stage/animation.h"

namespace Yumvale::DodozedAzer
{
void TooniLight::Pressed()
{
    Play(Clip::menuTapAudio);
    isLightOn = !isLightOn;
    isLightOn ? Play(Clip::lightAudio, 0.1f) : Stop(Clip::lightAudio);
    for (const Ref<Animation>& light : lightAnimator)
        light->Play(isLightOn ? "Lights_On" : "Lights_Off");
}

SCENE_TYPE(TooniLight)
} // namespace Yumvale::DodozedAzer
