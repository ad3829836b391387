/*
 * Leaves a copy of the sticker on the dish while the item itself returns to the bar.
 */
#include "games/cafe/stickers.h"

#include "games/cafe/menu-food.h"
#include "games/cafe/recipe-controller.h"

namespace Yumvale::DodozedAzer
{
// Fixed places, if there are some, go first; the counter stays with the dish, so different
// stickers share one sequence.
Vec2 PositionHolder::NextPlace()
{
    if (!toppingPositions.empty())
        return InTurn(toppingPositions, toppingCounter++);
    return {anywhere.x + RandomFloat(0, anywhere.width), anywhere.y + RandomFloat(0, anywhere.height)};
}

Routine Stickers::Use(Ref<Object> food)
{
    constexpr int mostOnDish = 100;
    // Comes before the limit, so that a full dish can still be finished.
    recipe->AppearTickButton();
    if (food->ChildCount() >= mostOnDish)
    {
        GoBack();
        co_return;
    }
    Picture& sticker = Create(stickerPrefab, object.Position(), food);
    sticker.sprite = Get<Picture>()->sprite;
    sticker.object.MoveLocalTo(Vec3(food->Get<PositionHolder>()->NextPlace(), 0), 0.15f);
    Play(Clip::stickerdropAudio);
    StandInBar();
}

SCENE_TYPE(PositionHolder)
SCENE_TYPE(Stickers)
} // namespace Yumvale::DodozedAzer
