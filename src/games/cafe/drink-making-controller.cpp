#include "games/cafe/drink-making-controller.h"

#include "games/cafe/character.h"
#include "games/cafe/dining-table.h"
#include "games/cafe/dodozed-azer-manager.h"
#include "stage/animation.h"

namespace Yumvale::DodozedAzer
{
void DrinkMakingController::Created()
{
    RecipeController::Created();
    mixer = object.GetInChildren<Mixer>(true);
    glass = object.GetInChildren<Juice>(true);
    shadowGlass = object.Child("CookingTable/ShadowGlass");
}

Routine DrinkMakingController::PutIn(Ref<Object> food, Sprite pieces)
{
    co_await Carry(food, mixer->object);
    food->Hide();
    mixer->Take(pieces);
    Play(Clip::iceDropAudio, 0.5f);
    co_await Animate(mixer->object, "Mixer_Open_Close_With_Food");
}

Routine DrinkMakingController::Mix(Color drink)
{
    constexpr float mixing = 2;
    co_await Tap(mixer->object);
    Play(Clip::mixerAudio);
    After(mixing, [] { Stop(Clip::mixerAudio); });
    mixer->Fill(drink, 1, mixing);
    co_await Animate(mixer->object, "Mixer_Machine_Start");
}

Routine DrinkMakingController::FillGlass(Color drink)
{
    shadowGlass->Show();
    co_await Offer(shadowGlass);
    shadowGlass->Hide();
    Play(Clip::objDropAudio);
    glass->ActiveJuiceGlass(*chosen, drink);

    constexpr float throughThePipe = 1.85f, intoGlass = 2.2f;
    co_await Tap(mixer->object);
    Play(Clip::mixerPourAudio, throughThePipe);
    After(throughThePipe,
          [this]
          {
              mixer->Empty(intoGlass);
              glass->Get<Animation>()->Play("Juicer glass_ful");
          });
    PourOut();
    co_await Seconds(throughThePipe + intoGlass);
}

Routine DrinkMakingController::PourOut()
{
    co_await Animate(mixer->object, "Mixer_Machine_pour");
    co_await Leave(mixer->object);
}

Routine DrinkMakingController::Drink()
{
    glass->object.MoveLocalTo(glassPosOnTable, 0.3f);
    co_await Carry(glass->object, Guest().object);
    glass->StandAt(Guest().mouth->Position());
    Guest().Eat("Drink");
    for (float gulp : {0.3f, 0.7f, 1.1f})
    {
        Play(Clip::suckAudio, gulp);
        DodozedAzerManager::instance->diningTable->Drip(glass->Drink());
    }
    co_await Animate(glass->object, "Juicer glass_empty");
    glass->DestroyScoop();
    co_await glass->object.MoveLocalTo(glassPosOnTable, 0.3f);
}

SCENE_TYPE(DrinkMakingController)
} // namespace Yumvale::DodozedAzer
