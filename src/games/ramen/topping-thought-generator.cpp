#include "games/ramen/topping-thought-generator.h"

#include "games/ramen/list-entries.h"
#include "stage/animation.h"
#include "stage/scene.h"

namespace Yumvale::Ramen
{
void ToppingThoughtGenerator::Created()
{
    thaughtTopping->value = nullptr; // that of the last round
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
    if (isThinking)
        ForceTurnOffMind();
    else
        BeginThought();
}

void ToppingThoughtGenerator::BeginThought()
{
    if (availableToppingsForThinking.empty())
        FillBag();
    if (availableToppingsForThinking.empty())
        return;
    isThinking = true;
    stopTime = GameTime() + RandomFloat(minThoughtStayDuration, maxThoughtStayDuration);
    thoughtBubble->Show();
    thoughtBubbleAnimator->Trigger("On");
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
    for (const auto& offer : Offers())
        if (has(toppingElements, offer->Element()) && !has(availableToppingsForThinking, offer->Element()))
            availableToppingsForThinking.push_back(offer->Element());
}

SCENE_TYPE(ToppingThoughtGenerator)
} // namespace Yumvale::Ramen
