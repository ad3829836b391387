// On food that is eaten bite by bite: each one is a mask below it, shown when its turn comes. The food is a
// SortingGroup, else its bites would cut other things too.
//
//     { "name": "Donut", "SortingGroup": {}, "Bites": { "bites": "Bites/*" }, ... }
#pragma once

#include "stage/drawing.h"

namespace Common
{
class Bites : public Component
{
public:
    bool Bite();       // false when nothing is left of it
    Vec3 Next() const; // where that will be, while there is one left
    int Left() const { return int(bites.size()) - taken; }

private:
    std::vector<Ref<Object>> bites; // hidden at first
    Ref<Object> whole; // food that is seen only within a mask: this one, and then each bite shows what is left
    Ref<Object> plate; // which is left over
    int taken = 0;

    void CutOut();

    SCENE(Bites, FIELDS(bites, whole, plate), CALLS(Bite))
};
} // namespace Common
