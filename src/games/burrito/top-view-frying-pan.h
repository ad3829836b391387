// The pan from above: whatever lands in it lies on what was there before, until the ladle makes one filling of it.
#pragma once

#include "stage/widgets.h"

namespace Yumvale::Burrito
{
class BurritoUI;

class TopViewFryingPan : public Component
{
public:
    void AddVegetable(Sprite vegetable, Vec2 place);
    void ExpectBeans(); // a can opens over it
    void CreateBean(Sprite beans, Vec2 place);
    void CreateSouce(Vec2 place, Color souceColor);
    void Mash(Vec2 place, Color splash); // what the ladle hits
    Routine FadeAllSprite(Color mix);    // while the ladle goes round

    Vec2 Within(Vec2 place) const; // the nearest one from which nothing hangs over the rim

private:
    Ref<BurritoUI> ui;
    Ref<Fade> contents;
    Ref<Picture> totila; // the filling
    Template<Picture> vegetable, beans, sauce;
    std::vector<Sprite> souce; // shapes of its drops
    Template<Particles> spawnItem;
    int layerCounter = 2, fruitDropCounter = 0;

    Picture& Add(const Template<Picture>& food, Vec2 place);

    SCENE(TopViewFryingPan, FIELDS(ui, contents, totila, vegetable, beans, sauce, souce, spawnItem))
};
} // namespace Yumvale::Burrito
