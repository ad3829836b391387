// Where the customers sit. While they eat, crumbs grow on it; wiped with the sponge it is full of bubbles.
#pragma once

#include "stage/drawing.h"
#include "stage/physics.h"

namespace Yumvale::DodozedAzer
{
class Bubbles;

class DiningTable : public Component
{
public:
    void Lay(Object& dish);                   // where it is eaten from
    void Crumble();                           // a little more with every bite
    void Drip(Color drink);                   // with the first gulp
    Ref<Object> Mess() const;                 // some of the crumbs; none when all are wiped away
    void MessyClearOnDiningTable(Vec2 place); // if there are crumbs near there

    void CreateBubble(Vec2 place);          // where it can be wiped
    void RemoveBubble(Vec2 place);          // one near there
    void DestroyBubble();                   // all of them
    Ref<Object> BubbleBy(Vec2 place) const; // without any, where the plate stood
    int BubblesLeft() const;

    Ref<Object> dinningPlate; // the place of the plate

private:
    Ref<Collider> wiped;                     // where bubbles stay: not behind the car
    std::vector<Ref<Picture>> crumbs, drops; // heaps and puddles, hidden at first
    std::vector<Ref<Picture>> messy;         // those that lie there
    int bites = 0;
    Template<Bubbles> bubblePrefab;

    void Grow(const std::vector<Ref<Picture>>& mess);
    std::vector<Ref<Bubbles>> AllBubbles() const;

    SCENE(DiningTable, FIELDS(dinningPlate, wiped, crumbs, drops, bubblePrefab))
};
} // namespace Yumvale::DodozedAzer
