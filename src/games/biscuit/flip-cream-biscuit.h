// A biscuit from its first cream to its last bite. Its upper half lies behind it until a tap flips it onto the cream;
// then it takes toppings, and at the table it is carried to whoever is hungry.
#pragma once

#include "games/biscuit/panel-items.h"
#include "toolkit/customers/meal.h"
#include "toolkit/painting/rubbed-cover.h"

namespace Yumvale::CreamBiscuits
{
class FlipCreamBiscuit : public Common::Meal, public IYumvaleObjectFind
{
public:
    void BeOf(Color dough);                  // which still shows a little
    void LayUpperHalf(const Sprite& design); // ready for a tap
    bool IsCreamed() const { return cream->IsCleared(); }
    bool IsFlipped() const { return isFlipped; }
    int Toppings() const { return layer; }
    bool IsEaten() const { return !object.IsShown(); }
    Ref<Object> NextMouth() const; // whoever sits before it, as long as that one is hungry
    void FindYumvaleObjects(const YumvaleItemDragfromUI& topping) override;

private:
    Ref<Common::RubbedCover> cream;
    Ref<Object> dotLine; // around what wants cream
    Ref<Object> upper, stickerParent;
    std::vector<Ref<Picture>> halves;
    Ref<Picture> designGameObject;
    Template<Picture> stickerObj;
    float reach = 1.3f; // of the toppings, from the middle
    Vec3 place{0};      // of the upper half on the lower one
    bool isFlipping = false, isFlipped = false;
    int layer = 0;

    void Created() override;
    void Pressed() override;
    std::optional<Vec2> WantedAt() const override;
    Routine FlipBiscuit();
    void ReachUp(float above); // a finger finds it up to there
    Vec2 PlaceFor(Vec2 topping) const;

    SCENE(FlipCreamBiscuit, FROM(Meal),
          FIELDS(cream, dotLine, upper, stickerParent, halves, designGameObject, stickerObj, reach))
};
} // namespace Yumvale::CreamBiscuits
