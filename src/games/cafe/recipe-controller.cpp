/*
 * Holds the steps that recipes share and their dealings with the menu bar. Offer and Decorate set
 * a target, bring in the bar and sleep; pieces dropped on that target wake Offer with a choice,
 * while Decorate lasts until the tick button is pressed. Items that have to wait their turn stand
 * in next, which Close empties. Serve and Eat then move the dish to the guest.
 */
#include "games/cafe/recipe-controller.h"

#include "games/cafe/character.h"
#include "games/cafe/dining-table.h"
#include "games/cafe/dodozed-azer-manager.h"
#include "games/cafe/drag-food.h"
#include "games/cafe/tick-button.h"
#include "games/cafe/top-menu-bar-controller.h"
#include "stage/physics.h"
#include "stage/pointer.h"
#include "toolkit/customers/bites.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::DodozedAzer
{
void RecipeController::Created()
{
    cookingTable = object.Child("CookingTable");
    plate = cookingTable->Child("Plate");
    shadowPlate = cookingTable->Child("ShadowPlate");
    topMenuBarController = object.GetInChildren<TopMenuBarController>();
    tickButton = object.GetInChildren<TickButton>(true);
}

Character& RecipeController::Guest() const { return *DodozedAzerManager::instance->currentCharacter; }

Routine RecipeController::EntryCookingTable(float heardAfter)
{
    Play(Clip::entryObjectAudio, heardAfter);
    co_await Seconds(1);
    // Read before the table is pushed down, as the slide has to end here.
    Vec3 place = cookingTable->LocalPosition();
    cookingTable->SetLocalPosition(place - Vec3(0, below, 0));
    cookingTable->Show();
    co_await cookingTable->MoveLocalTo(place, 0.5f);
}

// ---- What the menu bar offers ----

Routine RecipeController::EntryOven(Ref<Object> oven)
{
    co_await Enter(oven);
    // Loops until the recipe stops it, after the oven's last clip.
    Loop(Clip::fireFlameAudio);
}

Routine RecipeController::Offer(Ref<Object> newTarget, Clip dropped)
{
    // Cleared first, or the wait below would end at once with the choice of the step before.
    chosen = nullptr;
    target = newTarget;
    isDecorated = false;
    co_await topMenuBarController->EntryMenuScroll();
    ShowOffer();
    co_await Until([this] { return bool(chosen); });
    Play(dropped);
    Close();
    // From now on a piece that is let go finds no target and goes back.
    target = nullptr;
}

Routine RecipeController::OfferPlates()
{
    shadowPlate->Show();
    co_await Offer(shadowPlate, Clip::plateDropAudio);
    shadowPlate->Hide();
    // The real plate takes over from the shadow, in the look of the chosen one.
    plate->Get<Picture>()->sprite = chosen->Look();
    plate->Show();
    plate->PunchScale({0.08f, -0.08f, 0}, 0.4f, 6);
}

// Either will do: a tap on the machine or on what it fills.
Routine RecipeController::TapToFill(Ref<Object> maker, Ref<Object> empty) { return TapOneOf({maker, empty}); }

Routine RecipeController::EnlargePlate()
{
    constexpr float large = 1.25f;
    co_await plate->ScaleTo(large, 0.5f);
}

Routine RecipeController::Decorate(Ref<Object> food)
{
    target = food;
    // Each page starts afresh, or a decoration or a press from the last one would let it end too
    // early.
    isDecorated = false;
    wayOn = {};
    tickButton->isPressed = false;
    co_await topMenuBarController->EntryMenuScroll();
    ShowOffer();
    // IsTicked also shows and hides the button, so this wait keeps it up to date.
    co_await Until([this] { return IsTicked(); });
    tickButton->object.Hide();
    Close();
    // The target is kept meanwhile, so a piece still on its way can land.
    co_await Until([this] { return !object.GetInChildren<DragFood>(); }); // it isn't for the next page
    target = nullptr;
}

// A press on the food itself also asks for something: the item that fits the wishes joins the
// queue, as if tapped in the bar. This stops once the food counts as decorated.
void RecipeController::Frame()
{
    if (!target || isDecorated || !Pointer::Pressed() || Pointer::IsOverWidget())
        return;
    Hit touched = FirstHitAt(Pointer::World());
    Ref<MenuFood> offer = topMenuBarController->OfferLike(wishes);
    if (touched && offer && touched.collider->object.IsWithin(*target))
        next.push_back(offer);
}

void RecipeController::ShowOffer()
{
    // The item is asked for through a function, since the one that fits may change while the hint
    // is up.
    Common::Hint::Drag([this] { return topMenuBarController->OfferLike(wishes); }, Common::MiddleOf(target));
}

void RecipeController::Close()
{
    // What still waits was meant for this page and could otherwise send itself off in the next.
    next.clear();
    Common::Hint::Off();
    topMenuBarController->ExitMenuScroll();
}

bool RecipeController::IsTicked()
{
    bool isInUse = !next.empty() || object.GetInChildren<DragFood>();
    // The button needs a decorated dish and the consent of wayOn, which is told whether a piece is
    // waiting or in use.
    bool canTick = wayOn.IsOpen(isInUse) && isDecorated;
    // The hint moves on just when the button appears, not at each check.
    if (canTick && !tickButton->object.IsShown())
        Common::Hint::Next(tickButton);
    tickButton->object.Show(canTick);
    return tickButton->isPressed;
}

// ---- Served and eaten ----

Routine RecipeController::Serve(Ref<Object> newDish)
{
    dish = newDish;
    Ref<DiningTable> table = DodozedAzerManager::instance->diningTable;
    cookingTable->MoveBy({0, -1, 0}, 0.4f); // makes room; the dish keeps within the view
    // A dish that hangs on the table, unscaled, thus sinks by 0.45 and not by 1.
    dish->MoveLocalTo(dish->LocalPosition() + Vec3(0, 0.55f, 0), 0.4f);
    co_await Carry(dish, table->dinningPlate);
    table->Lay(*dish);
    Play(Clip::exitObjectAudio);
    // Not awaited: the recipe goes on while the table sinks out of view.
    cookingTable->MoveBy({0, -below, 0}, 0.5f).Ease(Ease::InQuad);
}

Routine RecipeController::Eat(Ref<Object> food)
{
    // Read once before the first bite, so the food returns to the same spot after each.
    Vec3 onPlate = food->LocalPosition();
    Ref<Common::Bites> bites = food->Get<Common::Bites>();
    for (bool isMoreLeft = true; isMoreLeft;)
    {
        co_await Carry(food, Guest().object);
        Guest().Eat();
        // With 3 bites left the food stands 1.275 to the right of the mouth, with 2 left 0.425,
        // with 1 left 0.425 to the other side.
        Vec3 rest(0.85f * (float(bites->Left()) - 1.5f), -0.7f, 0); // it is eaten from its left to its right
        co_await food->MoveTo(Guest().mouth->Position() + rest, 0.12f);
        isMoreLeft = bites->Bite();
        // Starts 0.3 seconds later and isn't awaited, so the next carry can begin meanwhile.
        food->MoveLocalTo(onPlate, 0.2f).Delay(0.3f);
        Crumble();
    }
    food->Hide();
}

void RecipeController::Crumble() { DodozedAzerManager::instance->diningTable->Crumble(); }

SCENE_TYPE(RecipeController)
} // namespace Yumvale::DodozedAzer
