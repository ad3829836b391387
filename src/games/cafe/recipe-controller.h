// What the six recipes of the café share. Each of them is one routine that reads like the recipe:
//
//     Routine NoodleMakingController::Cook()
//     {
//         co_await EntryCookingTable();
//         EntryOven(oven);
//         co_await Offer(oven);          // a page of the menu bar, until something from it lies on the stove
//         noodles->sprite = chosen->becomes.at(0);
//         co_await OfferPlates();
//         co_await Tap(pot);
//         co_await Animate(pot, "Pot_Pour");
//         co_await Leave(oven);
//         co_await Decorate(noodles);    // a page of sauces or stickers, until the tick
//         co_await Serve(plate);         // to the dining table
//         co_await Eat(noodles);         // bite by bite
//     }
//
// A recipe is a template on cafe/Recipe. It is created for one order and removed with the next customer, so everything
// stands in it as it shall be at the beginning, and nothing is ever put back. What comes in later stands hidden where
// it will stand then. `chosen` is the item of the bar that was taken last: its look, its colour and what becomes of it.
#pragma once

#include "games/cafe/audio-clip-so.h"
#include "games/cafe/menu-food.h"
#include "toolkit/lists/way-on.h"
#include "toolkit/rounds/steps.h"

namespace Yumvale::DodozedAzer
{
class Character;
class TickButton;
class TopMenuBarController;

class RecipeController : public Common::Steps
{
public:
    virtual Routine Cook() = 0; // from the table that comes in to the last bite
    Ref<Object> Dish() const { return dish; }

    // For what is dragged out of the menu bar.
    Ref<Object> Target() const { return target; } // where it belongs; none while nothing is taken
    void Choose(Ref<MenuFood> item) { chosen = item, next.clear(); }
    void AppearTickButton() { isDecorated = true; } // as soon as nothing is in use any more
    std::vector<Ref<MenuFood>> next;                // tapped while another one is in use, each once

    void PlaySound(Clip clip) { Play(clip); } // for clips
    void StopSound(Clip clip) { Stop(clip); }

protected:
    void Created() override;
    void Frame() override; // a finger on the target means what belongs there

    Ref<Object> plate;
    Ref<MenuFood> chosen;

    Routine EntryCookingTable(float heardAfter = 1);
    Routine EntryOven(Ref<Object> oven); // with its fire
    Routine Offer(Ref<Object> newTarget, Clip dropped = Clip::objDropAudio);
    Routine OfferPlates();                                   // and the chosen one lies on the table
    Routine TapToFill(Ref<Object> maker, Ref<Object> empty); // a finger on the empty dish means it as well
    Routine EnlargePlate(); // when the appliances have left; beside the guest, whose face no bottle hides
    Routine Decorate(Ref<Object> food);
    Routine Serve(Ref<Object> newDish);
    Routine Eat(Ref<Object> food); // which has Bites

    Character& Guest() const;
    void Crumble(); // more crumbs on the dining table

private:
    std::vector<Sprite> wishes; // what the bar has of the dish as it was ordered; without one it is the first
    float below = 6;            // where the cooking table waits
    Ref<Object> cookingTable, shadowPlate;
    Ref<TopMenuBarController> topMenuBarController;
    Ref<TickButton> tickButton;
    Ref<Object> target, dish;
    bool isDecorated = false; // on this page
    Common::WayOn wayOn;

    void ShowOffer();
    bool IsTicked();
    void Close();

    SCENE(RecipeController, FIELDS(wishes), CALLS(PlaySound, StopSound))
};
} // namespace Yumvale::DodozedAzer
