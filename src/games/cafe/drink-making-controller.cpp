/*
 * Steps that a drink recipe strings together: PutIn fills the jar, Mix starts the machine,
 * FillGlass offers a glass and pours, Drink empties it. The machine's clip runs on in the shared
 * routine mixing, so Mix has to come before FillGlass, which waits for that clip before it lets
 * the child pour.
 */
#include "games/cafe/drink-making-controller.h"

#include "games/cafe/character.h"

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
    co_await Animate(mixer->object, "Mixer_Open_Close_With_Food");
}

Routine DrinkMakingController::Mix(Color drink)
{
    co_await Tap(mixer->object);
    mixer->Fill(drink, 1);
    // Kept instead of awaited, so the child can choose a glass while the machine runs.
    mixing = Animate(mixer->object, "Mixer_Machine_Start");
}

Routine DrinkMakingController::FillGlass(Color drink)
{
    shadowGlass->Show();
    co_await Offer(shadowGlass);
    shadowGlass->Hide();
    // What was chosen is still the glass here, as Offer clears it only when the next one starts.
    glass->ActiveJuiceGlass(*chosen, drink);

    co_await mixing;
    co_await TapToFill(mixer->object, glass->object);
    // Level 0 is just the goal; the drink sinks when the clip calls Flow, so this must be set
    // first.
    mixer->Fill(drink, 0);
    co_await Animate(mixer->object, "Mixer_Machine_pour"); // its clip lets the glass fill
    // Not awaited, so decorating can begin while the mixer still stands there.
    LeaveSoon(mixer->object);
}

Routine DrinkMakingController::LeaveSoon(Ref<Object> thing)
{
    co_await Seconds(1.5f);
    co_await Leave(thing);
}

Routine DrinkMakingController::Drink()
{
    glass->object.MoveLocalTo(glassPosOnTable, 0.3f);
    co_await Carry(glass->object, Guest().object);
    glass->StandAt(Guest().mouth->Position());
    Guest().Eat("Drink");
    glass->DestroyScoop();
    co_await Animate(glass->object, "Juicer glass_empty");
    co_await glass->object.MoveLocalTo(glassPosOnTable, 0.3f);
}

SCENE_TYPE(DrinkMakingController)
} // namespace Yumvale::DodozedAzer
