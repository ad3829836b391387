// The chopping board, on which slices gather, and the bowl into which they are tipped.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::Sandwich
{
class SandwichBowl : public Component
{
public:
    void SliceIemsShow(Sprite sp);

private:
    std::vector<Ref<Picture>> items; // places for slices; what is more than they hold isn't shown
    size_t itemIndex = 0;

    SCENE(SandwichBowl, FIELDS(items))
};

class SandwichChopboard : public Component
{
public:
    Vec2 breadPlace{0, 0}, foodPlace{0, 0};
    // To be cut there. It is lifted first, which takes so many seconds.
    Routine Take(Ref<Object> food, Vec2 place, float lift);
    void SliceShow(Sprite sp);                   // one more slice of it
    Routine SliceToBowl(Ref<SandwichBowl> bowl); // tips them in, and goes back

private:
    std::vector<Ref<Picture>> srChilds; // the places of the slices
    size_t sliceIndex = 0;
    Vec3 defLocalPos{0};

    void Created() override { defLocalPos = object.LocalPosition(); }

    SCENE(SandwichChopboard, FIELDS(srChilds, breadPlace, foodPlace))
};
} // namespace Yumvale::Sandwich
