/*
 * A press takes the item at once if it is offered, or else queues it in the recipe's next. Each
 * item looks at that queue every frame, and the one at the front sends itself off as soon as it
 * can be taken. The copy in use hangs under the recipe, where IsOffered finds it and holds the
 * others back.
 */
#include "games/cafe/menu-food.h"

#include "games/cafe/drag-food.h"
#include "games/cafe/recipe-controller.h"
#include "stage/widgets.h"

namespace Yumvale::DodozedAzer
{
// One thing after the other: they would hide the dish.
bool MenuFood::IsOffered() const
{
    return IsOn() && !dragged && object.IsVisible() &&
           !object.GetInParents<RecipeController>()->object.GetInChildren<DragFood>();
}

void MenuFood::ComeBack()
{
    dragged = nullptr;
    Get<Picture>()->SwitchOn();
    object.PunchScale({0.15f, 0.15f, 0}, 0.3f, 6);
}

void MenuFood::WidgetDown(PointerEvent&)
{
    Play(Clip::menuTapAudio);
    if (IsOffered())
        return Pointer::HandTo(Take().object);
    object.PunchScale({0.15f, 0.15f, 0}, 0.3f, 6);
    auto& next = object.GetInParents<RecipeController>()->next;
    // Tapping a waiting item again doesn't queue it twice.
    if (std::find(next.begin(), next.end(), Ref<MenuFood>(*this)) == next.end())
        next.push_back(*this);
}

void MenuFood::Frame()
{
    Ref<RecipeController> recipe = object.GetInParents<RecipeController>();
    if (recipe->next.empty() || recipe->next.front() != Ref<MenuFood>(*this) || !IsOffered())
        return;
    // Leaves the queue before it is taken, or it would be sent off again once it is back.
    recipe->next.erase(recipe->next.begin());
    Take().SendOff();
}

DragFood& MenuFood::Take()
{
    RecipeController& recipe = *object.GetInParents<RecipeController>();
    DragFood& copy = Create(thing, Vec3(Vec2(Get<Widget>()->WorldCentre()), 0), recipe.object);
    copy.CreateNewFood(*this, recipe);
    dragged = copy.object;
    // Only the picture goes off, not the object; ComeBack switches it on again.
    Get<Picture>()->SwitchOff();
    return copy;
}

SCENE_TYPE(MenuFood)
} // namespace Yumvale::DodozedAzer
