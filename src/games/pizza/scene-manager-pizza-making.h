// The pizzeria: a customer wishes for a pizza, the child makes it, bakes it, packs it and writes the bill, and the
// customer eats it.
#pragma once

#include "games/pizza/pizza-sounds.h"
#include "games/pizza/pizza.h"
#include "toolkit/rounds/steps.h"

namespace Common
{
class Guest;
class Pages;
} // namespace Common

namespace Yumvale::PizzaMaking
{
class BillMachine;
class GrillOffOn;
class PizzaBox;
class Rolling_pin_drag;
class Spoon;

class SceneManagerPizzaMaking : public Common::Steps, public Common::GameSounds<Clip>
{
public:
    // Choices of the lists.
    void PizzaSpriteSet(Template<Pizza> shape); // until it is traced
    void PizzaSuceSpriteSet(const std::string& name);
    void OnPizzaResetButtonClick(); // the toppings of this list
    void OnSachetsBarTap() { isSachetTaken = true; }
    void OnStampSelect(Sprite pattern) { selectedStampImage = pattern; }
    void BackToMainMenu();
    void OnClickYesOnQuitPanel(); // whoever leaves is asked first

private:
    enum class Page // of the lists
    {
        Shapes,
        SauceCups,
        MixedList,
        ThemedList,
        AnimatedList,
        Sachets,
        Boxes,
        Stamps
    };
    Ref<Common::Pages> pages;
    Ref<Object> quitPanel;

    // The shop.
    Ref<Object> pzzaShopPart;
    std::vector<Template<Common::Guest>> allCharecter;
    Ref<Common::Guest> selectCharecter;
    Ref<Object> charMovePos, mainPizaPos; // where it stands, and where it eats
    Ref<Object> pizzaButton;
    Sprite wish;

    // The kitchen: its stations stand side by side.
    Ref<Object> pizzaMakingPart;
    Ref<Pizza> pizza;
    Ref<Object> flat_plane, flat_doe; // the plate, and the dough before it has a shape
    Ref<Rolling_pin_drag> rolling_pin;
    Ref<Spoon> spoon;
    Ref<Object> resetbtn1;
    Ref<Object> placeInOven, placeOnBoard, pizzaMovePos;
    Ref<GrillOffOn> grillPlayButton;
    Ref<PizzaBox> pizzaBox;
    Ref<Object> sachets, tape;
    bool isSachetTaken = false;
    Ref<Object> stamp, stamps; // and its patterns
    Sprite selectedStampImage;
    Ref<BillMachine> billMachine;
    Ref<Object> nextButtonFormBackToMennu;
    bool hasPaid = false;

    void FirstFrame() override;

    Routine ServeCustomer();
    Routine CharecterComes();
    Routine AppearPhase1(); // the dough
    Routine AppearPhase2(); // its shape, and sauce
    Routine AppearPhase3(); // toppings
    Routine AppearPhase4(); // the oven
    Routine AppearPhase5(); // cutting and packing
    Routine AppearPhase6(); // the stamp and the bill
    Routine CharecterComeToEatPizza();
    Routine CharecterEatingAnimationPLay(Ref<Object> slice);

    void TransitGameToPizzaMakingPart();
    void ServePizza(); // in the shop again
    Routine Offer(Page page, Ref<Object> goal);
    void OnToppingPut();
    Routine MovePizza(Ref<Object> place);
    Routine AddSachet();
    void StampsColorChange();
    Routine DoStampAnimation();
    void OfferWayBack(); // when a bill is printed; more may follow

    SCENE(SceneManagerPizzaMaking,
          FIELDS(slideTime, commonSounds, pages, quitPanel, pzzaShopPart, allCharecter, charMovePos, mainPizaPos,
                 pizzaButton, wish, pizzaMakingPart, flat_plane, flat_doe, rolling_pin, spoon, resetbtn1, placeInOven,
                 placeOnBoard, pizzaMovePos, grillPlayButton, pizzaBox, sachets, tape, stamp, stamps, billMachine,
                 nextButtonFormBackToMennu),
          CALLS(PizzaSpriteSet, PizzaSuceSpriteSet, OnPizzaResetButtonClick, OnSachetsBarTap, OnStampSelect,
                BackToMainMenu, OnClickYesOnQuitPanel))
};
} // namespace Yumvale::PizzaMaking
