// Blends the batter: a whisk out of the list, and some taps on the bowl, or circles in it.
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
    int maxBlendCount = 4; // turns
    float circle = 1.5f;   // units that a finger goes for one of them
    Ref<Picture> whisk;    // in the bowl
    Ref<Animation> whiskAnimator, bowlAnimator;
    Ref<Object> floatingIngredientsContainer;
    Ref<GameEvents> whiskDroppedEvent, blendingStartedEvent, blendingCompletedEvent;
    Sound batteringClip;
    int currentBlendCount = 0;
    float stirred = 0;
    Vec2 finger{0, 0};
    bool hasDropped = false, isBlendingAnimationPlaying = false;

    bool IsBlended() const { return currentBlendCount >= maxBlendCount; }
    void Pressed() override;
    void Dragged() override;
    void Blend();

    SCENE(WhiskIntoBowl,
          FIELDS(maxBlendCount, circle, whisk, whiskAnimator, bowlAnimator, floatingIngredientsContainer,
                 whiskDroppedEvent, blendingStartedEvent, blendingCompletedEvent, batteringClip),
          CALLS(OnWhiskBlendingAnimationCompleted))
};

// A whisk out of the list, which belongs into the bowl.
class WhiskDragAndDropHandler : public Held
{
private:
    bool Used() override;

    SCENE(WhiskDragAndDropHandler, FROM(Held))
};
} // namespace Yumvale::Pancake
