// A food from the fridge on the child's finger: a layer for the burger, a bite for the monster, or something for the
// utensil that is in use. Where nothing takes it, it falls.
#pragma once

#include "games/monster/fridge-food-list.h"
#include "toolkit/fingers/carrying.h"

class Picture;

namespace Yumvale::RadararEdiziz
{
class BaseBurger;

class DragFoodController : public Common::Held
{
public:
    void Set(const FridgeFood& newFood);
    const FridgeFood& Food() const { return food; }
    Tween LieOn(BaseBurger& burger);        // as its next layer
    void StackOnBurger(BaseBurger& burger); // and the monster begs for it
    void FallAway();                        // past a burger that is full
    void LieAt(int order);                  // out of the hand, among other things of the layer "UI"
    void Fry();                             // raw becomes done
    void FadeAway(float seconds);

private:
    FridgeFood food;
    Ref<Picture> originalFood, readyFood; // raw, and fried

    std::optional<Vec2> WantedAt() const override;
    void Taken() override;
    bool Used() override;
    bool IsTaken(); // by a utensil, the burger or the monster
    Ref<BaseBurger> BurgerBelow() const;
    void Missed() override;
    void Forgotten() override;

    SCENE(DragFoodController, FROM(Held), FIELDS(originalFood, readyFood))
};
} // namespace Yumvale::RadararEdiziz
