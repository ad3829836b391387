/*
 * Gives the waiting spoon its sound, played through Clink.
 */
#include "games/pizza/spoon.h"

#include "games/pizza/pizza-sounds.h"

namespace Yumvale::PizzaMaking
{
void Spoon::Clink() { Common::PlayCommonSoundSpecific(Clip::Spoon); }

SCENE_TYPE(Spoon)
} // namespace Yumvale::PizzaMaking
