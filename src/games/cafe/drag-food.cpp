/*
 * Follows a piece pulled from the bar: it takes the look of its menu item, and on release it
 * either counts for the recipe or glides home. Used asks the recipe for its target at that moment,
 * so the same piece serves whatever step is waiting. Both ways out destroy the object, but here
 * just the way back calls ComeBack on the item.
 */
#include "games/cafe/drag-food.h"

#include "games/cafe/menu-food.h"
#include "games/cafe/recipe-controller.h"
#include "stage/pointer.h"
#include "toolkit/fingers/delivery.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::DodozedAzer
{
namespace
{
// Where a plate or a glass belongs: while one is dragged, its own picture waits there.
class DishShadow : public Component
{
    void Frame() override
    {
        // Looked up anew each frame, so the shadow empties itself as soon as the dish is let go.
        Ref<DragFood> dish = FindAny<DragFood>();
        Get<Picture>()->sprite = dish && dish->IsHeld() ? dish->Get<Picture>()->sprite : Sprite();
    }

    LOCAL_SCENE(DishShadow)
};
} // namespace

void DragFood::CreateNewFood(MenuFood& from, RecipeController& forRecipe)
{
    constexpr float near = 0.6f;
    item = from;
    recipe = forRecipe;
    // Drawn once for each piece, so that WantedAt keeps giving the same spot while the piece is on
    // its way.
    aside = {RandomFloat(-near, near), RandomFloat(-near, near)};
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
    // No target counts as a miss, as between two offers.
    if (!target || !Common::LiesOn(object, *target))
        return false;
    // Not awaited: an override may run on for a while, yet the drop counts as used at once.
    Use(target);
    return true;
}

std::optional<Vec2> DragFood::WantedAt() const
{
    Ref<Object> target = recipe->Target();
    std::optional<Vec2> middle = target ? Common::MiddleInView(*target) : std::nullopt;
    return middle ? std::optional(*middle + aside) : middle;
}

Routine DragFood::Use(Ref<Object>)
{
    recipe->Choose(item);
    Destroy(object);
    co_return;
}

void DragFood::GoBack()
{
    GoHome(0.2f, [this] { StandInBar(); });
}

void DragFood::StandInBar()
{
    item->ComeBack();
    Destroy(object);
}

SCENE_TYPE(DragFood)
} // namespace Yumvale::DodozedAzer
