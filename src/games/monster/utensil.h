// What stands in the cook panel: the pan and the pot on their fire, and the mixer.
#pragma once

#include "stage/component.h"

namespace Yumvale::RadararEdiziz
{
class DragFoodController;
class UiButtonController;

class Utensil : public Component
{
public:
    virtual void MoveToRight(); // grows, clean and empty, and makes room for the fridge
    virtual bool HasRoom() const = 0;
    virtual bool IsEmpty() const { return foods.empty(); }
    bool TakesFood() const { return !isLeaving && HasRoom(); }
    virtual void Take(DragFoodController& food) = 0;      // while it does
    virtual void MoveDown(float distance, float seconds); // with the panel: what lies in it
    virtual void Serve() = 0;                             // what was made, on the table
    virtual Ref<Object> Top() const;                      // where sauce lands: the uppermost food, if there is one
    virtual void Season(Object&, std::optional<Color>) {} // with that splash of sauce; salt has no colour

    Ref<UiButtonController> buttons; // that end the cooking
    float standsAt = 0;              // from the middle of the view, in canvas units
    Vec3 guestLooksFrom{0};          // past it: the monster can't wait

protected:
    std::vector<Ref<DragFoodController>> foods; // from below
    int foodOrder = 200;                        // where its foods are drawn, in the layer "UI"
    bool isLeaving = false;                     // with the panel: nothing begins any more

    SCENE(Utensil, FIELDS(buttons, standsAt, guestLooksFrom, foodOrder))
};
} // namespace Yumvale::RadararEdiziz
