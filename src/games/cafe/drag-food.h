// What a finger has pulled out of the top menu bar. Let go over the thing that the recipe waits for, it is chosen;
// anywhere else it goes back. What isn't chosen but used there, and comes back to the bar, has an `Use` of its own:
// sauces, stickers, scoops.
//
//     Routine Stickers::Use(Ref<Object> dish)
//     {
//         ...
//         GoBack();
//     }
#pragma once

#include "stage/drawing.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::DodozedAzer
{
class MenuFood;
class RecipeController;

class DragFood : public Common::Carried
{
public:
    void CreateNewFood(MenuFood& from, RecipeController& forRecipe);

protected:
    Ref<MenuFood> item; // that it came from
    Ref<RecipeController> recipe;

    virtual void CreatedFrom(MenuFood& from); // takes its look
    virtual Routine Use(Ref<Object> target);
    void GoBack();     // into the bar, where it can be taken again
    void StandInBar(); // at once

private:
    Vec2 aside{0, 0}; // of the middle: what is tapped again doesn't lie on top of the first

    bool Used() override;
    void Missed() override { GoBack(); }
    std::optional<Vec2> WantedAt() const override;

    SCENE(DragFood, FROM(Carried))
};
} // namespace Yumvale::DodozedAzer
