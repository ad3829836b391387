#include "games/cafe/drag-food.h"

#include "games/cafe/menu-food.h"
#include "games/cafe/recipe-controller.h"
#include "stage/pointer.h"
#include "toolkit/fingers/delivery.h"
#include "toolkit/hints/hint.h"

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

bool DragFood::IsTapped() const
{
    constexpr float nearby = 0.5f;
    return home && !Pointer::Current().gaveWay && glm::distance(*home, object.LocalPosition()) < nearby;
}

void DragFood::Missed() { IsTapped() ? FlyThere() : GoBack(); }

void DragFood::FlyThere()
{
    Ref<Object> target = recipe->Target();
    if (!target)
        return GoBack();
    constexpr float aside = 0.6f; // so that what is tapped again doesn't lie on top of the first
    Vec2 spot = Common::MiddleOf(target).Now().value_or(Vec2(target->Position()));
    spot += Vec2(RandomFloat(-aside, aside), RandomFloat(-aside, aside));
    object.JumpTo(Vec3(spot, 0), 1, 0.45f)
        .Then(
            [this, target]
            {
                if (target && target == recipe->Target())
                    Use(target);
                else
                    GoBack();
            });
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
