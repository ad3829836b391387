/*
 * Shows in the bowl what is dropped into it. Drop chooses the effect by the ingredient's kind and
 * locks the bowl, which refuses everything until OnAnimationCompleted is called. Eggs take a way
 * of their own: Drop accepts them without adding a picture, and OnEggBroke makes the yolk later
 * from selectedEgg.
 */
#include "games/pancake/batter-into-bowl.h"

#include "stage/animation.h"

namespace Yumvale::Pancake
{
bool BatterIntoBowl::Drop(const IngredientElement& ingredient)
{
    if (!isAnimationCompleted)
        return false;
    isAnimationCompleted = false;
    const IngredientElement* kind = &ingredient.Kind();
    if (flourBaseElement == kind)
        Pour(flour, flourSet->items.size());
    else if (milkBaseElement == kind)
        Pour(milk, milkSet->items.size());
    else if (sugarBaseElement == kind)
        AddSugar(ingredient.color);
    else if (bottleBaseElement == kind)
        Flavour(ingredient.color);
    Raise(droppedIntoBowlEvent);
    return true;
}

// One portion moves the clip on by end / all. Milk in two portions goes from 0 to about 0.208,
// then from there to about 0.417. An empty set counts as one portion, and portions beyond the
// expected number move nothing.
void BatterIntoBowl::Pour(Pouring& kind, size_t portions)
{
    int all = std::max(1, int(portions));
    if (kind.poured >= all)
        return;
    float step = kind.end / float(all), from = step * float(kind.poured);
    bool isLast = ++kind.poured == all;
    // The last portion ends on kind.end itself, so rounding in the steps can't leave the clip
    // short.
    TweenValue(this, from, isLast ? kind.end : from + step, kind.duration,
               [this, state = kind.state](float part) { bowlAnimator->Play(state, part); })
        .Ease(Ease::Linear)
        .Delay(kind.delay)
        .OnStart([this] { bowlAnimator->speed = 0; })
        .Then(
            [this, isLast]
            {
                if (isLast)
                    bowlAnimator->speed = 1;
            });
}

// Each heap has a part of the bowl for itself.
void BatterIntoBowl::AddSugar(Color color)
{
    // At least one, because the width is divided by it.
    int count = std::max(1, int(sugarSet->items.size()));
    if (availableSugarSpawnPositionIndices.empty())
        for (int i = 0; i < count; ++i)
            availableSugarSpawnPositionIndices.push_back(i);
    int index = Deal(availableSugarSpawnPositionIndices);
    // With three sugars and a halfWidth of 0.45 a part is 0.3 wide, and index 2 spans 0.15 to
    // 0.45.
    float width = 2 * halfWidth / float(count), left = width * float(index) - halfWidth;

    Picture& heap = Create(sugarPrefab, container);
    heap.color = color.WithAlpha(0);
    heap.FadeTo(1, 0.3f).Delay(0.95f); // when the first sugar lands
    heap.order += heaps++;
    heap.object.SetLocalPosition(Vec2(RandomFloat(left, left + width), 0.4f));
    Vec3 scale = heap.object.Scale();
    // Nearly flat at first; the scale read above is what it grows back to.
    heap.object.SetScale({scale.x, 0.001f, 1});
    heap.object.ScaleTo(scale, 1.0166667f).Ease(Ease::Linear).Delay(0.46666667f);
}

void BatterIntoBowl::OnEggBroke()
{
    auto mapper = std::find_if(mappers.begin(), mappers.end(),
                               [this](const EggYalkMapper& each) { return each.element == selectedEgg->value; });
    // An egg without a yolk in the list leaves nothing in the bowl.
    if (mapper == mappers.end())
        return;
    Picture& yolk = Create(mapper->yalkPrefab, container);
    yolk.order += yolks++;
    yolk.object.SetLocalPosition(Vec2(RandomFloat(-halfWidth, halfWidth), RandomFloat(-0.1f, 0.1f)));
    yolk.object.PunchScale(Vec3(0.25f, -0.2f, 0), 0.5f, 5);
}

void BatterIntoBowl::Flavour(Color color)
{
    // Each picture keeps the alpha it has now, so tinting doesn't bring up one that is still
    // invisible.
    for (const auto& batter : batterRenderers)
        batter->TintTo(color.WithAlpha(batter->color.a), 1.7f).Ease(Ease::InOutSine).Delay(1.05f);
    stiringRenderer->color = Lerp(color, Color(), 0.4f).WithAlpha(stiringRenderer->color.a);
}

SCENE_TYPE(BatterIntoBowl)
} // namespace Yumvale::Pancake
