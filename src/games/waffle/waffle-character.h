// The customer: walks in, thinks of a waffle, eats it in three bites and walks off.
#pragma once

#include "games/waffle/waffle-assets.h"
#include "stage/animation.h"
#include "stage/drawing.h"
#include "stage/physics.h"
#include "toolkit/customers/customer.h"

namespace Yumvale::Waffle
{
class WaffleCharacter : public Component
{
public:
    Ref<Common::Customer> who;
    Ref<Object> mouthPos;
    bool IsFinal = false; // the waffle is served

    void StoreData(Sprite thtSp);
    float Movement(ENUM::Direction dir, float duration); // Right: in, Hide: away
    void PlayAnimation(ENUM::AnimationName clipName);
    void ShowThoughtBubble();
    void ThtBubbleActivation(bool isActive) { thtBubble->Show(isActive); }
    void IsCollider(bool isEnabled);
    void LayerUpdate(int layer);
    void Match(); // a bite

private:
    Ref<Object> thtBubble; // its first child shows the wish
    Ref<Animation> anim;
    Ref<SortingGroup> srtGroup;
    Ref<BoxCollider> coll;
    DelayedCall chewing; // no further bite until then

    void Pressed() override;
    Routine GameEnd();

    SCENE(WaffleCharacter, FIELDS(who, thtBubble, mouthPos), CALLS(ThtBubbleActivation))
};
} // namespace Yumvale::Waffle
