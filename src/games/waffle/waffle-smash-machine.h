// A masher above a pot of fruits. It comes down on each that has fallen in, and a tap in the pot brings it down on the
// nearest one at once; the juice rises and mixes its colours.
#pragma once

#include "toolkit/pouring/masher.h"
#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Waffle
{
class WaffleFruit : public Common::MashedFood
{
public:
    void StoreData(const Sprite& sprite, Color juice);
    bool HasFallen() const;

private:
    double since = 0;

    SCENE(WaffleFruit, FROM(MashedFood))
};

class WaffleSmashMachine : public Common::Masher
{
public:
    void Take(const Sprite& fruit, Color juice, Vec2 place); // it falls into the pot from there
    Routine FillWithJuice();                                 // until there is enough for the jam
    Color Juice() const override;

private:
    Template<WaffleFruit> waffleFruit;
    int most = 20;          // fruits that the pot holds
    int enough = 10;        // of them make the jam
    Ref<Picture> indicator; // how far it is
    int smashed = 0;
    Common::Ladder successes;

    void Frame() override;
    void Pressed() override;
    void Smashed() override;

    SCENE(WaffleSmashMachine, FROM(Masher), FIELDS(waffleFruit, most, enough, indicator))
};
} // namespace Yumvale::Waffle
