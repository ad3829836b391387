// The school canteen. One animal after the other wishes for a pudding: the child serves one, decorates it and feeds it.
// What was poured onto the right one is worth stars; after the second wrong one the animal leaves angrily.
#pragma once

#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::AnimalCanteen
{
class Animal;
class AnimalController;
class FoodDecorationController;
class FoodGenerateingController;
class FoodMakingController;
class ScoreController;
class UiController;
enum class Clip;

class GameLogicController : public Component, public Common::GameSounds<Clip>
{
private:
    Ref<AnimalController> animalController;
    Ref<FoodGenerateingController> foodGenerateingController;
    Ref<FoodMakingController> foodMakingController;
    Ref<FoodDecorationController> foodDecorationController;
    Ref<ScoreController> scoreController;
    Ref<UiController> uiController;
    Sound bgMusic;
    int wrongEatCount = 0; // wrong choices since an animal has left angrily

    void FirstFrame() override;
    Routine LoadGame(); // a visit
    Routine ChooseFood(Ref<Animal> animal);
    Routine DecorateFood(Ref<Animal> animal);
    Routine SayGoodbye(Ref<Animal> animal);
    Routine SendAway(Ref<Animal> animal); // angrily
    void CountTopping(int toppingNumber);
    void BringNextAnimal();

    SCENE(GameLogicController, FIELDS(animalController, foodGenerateingController, foodMakingController,
                                      foodDecorationController, scoreController, uiController, bgMusic, commonSounds))
};
} // namespace Yumvale::AnimalCanteen
