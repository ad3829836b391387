// The hand that shows a child what to do next. It repeats its gesture until the game hides it: HandActive(false).
// A touch only sends it away for a while (see patient-hand.h).
//
//     HandTutorialManager::instance->Drag(knife, bread, 1, 0, LoopType::Restart);
#pragma once

#include "toolkit/hints/hint-point.h"

class Picture;

namespace Common
{
class PatientHand;
}

namespace Pomerix::GameUtilities
{
class HandTutorialManager : public Component
{
public:
    static inline Ref<HandTutorialManager> instance;

    void HandActive(bool isActive);

    // Gestures. Each ends the one before.
    void Tap(HintPoint handPos, float animTime, float sizeRate, float delay, LoopType type);
    void Drag(HintPoint startPos, HintPoint endPos, float animTime, float delay, LoopType type);
    void Follow(std::vector<Vec3> points, float duration, LoopType type = LoopType::BackAndForth);
    void FollowOn(std::function<std::vector<Vec3>()> left, float duration, LoopType type,
                  Ease ease = Ease::OutQuad);              // of a way, when the hand comes
    void Insist(bool insists);                             // each does from the start
    void Move(Vec3 startPos, Vec3 endPos, float animTime); // once
    void PickUpFromScrollView(Vec3 scrollStartPos, Vec3 scrollEndPos, float scrollTime, Vec3 dropPos, float tapSizeRate,
                              float tapTime); // once

    void SetActive(bool isActive, float time); // later
    void Complete() { object.CompleteTweens(); }
    void KillAnim();

    // How it looks.
    void Layer(int layer);
    void LayerUpdate(int layer);
    void SetSprite(Sprite sprite);
    void ScalUpdate(Vec3 scal);

private:
    Ref<Picture> sr;
    Vec3 defScal{1};
    std::function<void()> gesture;           // that repeats itself
    std::vector<HintPoint> way;              // one point to tap, two to go from one to the other
    float wayGone = 0;                       // 0 to 1
    Vec2 startBefore{0, 0}, endBefore{0, 0}; // of the last gesture
    double endedAt = -1000;                  // real time

    void Created() override;
    void LateFrame() override { FollowThings(); }
    void Destroyed() override;

    void Repeat(std::vector<HintPoint> points, std::function<void()> newGesture);
    void Restart();
    void FollowThings();
    void Place(Vec3 handPos);
    Routine ShowPickingUp(Vec3 scrollStartPos, Vec3 scrollEndPos, float scrollTime, Vec3 dropPos, float tapSizeRate,
                          float tapTime);

    SCENE(HandTutorialManager)
};
} // namespace Pomerix::GameUtilities
