/*
 * Bakes a pizza until maxCookTime is over or the button is tapped. Bake runs the bar and the
 * pizza's cooking side by side for the same time, and Pressed only sets isTapped, which Bake waits
 * for.
 */
#include "games/pizza/grill-off-on.h"

#include "games/pizza/pizza-sounds.h"
#include "games/pizza/pizza.h"
#include "services/sound-manager.h"

namespace Yumvale::PizzaMaking
{
Routine GrillOffOn::Bake(Ref<Pizza> pizza)
{
    constexpr float echo = 1; // small fingers tap twice
    Get<Picture>()->sprite = running;
    grillAnimator->Show();
    Common::LoopCommonSound(Clip::Oven);
    progressMask->MoveLocalXTo(0, maxCookTime).Ease(Ease::Linear);
    Tween baking = pizza->CookPizza(maxCookTime);
    co_await Seconds(echo);
    // This drops taps from the first second, and any made before the baking began, which would
    // otherwise end it at once.
    isTapped = false; // who likes it pale takes it out
    co_await Until([&] { return !baking.IsRunning() || isTapped; });
    // After a tap both the baking and the bar are still under way, so each has to be stopped here.
    baking.Stop();
    progressMask->StopTweens();

    Common::StopCommonSound(Clip::Oven);
    Get<Picture>()->sprite = idle;
    grillAnimator->Hide();
}

void GrillOffOn::Pressed()
{
    Pomerix::GameUtilities::SoundManager::instance->PlayButtonSound(0);
    object.PunchScale({-0.08f, -0.08f, 0}, 0.2f, 2);
    grillAnimator->PunchScale({0.1f, 0.5f, 0}, 0.5f, 2);
    isTapped = true;
}

SCENE_TYPE(GrillOffOn)
} // namespace Yumvale::PizzaMaking
