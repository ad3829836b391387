/*
 * Moves one pipe between the five places of a ring and pours from it while it is held in the
 * center. A press on a side pipe raises a static event of the controller, to which the enabled
 * pipes are subscribed, so the ring turns by one step together. Each pipe keeps its own place in
 * positionState and works out the next one from that alone.
 */
#include "games/smoothie/smoothie-top-pipe.h"

namespace Yumvale::Smoothie
{
void SmoothieTopPipe::Enabled()
{
    TopPipeController::colliderStatusTopPipes.Add(this, &SmoothieTopPipe::ColliderStatus);
    TopPipeController::OnTopPipePositionChangedClockWise.Add(this, &SmoothieTopPipe::ChangePositionClockWise);
    TopPipeController::OnTopPipePositionChangedAntiClockWise.Add(this, &SmoothieTopPipe::ChangePositionAntiClockWise);
}

void SmoothieTopPipe::Disabled()
{
    TopPipeController::colliderStatusTopPipes.Remove(this, &SmoothieTopPipe::ColliderStatus);
    TopPipeController::OnTopPipePositionChangedClockWise.Remove(this, &SmoothieTopPipe::ChangePositionClockWise);
    TopPipeController::OnTopPipePositionChangedAntiClockWise.Remove(this,
                                                                    &SmoothieTopPipe::ChangePositionAntiClockWise);
}

void SmoothieTopPipe::FirstFrame()
{
    // Read once and kept: pipes move between these fixed points, not to where a neighbour happens
    // to be in the middle of its own move.
    const TopPipeController& ring = *TopPipeController::instance;
    leftPos = ring.PlaceOf(PositionState::left);
    centerPos = ring.PlaceOf(PositionState::center);
    rightPos = ring.PlaceOf(PositionState::right);
    backLeftPos = ring.PlaceOf(PositionState::backLeft);
    backrightPos = ring.PlaceOf(PositionState::backRight);
}

// ---- The finger ----

void SmoothieTopPipe::Pressed()
{
    // Must be read before the events below change positionState. A left pipe that this press
    // brings to the center gets false here, so dragging on does not pour; it takes another press.
    isPipeTap = positionState == PositionState::center;
    if (positionState == PositionState::left)
        TopPipeController::OnTopPipePositionChangedAntiClockWise();
    else if (positionState == PositionState::right)
        TopPipeController::OnTopPipePositionChangedClockWise();
    TopPipeController::instance->Choose(object);
}

void SmoothieTopPipe::Dragged()
{
    if (isPipeTap)
        TopPipeController::instance->Pour(waterDropColor);
}

void SmoothieTopPipe::Released() { isPipeTap = false; }

// ---- Around the ring ----

void SmoothieTopPipe::ChangePositionClockWise()
{
    // One step runs left, backLeft, backRight, right, center and to left again. Each place has its
    // own drawing order, 12 for left down to 8 for backLeft, and both directions must use the same
    // numbers.
    switch (positionState)
    {
    case PositionState::left: ChangePosition(PositionState::backLeft, 8, 0.1f); break;
    case PositionState::center: ChangePosition(PositionState::left, 12, 0); break;
    case PositionState::right: ChangePosition(PositionState::center, 11, 0); break;
    case PositionState::backLeft: ChangePosition(PositionState::backRight, 9, 0); break;
    case PositionState::backRight: ChangePosition(PositionState::right, 10, 0); break;
    }
}

void SmoothieTopPipe::ChangePositionAntiClockWise()
{
    // The exact reverse of the clockwise step; a change to one table needs its counterpart in the
    // other.
    switch (positionState)
    {
    case PositionState::left: ChangePosition(PositionState::center, 11, 0); break;
    case PositionState::center: ChangePosition(PositionState::right, 10, 0); break;
    case PositionState::right: ChangePosition(PositionState::backRight, 9, 0); break;
    // The pipe keeps the low order 8 for the first half of its one-second move and only then comes
    // to the front with 12.
    case PositionState::backLeft: ChangePosition(PositionState::left, 12, 0.5f); break;
    case PositionState::backRight: ChangePosition(PositionState::backLeft, 8, 0); break;
    }
}

void SmoothieTopPipe::ChangePosition(PositionState place, int layerValue, float duration)
{
    positionState = place;
    Changedlayer(layerValue, duration);
    // The value of the place is the index, so this list has to stay in the order of the
    // enumerators of PositionState.
    const std::array places{leftPos, centerPos, rightPos, backLeftPos, backrightPos};
    MovePipes(places.at(size_t(place)), place == PositionState::center ? 1.1f : 1);
}

void SmoothieTopPipe::Changedlayer(int layerValue, float duration)
{
    After(duration, [this, layerValue] { Get<Picture>()->order = layerValue; });
}

void SmoothieTopPipe::MovePipes(Vec3 movePos, float scale)
{
    // Off until the bounce has ended, when the callback turns it on again.
    ColliderStatus(false);
    object.ScaleTo(scale, 1);
    object.MoveLocalTo(movePos, 1).Ease(Ease::OutBounce).Then([this] { ColliderStatus(true); });
}

SCENE_TYPE(SmoothieTopPipe)
} // namespace Yumvale::Smoothie
