// A fruit on the chopping board. Each cut leaves smaller pieces: `cuts` tells how they lie, the whole fruit first, and
// the fruit of the menu bar what they look like.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::DodozedAzer
{
class MenuFood;

class FruitForJuice : public Component
{
public:
    void FindWhichTypeOfFruit(const MenuFood& fruit);
    bool IsToBeCut() const { return tapCount + 1 < cuts.size(); }
    void Cut();

private:
    std::vector<Ref<Object>> cuts; // hidden but for the first
    size_t tapCount = 0;
    Ref<Particles> drops; // that splash under the knife

    SCENE(FruitForJuice, FIELDS(cuts, drops), CALLS(Cut))
};
} // namespace Yumvale::DodozedAzer
