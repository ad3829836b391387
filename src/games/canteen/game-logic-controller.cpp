/*
 * Leads one animal after another through its visit: it comes, a pudding is chosen and decorated,
 * the animal eats and leaves, and the next is brought. LoadGame is the course of a visit and
 * awaits the other routines in turn, while the controllers do the work. Stacking and pouring reach
 * it through two events, which animate the animal and can move the meter. ChooseFood counts wrong
 * choices in wrongEatCount, and LoadGame judges by it.
 */
#include "games/canteen/game-logic-controller.h"

#include "games/canteen/animal-controller.h"
#include "games/canteen/food-decoration-controller.h"
#include "games/canteen/food-generateing-controller.h"
#include "games/canteen/food-making-controller.h"
#include "games/canteen/play-animation-char.h"
#include "games/canteen/score-controller.h"
#include "games/canteen/sounds.h"
#include "games/canteen/ui-controller.h"
#include "services/common-callbacks.h"
#include "toolkit/rounds/rounds.h"
#include "toolkit/rounds/transition.h"

using Pomerix::GameUtilities::CommonCallbacks;
using Pomerix::GameUtilities::Transition;

namespace Yumvale::AnimalCanteen
{
void GameLogicController::FirstFrame()
{
    foodDecorationController->toppingDrope.Add(this, &GameLogicController::CountTopping);
    // Looks the animal up when the event comes, not now: there is none before LoadGame, and later
    // visits bring others.
    foodDecorationController->Stacked.Add(
        this, [this] { animalController->currentAnimal->Get<PlayAnimationChar>()->PlayRandomAnimation(); });
    Common::OpenGame(bgMusic);
    LoadGame();
}

Routine GameLogicController::LoadGame()
{
    foodGenerateingController->CreateFood();
    co_await animalController->CreateAnimal();
    Ref<Animal> animal = animalController->currentAnimal;
    bool isHappy = false, isAngry = false;
    while (!isHappy && !isAngry)
    {
        co_await ChooseFood(animal);
        co_await DecorateFood(animal);
        isHappy = foodGenerateingController->IsRightTap();
        // At a count of 1 the animal shows disgust and the loop offers the same tray again; at 2
        // it shows disgust and is then sent away.
        isAngry = !isHappy && wrongEatCount > 1;
        if (!isHappy)
            co_await animal->ShowDisgust();
    }
    uiController->ShowHappyMeter(false);
    if (isHappy)
        co_await SayGoodbye(animal);
    else
        co_await SendAway(animal);
    BringNextAnimal();
}

// First the stars, then the joy: nothing lies over the one who rejoices.
Routine GameLogicController::SayGoodbye(Ref<Animal> animal)
{
    co_await uiController->StarAwardShow(scoreController->Stars());
    co_await animal->guest->Feast();
    // Not awaited: the animal walks off while the pause runs, and the change to the next one
    // follows after 1.2 seconds.
    animal->ExitToScene(true);
    co_await Seconds(1.2f);
}

Routine GameLogicController::SendAway(Ref<Animal> animal)
{
    wrongEatCount = 0;
    animal->ExitToScene(false);
    co_await Seconds(0.5f);
    co_await uiController->StarAwardShow(0);
}

Routine GameLogicController::ChooseFood(Ref<Animal> animal)
{
    co_await foodGenerateingController->MoveToUp();
    animal->guest->Wish(foodGenerateingController->Wished().whole);
    co_await foodGenerateingController->LetChoose();
    if (foodGenerateingController->IsRightTap())
        animal->Get<PlayAnimationChar>()->PlayRandomAnimation();
    else
    {
        ++wrongEatCount;
        animal->guest->PlayAnimation("Refuse", Common::Voice::Dislikes);
    }
    co_await Seconds(1);
    animal->guest->ForgetWish();
    uiController->ShowHappyMeter(true);
    co_await foodGenerateingController->MoveToDown();
}

Routine GameLogicController::DecorateFood(Ref<Animal> animal)
{
    // Comes before ShowWay, which asks right at its start whether the score is full.
    scoreController->RightTapBool(foodGenerateingController->IsRightTap());
    // Awaited, because CreateAditionalDecorationFood follows the main food without a check.
    co_await foodMakingController->CreateFoodForEating(foodGenerateingController->Chosen());
    co_await Seconds(1);
    foodDecorationController->CreateAditionalDecorationFood();
    // Runs beside the wait below instead of being awaited, as the player may feed the animal at
    // any point of the guidance.
    Routine showing = foodDecorationController->ShowWay(scoreController, animal->guest->mouth);
    co_await Until([&] { return animal->HasEaten(); });
    showing.Stop(); // or its hand would come early for the next food
    foodDecorationController->ParentNull();
    animal->guest->OpenMouth(false); // a piece was held before it
}

void GameLogicController::CountTopping(int toppingNumber)
{
    animalController->currentAnimal->Get<PlayAnimationChar>()->PlayAnimationDelayTime();
    // A topping that the score turns down still animates the animal, but leaves the meter as it
    // is.
    if (scoreController->IncreaseStarCount(toppingNumber))
        uiController->HappyMeterUpdate();
}

void GameLogicController::BringNextAnimal()
{
    // LoadGame is started from the callback and not awaited, so each visit has a routine of its
    // own and the one before can end.
    Transition::Instance->CutScene(1,
                                   [this]
                                   {
                                       CommonCallbacks::RaiseInterstitialAdsRequest();
                                       LoadGame();
                                   });
}

SCENE_TYPE(GameLogicController)
} // namespace Yumvale::AnimalCanteen
