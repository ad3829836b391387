/*
 * Plays the frying as one routine in a fixed order: pouring, browning over the rising fire, two
 * taps that fry and flip, then the plate in place of the pan.
 */
#include "games/donut/last-scene.h"

#include "stage/drawing.h"
#include "toolkit/pouring/fire-wave.h"
#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::DonutMaking
{
void LastScene::FirstFrame()
{
    constexpr Color golden{0.96f, 0.74f, 0.45f}; // that it is when the skimmer turns it over
    // Each pop aims at 6 percent of the gap still left to golden, so the browning slows down and
    // does not overshoot.
    fire->Popped.Add(this, [this](float) { dough->TintTo(Lerp(dough->color, golden, 0.06f), 0.3f); });
}

Routine LastScene::Fry()
{
    co_await Enter(oilMug);
    co_await Carry(oilMug, fryPan);
    oilMug->MoveTo(pourPlace->Position(), 0.2f);
    // Not awaited yet, so that the pan fills while the mug pours.
    Routine filling = Animate(fryPan, "panOilFill");
    co_await Animate(oilMug, "Pour");
    Leave(oilMug);
    co_await filling;
    co_await Animate(fryPan, "douDropIntoPan");

    Common::PlayLooped(frying);
    co_await fire->Rise();
    Common::Silence(frying);

    co_await Enter(skimmer);
    std::vector<Ref<Object>> skimmerOrPan{skimmer, fryPan}; // no hand points into hot oil
    co_await TapOneOf(skimmerOrPan);
    co_await Animate(fryPan, "donutFry");
    co_await TapOneOf(skimmerOrPan);
    co_await Animate(fryPan, "donutFlip");
    Leave(fryPan);
    co_await Enter(plate);
}

SCENE_TYPE(LastScene)
} // namespace Yumvale::DonutMaking
