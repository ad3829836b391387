// The pizza that is being made. Each shape is a template on pizza/Pizza with its own pictures: the child chooses one.
#pragma once

#include "stage/widgets.h"
#include "toolkit/fingers/carrying.h"
#include "toolkit/painting/rubbed-cover.h"

namespace Yumvale::PizzaMaking
{
class PizzaCuttingTracing;
class PizzaSlices;
class PizzaTracing;

class Pizza : public Component
{
public:
    Ref<PizzaTracing> outline; // on the dough, until it is cut out
    void CutOut();
    void SauceSplashSpriteSet(const std::string& name); // comes to light where the dough over it is rubbed away
    Ref<Common::RubbedCover> sauce_splash;
    Ref<PizzaCuttingTracing> cutCoockedPizzaForTracing;
    Ref<PizzaSlices> slices;                    // that it is eaten in
    void MaskInteractionChangeaToAllChildren(); // it can be cut

    // Toppings: a tap lays one of the chosen kind.
    Event<> ToppingPut;
    Template<Common::Held> topping;
    void LayTopping(std::optional<Vec2> touch = {});                    // there, or else where there is most room
    void Take(Object& newTopping);                                      // where it is
    Ref<Object> bare;                                                   // the hand shows the next one there
    void BeginToppings();                                               // of another list
    void RemoveToppings();                                              // of this list
    int ToppingsPut() const { return int(laid.size() - ofOtherLists); } // of this list; those thrown off count, too
    std::vector<Vec2> FreePlaces(int most) const;                       // for the next ones
    void FinishToppings();                                              // they stay where they are

    Tween CookPizza(float seconds); // browner and browner
    void AllToppingAnimationOff(bool plays);
    Routine JumpTo(Vec3 place, float scale, float seconds);

private:
    Ref<Object> food;   // all that is eaten of it
    Ref<Object> sauces; // by their names
    Ref<Object> ToppingLayer, pizza_Shadow;
    std::vector<Ref<Fade>> allCoockedPizza; // one on the other
    std::vector<Ref<Object>> laid;
    size_t ofOtherLists = 0; // the first ones

    void Tapped() override;
    void Brown(float part);
    Vec2 RoomFor(const Object& next) const; // where no other topping is hidden

    SCENE(Pizza, FIELDS(outline, food, sauces, sauce_splash, cutCoockedPizzaForTracing, slices, ToppingLayer, bare,
                        pizza_Shadow, allCoockedPizza))
};
} // namespace Yumvale::PizzaMaking
