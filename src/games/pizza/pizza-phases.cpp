// What is done in the kitchen, from the dough to the bill.
#include "games/pizza/bill-machine.h"
#include "games/pizza/grill-off-on.h"
#include "games/pizza/pizza-box.h"
#include "games/pizza/pizza-cutting-tracing.h"
#include "games/pizza/pizza-tracing.h"
#include "games/pizza/rolling-pin-drag.h"
#include "games/pizza/scene-manager-pizza-making.h"
#include "games/pizza/spoon.h"
#include "services/game-manager.h"
#include "services/sound-manager.h"
#include "stage/drawing.h"
#include "toolkit/hints/hint.h"
#include "toolkit/hints/shown-way.h"
#include "toolkit/lists/list-entry.h"
#include "toolkit/lists/pages.h"
#include "toolkit/rounds/still-open.h"

using Common::Edge;
using Common::Hint;
using Common::PlayCommonSoundSpecific;
using Pomerix::GameUtilities::GameManager;
using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::PizzaMaking
{
// A tap on the goal takes the first thing, too; more of a chosen topping comes by itself there.
Routine SceneManagerPizzaMaking::Offer(Page page, Ref<Object> goal)
{
    co_await pages->Offer(page);
    // Asked anew each time, since a topping can be chosen while the page is open. On the shapes
    // page there may be no pizza yet, so that is tested first.
    auto isChosen = [this] { return pizza && pizza->topping; };
    Hint::Tap([this, isChosen] { return isChosen() ? pizza->bare : pages->List(); });
    // With a topping chosen the list gives null, and a tap on the goal is left to the pizza, whose
    // Tapped lays the next one itself.
    Common::ShownWay::Show([this, isChosen] { return isChosen() ? nullptr : pages->List(); }, goal,
                           Hint::Hand::instance->object);
}

// ---- 1: the dough is rolled ----

Routine SceneManagerPizzaMaking::AppearPhase1()
{
    co_await Enter(flat_plane);
    co_await Enter(flat_doe, Edge::Above);
    co_await Enter(rolling_pin->object, Edge::Below);
    co_await rolling_pin->Roll();

    co_await Leave(rolling_pin->object, Edge::Below);
    constexpr Vec3 aside(-2.6f, -1.1f, 0); // the lists need room
    // This move is not awaited, but both last half a second, so dough and plate arrive together.
    // The shape is created where the dough lies, so it must be at rest before shapes are offered.
    flat_doe->MoveBy(aside, 0.5f);
    co_await flat_plane->MoveBy(aside, 0.5f);
}

// ---- 2: a shape, and sauce ----

Routine SceneManagerPizzaMaking::AppearPhase2()
{
    co_await Offer(Page::Shapes, flat_doe);
    // The shape may be exchanged until a finger touches its outline. Then the list is sent away,
    // so that the pizza is not swapped while it is traced.
    co_await Until([this] { return pizza && pizza->outline->isTracingStart; });
    pages->Leave();
    pizza->outline->ShowWay();
    co_await Until([this] { return pizza->outline->IstracingComplete(); });
    PlayCommonSoundSpecific(Clip::Sparkle);
    // The cut shape is shown before the dough around it fades, so the plate is not bare in
    // between.
    pizza->CutOut();
    co_await flat_doe->Get<Picture>()->FadeTo(0, 1);

    co_await Offer(Page::SauceCups, pizza->object);
    co_await Until([this] { return pizza->sauce_splash->object.IsShown(); });
    co_await pages->Leave();
    co_await Enter(spoon->object);
    co_await spoon->Spread(pizza->sauce_splash);
    PlayCommonSoundSpecific(Clip::Sparkle);
    co_await Leave(spoon->object);
}

// Another choice replaces the pizza made before, so whoever waits for something on it must read
// the member again and not keep the old reference.
void SceneManagerPizzaMaking::PizzaSpriteSet(Template<Pizza> shape)
{
    if (pizza)
        Destroy(pizza->object);
    pizza = Create(shape, flat_doe->Position(), pizzaMakingPart);
}

// Takes a pizza for granted, as the cups are offered after the shape is cut. The splash it shows
// is what AppearPhase2 waits for.
void SceneManagerPizzaMaking::PizzaSuceSpriteSet(const std::string& name) { pizza->SauceSplashSpriteSet(name); }

// ---- 3: toppings, out of one list after the other ----

constexpr int maxToppingPutCount = 3;

Routine SceneManagerPizzaMaking::AppearPhase3()
{
    constexpr float larger = 1.1f;
    flat_plane->ScaleTo(larger, 1);
    pizza->object.ScaleTo(larger, 1);
    pizza->ToppingPut.Add(this, &SceneManagerPizzaMaking::OnToppingPut);
    Ref<Common::StillOpen> open = pizza->object.Add<Common::StillOpen>();
    // Before the first topping of a list no place is open; with one laid there are up to two, with
    // three none. A fourth makes the number -1, for which FreePlaces gives an empty list.
    open->places = [this]
    { return pizza->FreePlaces(pizza->ToppingsPut() > 0 ? maxToppingPutCount - pizza->ToppingsPut() : 0); };
    for (Page kind : {Page::MixedList, Page::ThemedList, Page::AnimatedList})
    {
        // Comes before the offer: it clears the chosen topping, so that the hand points into the
        // new list and not at the pizza, and the count starts from zero.
        pizza->BeginToppings();
        co_await Offer(kind, pizza->object);
        co_await pages->AwaitNext();
        resetbtn1->Hide();
    }
    Destroy(Ref<Component>(open));
    pizza->FinishToppings();
    co_await pages->Leave();
}

// The first two toppings of a list change nothing; the third, and any after it, marks the page as
// used and brings the reset button.
void SceneManagerPizzaMaking::OnToppingPut()
{
    if (pizza->ToppingsPut() < maxToppingPutCount)
        return;
    pages->Used();
    resetbtn1->Show();
}

// The count falls back to zero, so three more toppings are needed before the page is used again.
// The kind stays chosen, and a tap on the pizza lays it at once.
void SceneManagerPizzaMaking::OnPizzaResetButtonClick()
{
    resetbtn1->Hide();
    pizza->RemoveToppings();
    pages->Unused();
}

// ---- 4: the oven ----

// To the next station, and the view goes along.
Routine SceneManagerPizzaMaking::MovePizza(Ref<Object> place)
{
    constexpr float seconds = 1.8f;
    SoundManager::instance->PlayWhooseSound();
    // Not awaited, but as long and as even as the jump below, so the pizza stays in view. The
    // camera aims at the station, which is the parent of the place.
    Camera::Main()->object.MoveXTo(place->Parent()->Position().x, seconds).Ease(Ease::Linear);
    co_await pizza->JumpTo(place->Position(), place->Scale().x, seconds);
}

Routine SceneManagerPizzaMaking::AppearPhase4()
{
    co_await MovePizza(placeInOven);
    pizza->AllToppingAnimationOff(false);
    std::vector<Ref<Object>> buttonOrOven{grillPlayButton->object, placeInOven->Parent()};
    co_await TapOneOf(buttonOrOven);
    co_await grillPlayButton->Bake(pizza);
}

// ---- 5: it is cut and packed ----

Routine SceneManagerPizzaMaking::AppearPhase5()
{
    co_await MovePizza(placeOnBoard);
    // From here on the pizza is drawn outside the masks, without which a shown mask would take no
    // slice out of it.
    pizza->MaskInteractionChangeaToAllChildren();
    pizza->cutCoockedPizzaForTracing->object.Show();
    co_await pizza->cutCoockedPizzaForTracing->Cut();
    co_await pizza->object.PunchScale(Vec3(0.06f, 0.06f, 0), 0.6f, 3);
    co_await MovePizza(pizzaMovePos);
    co_await AddSachet();

    std::vector<Ref<Object>> boxOrLid{pizzaBox->object, pizzaBox->object.Child("Open")};
    co_await TapOneOf(boxOrLid);
    // The lid closes before pizza and sachets are hidden, so they do not vanish from an open box.
    // ServePizza shows them again.
    pizzaBox->PizzaBoxClosedWhenTapped();
    pizza->object.Hide();
    sachets->Hide();
    co_await Offer(Page::Boxes, pizzaBox->object);
    co_await pages->AwaitNext();
    co_await pages->Leave();

    co_await Enter(tape);
    std::vector<Ref<Object>> tapeOrBox{tape, pizzaBox->object};
    co_await TapOneOf(tapeOrBox);
    PlayCommonSoundSpecific(Clip::Tape, false, 0.5f);
    co_await Animate(tape, "Celotape_cut");
    pizzaBox->PizzaTapeOn();
    co_await Leave(tape);
}

Routine SceneManagerPizzaMaking::AddSachet()
{
    co_await Offer(Page::Sachets, pizzaBox->object);
    co_await Until([this] { return isSachetTaken; });
    pages->Leave();
    // The sachets already lie where they belong. That place is kept, they start at the finger and
    // glide back to it.
    Vec3 place = sachets->Position();
    sachets->SetPosition(Vec2(Pointer::World()));
    sachets->Show();
    co_await sachets->MoveTo(place, 0.7f);
    PlayCommonSoundSpecific(Clip::Topping);
}

// ---- 6: it is stamped and paid ----

Routine SceneManagerPizzaMaking::AppearPhase6()
{
    co_await Enter(stamp);
    std::vector<Ref<Object>> stampOrBox{stamp, pizzaBox->object};
    co_await TapOneOf(stampOrBox);
    // Waits until the box has been chosen, since the patterns take their colour from it.
    StampsColorChange();
    co_await Offer(Page::Stamps, pizzaBox->object);
    co_await Until([this] { return bool(selectedStampImage); });
    pages->Leave();
    co_await DoStampAnimation();

    constexpr Vec3 behindTill(0, 1.7f, 0); // the stamp stays in sight
    pizzaBox->object.MoveBy(behindTill, 0.5f);
    co_await Enter(billMachine->object);
    billMachine->BillPrinted.Add(this, &SceneManagerPizzaMaking::OfferWayBack);
    Hint::Tap(billMachine->AnyKey());
    // Printing a bill does not end the phase; the button that calls BackToMainMenu does, so
    // several bills can be printed.
    co_await Until([this] { return hasPaid; });
    nextButtonFormBackToMennu->Hide();
}

// Loads no menu: the flag lets AppearPhase6 end, and ServeCustomer goes on to the shop.
void SceneManagerPizzaMaking::BackToMainMenu()
{
    hasPaid = true;
    GameManager::instance->disableClickOnScreen = true; // no bell rings while somebody eats
}

// Called for each printed bill. From the second on the button is there already, and a hint given
// since then is left alone.
void SceneManagerPizzaMaking::OfferWayBack()
{
    if (nextButtonFormBackToMennu->IsShown())
        return;
    nextButtonFormBackToMennu->Show(); // with a hand of its own
    Hint::Off();
}

void SceneManagerPizzaMaking::StampsColorChange()
{
    for (const Ref<Common::ListEntry>& pattern : stamps->GetAllInChildren<Common::ListEntry>(true))
        pattern->object.Child("Thing")->Get<Picture>()->color = pizzaBox->stampColor;
}

Routine SceneManagerPizzaMaking::DoStampAnimation()
{
    Vec3 place = stamp->Position();
    co_await stamp->JumpTo(pizzaBox->stampSprite->Position(), 4, 1);
    // Between the two jumps, so the pattern appears when the stamp lands.
    pizzaBox->Stamp(selectedStampImage);
    co_await stamp->JumpTo(place, 4, 1);
    co_await Leave(stamp);
}
} // namespace Yumvale::PizzaMaking
