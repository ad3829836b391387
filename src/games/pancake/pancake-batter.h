// On the pan, for the batter in it. The ladle spreads it until the pancake has its full size.
#pragma once

#include "games/pancake/pancake-elements.h"

namespace Yumvale::Pancake
{
class PancakeBatter : public Component
{
public:
    void Spread(float distance); // that the ladle has gone on it

private:
    Ref<Object> batter;
    float totalMoveDistance = 5;
    Vec3 targetScale{1};
    Ref<GameEvents> batterSpreadingCompletedEvent; // when the finger has let go
    Vec3 initialScale{1};
    float currentMoveDistance = 0;
    bool isReported = false;

    bool IsSpread() const { return currentMoveDistance >= totalMoveDistance; }
    void FirstFrame() override { initialScale = batter->Scale(); }
    void Frame() override;

    SCENE(PancakeBatter, FIELDS(batter, totalMoveDistance, targetScale, batterSpreadingCompletedEvent))
};
} // namespace Yumvale::Pancake
