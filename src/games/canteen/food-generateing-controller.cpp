/*
 * Fills the tray with puddings, picks one as the wish and waits for a tap. CreateFood has to come
 * first, as it sets wished; LetChoose then waits for chosen, and IsRightTap compares the two. The
 * choices answer a finger only from the start of LetChoose until the first tap.
 */
#include "games/canteen/food-generateing-controller.h"

#include "games/canteen/sounds.h"
#include "toolkit/hints/hint.h"

using Common::Hint;

namespace Yumvale::AnimalCanteen
{
void TaptoSelectFood::Offer(const Pudding& pudding)
{
    food = pudding;
    Get<Picture>()->sprite = food.whole;
}

void FoodGenerateingController::FirstFrame()
{
    for (const Ref<TaptoSelectFood>& choice : choices)
        choice->OnTap.Add(this, &FoodGenerateingController::SelectFood);
    MakeSelectable(false);
}

void FoodGenerateingController::CreateFood()
{
    // Kept before Offer overwrites it, so that the same pudding is not wished for twice running.
    Sprite last = wished ? wished->Food().whole : Sprite();
    Shuffle(mainFood);
    for (size_t i = 0; i < choices.size(); ++i)
        choices[i]->Offer(mainFood.at(i));
    std::vector<Ref<TaptoSelectFood>> others = choices;
    std::erase_if(others, [&](const auto& choice) { return choice->Food().whole == last; });
    wished = OneOf(others);
}

Routine FoodGenerateingController::LetChoose()
{
    chosen = nullptr;
    MakeSelectable(true);
    // With helpedAtOnce at 2, the first two calls show the hand at once and later ones after 8
    // seconds.
    DelayedCall help = After(helpedAtOnce-- > 0 ? 0 : helpedAfter, [this] { Hint::Tap({wished, {0, -0.8f}}); });
    co_await Until([this] { return bool(chosen); });
    help.Cancel();
    Hint::Off();
}

void FoodGenerateingController::SelectFood(TaptoSelectFood& food)
{
    chosen = food;
    MakeSelectable(false);
    PlayCommonSoundSpecific(Clip::Chosen);
    food.object.PunchScale({0.4f, 0.4f, 0}, 0.4f, 2);
}

void FoodGenerateingController::MakeSelectable(bool on)
{
    for (const Ref<TaptoSelectFood>& choice : choices)
        choice->Get<Collider>()->SwitchOn(on);
}

Tween FoodGenerateingController::MoveTray(float toY)
{
    PlayCommonSoundSpecific(Clip::TrayMoves);
    return object.MoveYTo(toY, 1);
}

SCENE_TYPE(TaptoSelectFood)
SCENE_TYPE(FoodGenerateingController)
} // namespace Yumvale::AnimalCanteen
