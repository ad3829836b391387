// A skewer: first an empty place on the stand, then a stick, then one with food on it that is carried to the grill and
// turned when it is done.
#pragma once

#include "games/barbecue/skew-food.h"

namespace Yumvale::BBQ
{
class FoodSkewDragDrop : public Common::Carried
{
public:
    bool IsFree() const { return !hasStick; }
    void TakeStick(Sprite stick);
    bool IsOnGrill() const { return isOnGrill; }
    float Oil() const; // on all that it bears
    void LetTurn();
    bool IsTurned() const { return isTurned; }
    void RestOn(Ref<Object> place, float angle = 0); // on a dish or a plate: nothing moves it there but the game
    std::vector<Ref<SkewFood>> Foods() const { return object.GetAllInChildren<SkewFood>(true); }

private:
    bool hasStick = false, isOnGrill = false, isTapable = false, isTurned = false;

    void Pressed() override;
    void Released() override;
    void Taken() override;
    bool Used() override;
    std::optional<Vec2> WantedAt() const override;

    void Turn();
    void ShowOtherSide();

    SCENE(FoodSkewDragDrop, FROM(Carried))
};

// Where a skewer lies on the grill; it disappears below it.
class GrillPlace : public Component
{
    SCENE(GrillPlace)
};

// A stick out of the holder.
class SkewDragDrop : public Common::Held
{
    void Taken() override;
    bool Used() override;

    SCENE(SkewDragDrop, FROM(Held))
};
} // namespace Yumvale::BBQ
