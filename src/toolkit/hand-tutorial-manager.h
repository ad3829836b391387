// The hand that shows a child what to do next. It repeats its gesture until the game hides it: HandActive(false).
//
//     HandTutorialManager::instance->Drag(knife->object.Position(), bread->object.Position(), 1, 0, LoopType::Restart);
#pragma once

#include "stage/component.h"

class Picture;

namespace Pomerix::GameUtilities
{
class HandTutorialManager : public Component
{
public:
    static inline Ref<HandTutorialManager> instance;

    void HandActive(bool isActive);

    // Gestures, at places in the world. Each ends the one before.
    void Tap(Vec3 handPos, float animTime, float sizeRate, float delay, LoopType type);
    void Drag(Vec3 startPos, Vec3 endPos, float animTime, float delay, LoopType type);
    void Follow(std::vector<Vec3> points, float duration);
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

    void Created() override;
    void Destroyed() override { KillAnim(); }

    void Place(Vec3 handPos);
    Routine ShowPickingUp(Vec3 scrollStartPos, Vec3 scrollEndPos, float scrollTime, Vec3 dropPos, float tapSizeRate,
                          float tapTime);

    SCENE(HandTutorialManager)
};
} // namespace Pomerix::GameUtilities
