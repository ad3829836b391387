// What stands in the cook panel: the pan and the pot on their fire, and the mixer.
#pragma once

#include "stage/component.h"

namespace Yumvale::RadararEdiziz
{
class DragFoodController;

class Utensil : public Component
{
public:
    virtual void MoveToRight(); // comes in, clean and empty
    virtual bool Take(DragFoodController& food) = 0;
    virtual void MoveDown(float distance, float seconds); // with the panel: what lies in it
    virtual void Serve() = 0;                             // what was made, on the table

protected:
    std::vector<Ref<DragFoodController>> foods; // from below
    int foodOrder = 200;                        // where its foods are drawn, in the layer "UI"

    SCENE(Utensil, FIELDS(foodOrder))
};
} // namespace Yumvale::RadararEdiziz
