// Something small that stays on the dish: fruit, stars, hearts. The same can be taken again and again.
#pragma once

#include "games/cafe/drag-food.h"

namespace Yumvale::DodozedAzer
{
// Where a dish takes stickers: at places in turn, or anywhere on it.
class PositionHolder : public Component
{
public:
    Vec2 NextPlace(); // on the dish

private:
    std::vector<Vec2> toppingPositions;
    size_t toppingCounter = 0;
    Area anywhere; // without those

    SCENE(PositionHolder, FIELDS(toppingPositions, anywhere))
};

class Stickers : public DragFood
{
private:
    Template<Picture> stickerPrefab; // as it lies on the dish

    Routine Use(Ref<Object> food) override;

    SCENE(Stickers, FROM(DragFood), FIELDS(stickerPrefab))
};
} // namespace Yumvale::DodozedAzer
