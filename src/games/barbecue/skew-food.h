// A place for food on a skewer, and the foods that go there. What lies on it takes sauce and oil, is roasted and
// sprinkled.
#pragma once

#include "stage/drawing.h"
#include "toolkit/fingers/carrying.h"

namespace Common
{
class Grains;
}

namespace Yumvale::BBQ
{
class SkewFood : public Component
{
public:
    void ReplaceFood(Sprite rawSprite, Sprite roastedSprite);
    void FillLike(const SkewFood& other) { ReplaceFood(other.food->sprite, other.rostFood); }
    void AddKetchap(Color colorHexa);
    void AddOil();
    void SpriteRoast();
    void AddSprincle(Color sprColor);

    bool IsFilled() const { return bool(rostFood); }
    bool IsSauced() const { return isSauced; }
    bool IsSprinkled() const { return isSprinkled; }
    float Oil() const { return oil->color.a; } // that is still on it, from 0 to 1

private:
    Ref<Picture> food, oil, ketchap;
    Ref<Mask> shape; // of the food, within its outline: there ends what lies on it
    Ref<Common::Grains> sprinkles;
    Sprite rostFood; // how it looks when it is done
    Sprite glaze;    // the sauce by then
    bool isSauced = false, isSprinkled = false;

    void SoakIn(Picture& layer, float upTo);

    SCENE(SkewFood, FIELDS(food, oil, ketchap, shape, sprinkles, glaze))
};

class FoodDrag : public Common::Held
{
public:
    Sprite Raw() const { return Get<Picture>()->sprite; }

private:
    Sprite rosted;

    bool Used() override;

    SCENE(FoodDrag, FROM(Held), FIELDS(rosted))
};
} // namespace Yumvale::BBQ
