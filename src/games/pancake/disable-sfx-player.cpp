#include "games/pancake/disable-sfx-player.h"

namespace Yumvale::Pancake
{
void DisableSFXPlayer::Disabled()
{
    After(0.01f, [this] { PlayVaried(clip, 0.75f, true); }); // by then nothing is left of a scene that ends
}

SCENE_TYPE(DisableSFXPlayer)
} // namespace Yumvale::Pancake
