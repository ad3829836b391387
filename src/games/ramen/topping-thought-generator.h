// Now and then the customer thinks of a topping that it would like.
#pragma once

#include "games/ramen/ramen-elements.h"

class Animation;

namespace Yumvale::Ramen
{
class ToppingSelectorUI;

class ToppingThoughtGenerator : public Component
{
public:
    void ForceTurnOffMind();

private:
    float startDelay = 3;
    float minNextThoughtDuration = 1, maxNextThoughtDuration = 2;
    float minThoughtStayDuration = 2, maxThoughtStayDuration = 3;
    Ref<Animation> thoughtBubbleAnimator;
    Ref<Object> thoughtBubble;
    std::vector<Ref<ToppingElement>> toppingElements; // what it likes
    Ref<ToppingElementVariableSO> thaughtTopping;     // the wish; none between two thoughts
    Ref<Picture> ghostThoughtBubbleRenderer;
    Ref<GameEvents> thoughtBeginEvent, thoughtEndEvent;
    Ref<Object> thoughtUIContent; // what there is

    double stopTime = 0; // of what it does now
    bool isThinking = false;
    std::vector<Ref<ToppingElement>> availableToppingsForThinking;

    void Created() override;
    void FirstFrame() override;
    void Frame() override;
    void BeginThought();
    std::vector<Ref<ToppingSelectorUI>> Offers() const;
    void FillBag();

    SCENE(ToppingThoughtGenerator,
          FIELDS(startDelay, minNextThoughtDuration, maxNextThoughtDuration, minThoughtStayDuration,
                 maxThoughtStayDuration, thoughtBubbleAnimator, thoughtBubble, toppingElements, thaughtTopping,
                 ghostThoughtBubbleRenderer, thoughtBeginEvent, thoughtEndEvent, thoughtUIContent),
          CALLS(ForceTurnOffMind))
};
} // namespace Yumvale::Ramen
