// A masher above a pot of fruits. A tap brings it down on the nearest one, and a finger that strokes through the pot on
// one after the other; the juice rises and mixes its colours.
#pragma once

#include "toolkit/pouring/masher.h"
#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Waffle
{
class WaffleFruit : public Common::MashedFood
{
public:
    void StoreData(const Sprite& sprite, Color juice);

    SCENE(WaffleFruit, FROM(MashedFood))
};

class WaffleSmashMachine : public Common::Masher
{
public:
    bool HasRoom() const { return int(FindAll<WaffleFruit>().size()) < most; }
    void Take(const Sprite& fruit, Color juice, Vec2 place); // it falls into the pot from there
    Ref<WaffleFruit> FruitLeft() const { return object.GetInChildren<WaffleFruit>(); }
    Routine FillWithJuice(); // until there is enough for the jam
    Color Juice() const override;

private:
    Template<WaffleFruit> waffleFruit;
    int most = 31;           // fruits that the pot holds
    int enough = 10;         // of them make the jam
    std::vector<Color> jams; // as they look good, one for each hue
    Ref<Picture> indicator;  // how far it is
    int smashed = 0;
    Common::Ladder successes;

    void Pressed() override;
    void Smashed() override;

    SCENE(WaffleSmashMachine, FROM(Masher), FIELDS(waffleFruit, most, enough, jams, indicator))
};
} // namespace Yumvale::Waffle
