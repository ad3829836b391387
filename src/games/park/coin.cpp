#include "games/park/coin.h"

#include "services/sound-manager.h"

namespace Yumvale::Park
{
SCENE_TYPE(Coin)

void Coin::Pressed()
{
    Get<Collider>()->SwitchOff();
    object.MoveTo(coinDownPos->Position(), 0.3f).Ease(Ease::InQuad).Then([this] { Arrive(); });
}

void Coin::Arrive()
{
    Pomerix::GameUtilities::SoundManager::instance->PlaySfxSound(createSound);
    popCornMachine->SwitchOn();
    popCornMachine->OnDropComplete(Create(coin, coinDownPos->Position()).object, true);
    object.Hide();
}
} // namespace Yumvale::Park
