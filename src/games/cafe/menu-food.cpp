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
    if (dragged)
        return;
    Play(Clip::menuTapAudio);
    if (IsOffered())
        return Pointer::HandTo(Take().object);
    object.PunchScale({0.15f, 0.15f, 0}, 0.3f, 6);
    object.GetInParents<RecipeController>()->next = *this;
}

void MenuFood::Frame()
{
    Ref<RecipeController> recipe = object.GetInParents<RecipeController>();
    if (recipe->next != Ref<MenuFood>(*this) || !IsOffered())
        return;
    recipe->next = nullptr;
    Take().SendOff();
}

DragFood& MenuFood::Take()
{
    RecipeController& recipe = *object.GetInParents<RecipeController>();
    DragFood& copy = Create(thing, Vec3(Vec2(Get<Widget>()->WorldCentre()), 0), recipe.object);
    copy.CreateNewFood(*this, recipe);
    dragged = copy.object;
    Get<Picture>()->SwitchOff();
    return copy;
}

SCENE_TYPE(MenuFood)
} // namespace Yumvale::DodozedAzer
