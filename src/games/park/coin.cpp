/*
 * Switches the machine on at a press, feeds it a newly made coin and hides the one that was
 * pressed.
 */
#include "games/park/coin.h"

#include "services/sound-manager.h"

namespace Yumvale::Park
{
SCENE_TYPE(Coin)

void Coin::Pressed()
{
    popCornMachine->SwitchOn();
    Object& falling = Create(coin, object.Position()).object;
    popCornMachine->OnDropComplete(falling, true);
    // Read after the drop call and before the coin goes back up, as this place is the goal of its
    // fall.
    Vec3 slot = falling.Position();
    falling.SetPosition(object.Position());
    falling.MoveTo(slot, 0.3f).Ease(Ease::InQuad);
    Pomerix::GameUtilities::SoundManager::instance->PlaySfxSound(createSound, false, false, 0.3f);
    object.Hide();
}
} // namespace Yumvale::Park
