// A masher above a pot of fruits. A tap in the pot brings it down on the nearest one; the juice rises and mixes its
// colours.
#pragma once

#include "stage/animation.h"
#include "stage/drawing.h"
#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Waffle
{
class WaffleFruit : public Component
{
public:
    Color FruitSmatchColor; // its juice

    void StoreData(const Sprite& sprite, Color juice);
    void SmatchEffect();

private:
    std::vector<Template<Particles>> splashes;

    SCENE(WaffleFruit, FIELDS(splashes))
};

class WaffleSmashMachine : public Component
{
public:
    void Take(const Sprite& fruit, Color juice, Vec2 place); // it falls into the pot from there
    Routine FillWithJuice();                                 // until there is enough for the jam
    Color Juice() const;

private:
    Template<WaffleFruit> waffleFruit;
    int most = 20;                      // fruits that the pot holds
    int enough = 10;                    // of them make the jam
    Ref<Object> parentBlend, blendLine; // the carriage, and the masher on it
    Ref<Object> waterLevel;
    Ref<Picture> waterSprite;
    Ref<Picture> indicator; // how far it is
    Color waterColor;
    int smashed = 0;
    Common::Ladder successes;
    Routine smashing;

    void Pressed() override;
    void SmashNearest(Vec2 place);
    Routine HitThePosition(Ref<WaffleFruit> fruit);

    SCENE(WaffleSmashMachine,
          FIELDS(waffleFruit, most, enough, parentBlend, blendLine, waterLevel, waterSprite, indicator))
};
} // namespace Yumvale::Waffle
