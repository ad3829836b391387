/*
 * Moves the soup in counted steps. SoupFromPot shrinks the water and removes vegetables with each
 * scoop; SoupIntoBowl raises the level and shows vegetables with each pour. Each class keeps its
 * own count, and neither calls the other. The bowl's fill animation stands still at speed 0, and a
 * tween sets its position.
 */
#include "games/ramen/soup.h"

#include "stage/animation.h"
#include "stage/physics.h"

namespace Yumvale::Ramen
{
// ---- Out of the pot ----

void SoupFromPot::FirstFrame()
{
    shrinking = CreateObject("New", potWaterBase->Parent()); // so that it shrinks around the middle of the pot
    potWaterBase->SetParent(shrinking, false);
}

bool SoupFromPot::Scoop(float duration)
{
    constexpr std::array levels{0.9f, 0.8f, 0.7f};
    if (!CanScoop())
        return false;
    // Scoops beyond the third leave the size as it is.
    if (size_t(scoopCount) < levels.size())
        shrinking->ScaleTo(levels[size_t(scoopCount)], duration).Ease(Ease::OutSine);
    TakeVegetables(duration);
    PlayVaried(scoopClip);
    ++scoopCount;
    // Needs the raised count, so that the last scoop switches the collider off.
    scoopCollider->SwitchOn(CanScoop());
    Raise(scoopSoupEvent);
    return true;
}

void SoupFromPot::TakeVegetables(float duration)
{
    // Divides what is left by the scoops that are left, so the last one takes the rest: 7
    // vegetables go as 2, 2 and 3. It must run before scoopCount rises, or the last scoop would
    // divide by zero.
    for (size_t share = vegetables.size() / size_t(maxScoopCount - scoopCount); share > 0; --share)
    {
        vegetables.back()->ScaleTo(0, duration);
        vegetables.pop_back();
    }
}

// ---- Into the bowl ----

void SoupIntoBowl::Enabled()
{
    Tint(noodleSpriteRenderers, selectedNoodleBase);
    Tint(waterSpriteRenderers, selectedSauce);
    animator->speed = 0; // each pour moves it on
    Fill(0);
}

void SoupIntoBowl::Fill(float part) { animator->Play("Bowl_Soup_Fill", part); }

void SoupIntoBowl::Pour()
{
    constexpr std::array levels{0.f, 0.3f, 0.5f, 1.f};
    if (pourCount >= maxPourCount)
        return;
    // The first pour runs from 0 to 0.3, the second from 0.3 to 0.5, the third from 0.5 to 1.
    size_t next = std::min(size_t(pourCount) + 1, levels.size() - 1);
    Tween filling = TweenValue(this, levels[next - 1], levels[next], animator->Length("Bowl_Soup_Fill"),
                               [this](float part) { Fill(part); });
    if (++pourCount == maxPourCount)
    {
        pourCollider->SwitchOff();
        filling.Then([this] { Rest(); });
        AfterReal(1.75f, [this] { onSoupPouringCompleted(); });
    }
    BringVegetables();
    PlayVaried(pourSoupClip);
    Raise(pourSoupEvent);
    if (pourCount == maxPourCount)
        Raise(lastPourEvent);
}

void SoupIntoBowl::BringVegetables()
{
    // pourCount has already been raised here. With 6 vegetables and 3 pours, the second pour shows
    // numbers 2 and 3.
    size_t each = vegetables.size() / size_t(maxPourCount), first = size_t(pourCount - 1) * each;
    for (size_t i = first; i < first + each; ++i)
    {
        Object& vegetable = vegetables.at(i)->object;
        vegetables.at(i)->sprite = InTurn(broth, i)->sprite;
        vegetable.Show();
        // Read before the scale is set to 0, as the tween has to grow back to it.
        Vec3 size = vegetable.Scale();
        vegetable.SetScale(0);
        vegetable.ScaleTo(size, 0.3f).Delay(0.6f).Ease(Ease::OutBack); // with the stream
    }
}

void SoupIntoBowl::Rest()
{
    // Enabled set the speed to 0, and the idle animation would stand still with it.
    animator->speed = 1;
    animator->Play("Bowl_Soup_Idle");
}

SCENE_TYPE(SoupFromPot)
SCENE_TYPE(SoupIntoBowl)
} // namespace Yumvale::Ramen
