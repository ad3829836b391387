// The pan from above: whatever lands in it lies on what was there before. The ladle makes bits of it, and one filling
// in which all of them can still be seen.
#pragma once

#include "stage/widgets.h"

namespace Yumvale::Burrito
{
class BurritoUI;

class TopViewFryingPan : public Component
{
public:
    void AddVegetable(Sprite vegetable, Vec2 place);
    void AddLike(Vec2 place) { AddVegetable(OneOf(whole)->sprite, place); } // one more of those that are there
    Vec2 PlaceForBeans(Vec2 wanted) const;                                  // of a can that arrives
    void CreateBean(Sprite beans, Vec2 place);
    void CreateSouce(Vec2 place, Color souceColor);
    void Mash(Vec2 place, float mixed);                            // what the ladle hits, as far as it has come
    void SetColor(Color mix) { totila->color = mix.WithAlpha(0); } // of the filling
    Routine FadeAllSprite();                                       // into each other, while the ladle goes round
    std::vector<Ref<Picture>> Bits() const;

    Vec2 Within(Vec2 place) const;        // the nearest one from which nothing hangs over the rim
    std::vector<Vec2> FreePlaces() const; // for the vegetables that are still missing

private:
    Ref<BurritoUI> ui;
    Ref<Object> contents;
    Ref<Picture> totila; // the filling
    Template<Picture> vegetable, beans, sauce;
    std::vector<Sprite> souce; // shapes of its drops
    Template<Particles> spawnItem;
    std::vector<Ref<Picture>> whole; // what isn't in bits yet
    std::vector<Ref<Object>> heaps;  // of beans
    int layerCounter = 2, fruitDropCounter = 0;
    static constexpr int enough = 6; // vegetables

    Picture& Add(const Template<Picture>& food, Vec2 place);
    void Chop(const Picture& piece);

    SCENE(TopViewFryingPan, FIELDS(ui, contents, totila, vegetable, beans, sauce, souce, spawnItem))
};
} // namespace Yumvale::Burrito
