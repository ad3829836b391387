// The crank of the noodle machine: each clockwise turn brings the noodles a step further. Each tap is a whole turn.
#pragma once

#include "games/ramen/ramen-elements.h"

class Animation;

namespace Yumvale::Ramen
{
class NoodleMakerHandle : public Component
{
public:
    Event<> OnGrabBegin, OnGrabEnd, OnProgressCompleted, OnTouchReleased;
    void OnNoodleBaseChanged(Ref<NoodleBaseElement> dough);

private:
    int turnCount = 4;
    Ref<Object> pivot;
    Ref<Animation> animator;
    std::vector<Ref<Trail>> noodles;
    Ref<Picture> plateNoodles;
    Sound handleRotateClip;

    Vec2 initialGrabPosition{0, 0}; // the grip, as it lies on the turning pivot
    float angleOffset = 0;          // from the pivot's "up" to the grip
    float previousRotation = 0;     // degrees
    float totalRotation = 0;        // radians, clockwise ones only
    float progress = 0;
    bool canGrabHandle = false, hasGrabbedHandle = false, isProgressCompleted = false;
    bool isRotationCounterClockwise = false; // until the finger is back at the grip
    float toTurn = 0;                        // degrees, for taps

    void FirstFrame() override;
    void Frame() override;
    void Pressed() override;
    void Dragged() override;
    void Released() override;

    void TakeGrip();
    bool Counts(float step);
    void TurnOn(float rotation, float step);
    void Wobble(); // there is nothing to turn, or not that way
    void ShowProgress();
    void Complete();
    void LetGo();

    SCENE(NoodleMakerHandle, FIELDS(turnCount, pivot, animator, noodles, plateNoodles, handleRotateClip))
};
} // namespace Yumvale::Ramen
