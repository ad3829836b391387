// The tortilla from its filling to the last fold. What lies on it goes with it to the oven, into its paper and to the
// customer.
#pragma once

#include "stage/drawing.h"
#include "toolkit/rounds/steps.h"

namespace Common
{
class RubbedCover;
}

namespace Yumvale::Burrito
{
class BurritoUI;
class TopViewFryingPan;

class TortilaDecorable : public Common::Steps
{
public:
    Ref<Common::RubbedCover> cover; // below which its filling comes to light

    void ColorAllFoldItem(Color dough); // as chosen
    void Fill(Color mix, const TopViewFryingPan& pan);
    void AddTopping(Sprite topping, Vec2 place);
    void AddSprincle(Color sprColor, Vec2 place);
    void CreateKetchap(Color clr, Vec2 place);
    Routine StartFolding();                // until all three flaps are folded
    void Brown();                          // in the oven
    void RestOn(const Ref<Object>& place); // as large and as turned as that is

private:
    Ref<BurritoUI> ui;
    Ref<Object> parent; // of what lies in its middle
    std::vector<Ref<Picture>> dough, filling;
    std::vector<Ref<Object>> bitten;           // what its open end and each bite show of what is in it
    std::vector<Ref<Picture>> inside;          // one of each kind
    std::vector<Ref<Object>> fold, mask, line; // flaps, the flat parts that go with them, and the lines between
    Template<Picture> topping, whiteDot, redDot;
    std::vector<Sprite> smatchSprite;
    Template<Particles> particleStar;
    Ref<Mask> middleMask;
    std::vector<Sprite> maskCurve;     // what it shows after each fold
    std::vector<Ref<Object>> toppings; // that lie on it
    int layer = 35;

    void Contains(Picture& food);
    void ShowInBites();
    Vec2 Within(Vec2 place, float rim = 0) const;
    Picture& Lay(const Template<Picture>& food, Vec2 wanted);
    Ref<Object> PartAt(Vec2 place) const;
    Routine FoldUpdate(size_t flap);

    SCENE(TortilaDecorable, FIELDS(cover, ui, parent, dough, filling, bitten, fold, mask, line, topping, whiteDot,
                                   redDot, smatchSprite, particleStar, middleMask, maskCurve))
};
} // namespace Yumvale::Burrito
