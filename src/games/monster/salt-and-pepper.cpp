#include "games/monster/salt-and-pepper.h"

#include "games/monster/call-back.h"
#include "games/monster/sound-clips.h"
#include "stage/widgets.h"

namespace Yumvale::RadararEdiziz
{
void SaltAndPepper::Taken()
{
    Play(SoundClip::tapAudio);
    Loop(SoundClip::saltAudio);
    object.TurnTo({0, 0, 130}, 0.15f);
    particle->Play();
    CallBack::RequestLidOfMixer(true);
}

bool SaltAndPepper::Used()
{
    particle->Stop();
    Stop(SoundClip::saltAudio);
    object.TurnTo({0, 0, 0}, 0.3f);
    CallBack::RequestLidOfMixer(false);
    return false; // back to its place
}

void SaltPepperPanelController::Move(float x, float y, float seconds)
{
    saltPanel->AnchorsTo({x, y}, {1 + x, y}, seconds);
}

SCENE_TYPE(SaltAndPepper)
SCENE_TYPE(SaltPepperPanelController)
} // namespace Yumvale::RadararEdiziz
