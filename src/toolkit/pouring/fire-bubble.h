// Rises from the stove, swaying from side to side, until a finger bursts it. Small fingers come too late, and beside
// it: its collider is larger than it looks and hangs below it, and of several the nearest one is meant.
#pragma once

#include "stage/physics.h"
#include "toolkit/events/handler-helpers.h"

class Camera;

namespace Yumvale::Ramen
{
class FireBubble : public Component
{
public:
    Event<> Popped;      // by a finger
    float amplitude = 1; // of the swing, in units
    float frequency = 1; // radians a second
    float speed = 1;     // up, units a second
    bool isInteractable = true;

    void PopBubbleForcefullyWithoutNotifying();

private:
    Template<> bubblePopEffectPrefab;
    Ref<GameEvents> bubblePopEvent;
    Sound bubblePopClip;
    Ref<Camera> worldCamera;
    Ref<CircleCollider> circleCollider;
    Vec3 initialPos{0};
    float time = 0;
    bool isPopped = false;

    void Created() override { circleCollider = Get<CircleCollider>(); }
    void FirstFrame() override;
    void Frame() override;
    void Pressed() override;
    void PointerOver() override; // a finger may also swipe through several

    bool HasLeftView() const;
    void BurstNearest() const;
    void Pop();
    void Burst();

    SCENE(FireBubble,
          FIELDS(amplitude, frequency, speed, isInteractable, bubblePopEffectPrefab, bubblePopEvent, bubblePopClip),
          CALLS(PopBubbleForcefullyWithoutNotifying))
};
} // namespace Yumvale::Ramen
