// The slices of a pizza that has been cut. Each has a mask: shown, that takes the slice out of the pizza, and a copy of
// all that lies there, seen through the same mask, is the slice itself.
#pragma once

#include "stage/component.h"

namespace Yumvale::PizzaMaking
{
class PizzaSlices : public Component
{
public:
    Object& Take(Vec2 finger);            // the one that it means
    std::optional<Vec2> Next() const;     // where one is, while there is any left
    static void CutThrough(Object& mask); // also what is seen of the pizza's side, a little below

private:
    Ref<Object> food;
    std::vector<Ref<Object>> allMaskForEating;

    void FirstFrame() override;

    SCENE(PizzaSlices, FIELDS(food, allMaskForEating))
};
} // namespace Yumvale::PizzaMaking
