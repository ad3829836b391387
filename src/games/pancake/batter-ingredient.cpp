/*
 * Handles the drop of an ingredient on the bowl. Used asks the bowl first, and a refusal leaves
 * everything as it was. Once accepted, the thing moves to its pouring place and plays its clip;
 * OnPourAnimationCompleted has to be called after that, to silence the sound and let the empty
 * thing fall or vanish.
 */
#include "games/pancake/batter-ingredient.h"

#include "games/pancake/batter-into-bowl.h"
#include "stage/animation.h"
#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Pancake
{
bool BatterIngredient::Used()
{
    Ref<BatterIntoBowl> bowl = DroppedOn<BatterIntoBowl>(object);
    if (!bowl || !bowl->Drop(*element))
        return false;
    // Set before the event is raised, so whoever answers it finds the new element here.
    selectedIngredient->value = element;
    if (selectedBottle)
        selectedBottle->value = element;
    if (selectedEgg)
        selectedEgg->value = element;
    Raise(ingredientDroppedIntoBowlEvent);
    Pour();
    return true;
}

Routine BatterIngredient::Pour()
{
    co_await object.MoveTo(pourPosition, 0.5f).Ease(Ease::OutSine);
    animator->Play("Pour");
    PlayVaried(pourClip, 0.75f, true);
}

void BatterIngredient::OnPourAnimationCompleted()
{
    Silence(pourClip);
    Raise(pouredEvent);
    if (fallDown)
        Missed();
    else
        Destroy(object);
}

void BatterIngredient::Missed()
{
    auto play = [this] { PlayVaried(dropClip, 0.75f, true); };
    if (dropSFXPlayDelay > 0)
        After(dropSFXPlayDelay, play);
    else
        play();
    Held::Missed();
}

SCENE_TYPE(BatterIngredient)
} // namespace Yumvale::Pancake
