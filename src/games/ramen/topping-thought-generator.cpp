// Now and then the customer thinks of a topping that it would like.
#include "games/ramen/list-entries.h"
#include "games/ramen/ramen-elements.h"
#include "stage/animation.h"
#include "stage/scene.h"

namespace Yumvale::Ramen
{
// Pauses and thoughts take turns, and stopTime is the one deadline for both. BeginThought draws a
// wish from the bag and puts it into thaughtTopping; ForceTurnOffMind clears it and sets the next
// pause.
class ToppingThoughtGenerator : public Component
{
public:
    // Frame calls it when a thought's time is up; a call from outside ends the thought sooner.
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
    // The bag: refilled when it is empty, from what is both liked and offered.
    std::vector<Ref<ToppingElement>> availableToppingsForThinking;

    void Created() override;
    void FirstFrame() override;
    void Frame() override;
    void BeginThought();
    std::vector<Ref<ToppingSelectorUI>> Offers() const;
    void FillBag();

    LOCAL_SCENE(ToppingThoughtGenerator,
                FIELDS(startDelay, minNextThoughtDuration, maxNextThoughtDuration, minThoughtStayDuration,
                       maxThoughtStayDuration, thoughtBubbleAnimator, thoughtBubble, toppingElements, thaughtTopping,
                       ghostThoughtBubbleRenderer, thoughtBeginEvent, thoughtEndEvent, thoughtUIContent),
                CALLS(ForceTurnOffMind))
};

void ToppingThoughtGenerator::Created()
{
    thaughtTopping->value = nullptr; // that of the last round
    // With the values above, the first thought is due 3 + 1 = 4 at the earliest and 3 + 2 = 5 at
    // the latest after creation.
    stopTime = GameTime() + startDelay + RandomFloat(minNextThoughtDuration, maxNextThoughtDuration);
}

void ToppingThoughtGenerator::FirstFrame()
{
    thoughtBubble->Hide();
    FillBag();
}

void ToppingThoughtGenerator::Frame()
{
    if (GameTime() < stopTime)
        return;
    // A running thought ends even when the list is hidden, but a new one needs the list. Until
    // then stopTime stays in the past, so a thought begins in the first frame that finds the list
    // visible.
    if (isThinking)
        ForceTurnOffMind();
    else if (thoughtUIContent->IsVisible()) // once the list has gone, the meal begins
        BeginThought();
}

void ToppingThoughtGenerator::BeginThought()
{
    if (availableToppingsForThinking.empty())
        FillBag();
    // Nothing liked is on offer. stopTime is left as it is, so the next frame tries again.
    if (availableToppingsForThinking.empty())
        return;
    isThinking = true;
    stopTime = GameTime() + RandomFloat(minThoughtStayDuration, maxThoughtStayDuration);
    thoughtBubble->Show();
    thoughtBubbleAnimator->Trigger("On");
    // Set before the sprite and the matching offer are looked up from it, and before the event, so
    // that listeners find the wish in place.
    thaughtTopping->value = Deal(availableToppingsForThinking);
    ghostThoughtBubbleRenderer->sprite = thaughtTopping->value->sprite;
    for (const auto& offer : Offers())
        if (offer->Element() == thaughtTopping->value)
            offer->Show();
    Raise(thoughtBeginEvent);
}

void ToppingThoughtGenerator::ForceTurnOffMind()
{
    isThinking = false;
    // Counted from now, not from the planned end: a thought cut short is followed by a whole
    // pause, too.
    stopTime = GameTime() + RandomFloat(minNextThoughtDuration, maxNextThoughtDuration);
    thoughtBubbleAnimator->Trigger("Off");
    thaughtTopping->value = nullptr;
    Raise(thoughtEndEvent);
}

std::vector<Ref<ToppingSelectorUI>> ToppingThoughtGenerator::Offers() const
{
    return thoughtUIContent->GetAllInChildren<ToppingSelectorUI>(true);
}

void ToppingThoughtGenerator::FillBag()
{
    auto has = [](const auto& list, const auto& one) { return std::find(list.begin(), list.end(), one) != list.end(); };
    // An empty bag gets each topping once, even if two offers have it: with A and B liked and B, B
    // and C offered, it holds just B.
    for (const auto& offer : Offers())
        if (has(toppingElements, offer->Element()) && !has(availableToppingsForThinking, offer->Element()))
            availableToppingsForThinking.push_back(offer->Element());
}
} // namespace Yumvale::Ramen
