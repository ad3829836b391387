#include "games/cafe/drag-food.h"

#include "games/cafe/menu-food.h"
#include "games/cafe/recipe-controller.h"
#include "toolkit/fingers/delivery.h"

namespace Yumvale::DodozedAzer
{
void DragFood::CreateNewFood(MenuFood& from, RecipeController& forRecipe)
{
    item = from;
    recipe = forRecipe;
    CreatedFrom(from);
}

void DragFood::CreatedFrom(MenuFood& from)
{
    Ref<Picture> look = from.Get<Picture>();
    Get<Picture>()->sprite = look->sprite;
    Get<Picture>()->color = look->color;
}

bool DragFood::Used()
{
    Ref<Object> target = recipe->Target();
    if (!target || !Common::LiesOn(object, *target))
        return false;
    Use(target);
    return true;
}

Routine DragFood::Use(Ref<Object>)
{
    recipe->Choose(item);
    Destroy(object);
    co_return;
}

void DragFood::GoBack()
{
    GoHome(0.2f,
           [this]
           {
               item->ComeBack();
               Destroy(object);
           });
}

SCENE_TYPE(DragFood)
} // namespace Yumvale::DodozedAzer
