// A pipe of the ring. A tap brings it to the middle; there it pours as long as the finger holds it.
#pragma once

#include "games/smoothie/top-pipe-controller.h"
#include "stage/physics.h"

namespace Yumvale::Smoothie
{
class SmoothieTopPipe : public Component
{
public:
    Color waterDropColor;

private:
    PositionState positionState = PositionState::left;
    Vec3 leftPos{0}, centerPos{0}, rightPos{0}, backLeftPos{0}, backrightPos{0};
    bool isPipeTap = false; // pours

    void Enabled() override;
    void FirstFrame() override;
    void Disabled() override;
    void Pressed() override;
    void Dragged() override;
    void Released() override;

    void ChangePositionClockWise();
    void ChangePositionAntiClockWise();
    void ChangePosition(PositionState place, int layerValue, float duration);
    void MovePipes(Vec3 movePos, float scale);
    void Changedlayer(int layerValue, float duration);
    void ColliderStatus(bool status) { Get<BoxCollider>()->SwitchOn(status); }

    SCENE(SmoothieTopPipe, FIELDS(positionState))
};
} // namespace Yumvale::Smoothie
