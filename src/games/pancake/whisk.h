// Blends the batter: a whisk out of the list, and some taps on the bowl.
#pragma once

#include "games/pancake/pancake-elements.h"

class Animation;

namespace Yumvale::Pancake
{
class WhiskIntoBowl : public Component // on the mixing bowl
{
public:
    void Drop(const Sprite& whiskSprite);
    void OnWhiskBlendingAnimationCompleted();

private:
    int maxBlendCount = 4; // taps
    Ref<Picture> whisk;    // in the bowl
    Ref<Animation> whiskAnimator, bowlAnimator;
    Ref<Object> floatingIngredientsContainer;
    Ref<GameEvents> whiskDroppedEvent, blendingStartedEvent, blendingCompletedEvent;
    Sound batteringClip;
    int currentBlendCount = 0;
    bool hasDropped = false, isBlendingAnimationPlaying = false;

    bool IsBlended() const { return currentBlendCount >= maxBlendCount; }
    void Pressed() override;
    void Blend();

    SCENE(WhiskIntoBowl,
          FIELDS(maxBlendCount, whisk, whiskAnimator, bowlAnimator, floatingIngredientsContainer, whiskDroppedEvent,
                 blendingStartedEvent, blendingCompletedEvent, batteringClip),
          CALLS(OnWhiskBlendingAnimationCompleted))
};

class Whisk : public Held
{
private:
    bool Used() override;

    SCENE(Whisk, FROM(Held))
};
} // namespace Yumvale::Pancake
