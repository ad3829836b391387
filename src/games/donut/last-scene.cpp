#include "games/donut/last-scene.h"

#include "toolkit/pouring/fire-wave.h"
#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::DonutMaking
{
Routine LastScene::Fry()
{
    co_await Enter(oilMug);
    co_await Carry(oilMug, fryPan);
    co_await oilMug->MoveTo(pourPlace->Position(), 0.2f);
    Animate(oilMug, "Pour");
    co_await Animate(fryPan, "panOilFill");
    Leave(oilMug);
    co_await Animate(fryPan, "douDropIntoPan");

    Common::PlayLooped(frying);
    co_await fire->Rise();
    Common::Silence(frying);

    co_await Tap(fryPan);
    co_await Animate(fryPan, "donutFry");
    co_await Tap(fryPan);
    co_await Animate(fryPan, "donutFlip");
    Leave(fryPan);
    co_await Enter(plate);
}

SCENE_TYPE(LastScene)
} // namespace Yumvale::DonutMaking
