// The soup: out of the pot by scoops, and into the bowl.
#pragma once

#include "games/ramen/ramen-elements.h"

class Animation;
class Collider;

namespace Yumvale::Ramen
{
class SoupFromPot : public Component
{
public:
    bool CanScoop() const { return scoopCount < maxScoopCount; }
    bool Scoop(float duration); // false: there is none left

private:
    int maxScoopCount = 3;
    Ref<Object> potWaterBase;            // sinks with each scoop
    std::vector<Ref<Object>> vegetables; // that float on it: each scoop takes its share
    Ref<Collider> scoopCollider;
    Ref<GameEvents> scoopSoupEvent;
    Sound scoopClip;
    int scoopCount = 0;
    Ref<Object> shrinking;

    void FirstFrame() override;
    void TakeVegetables(float duration);

    SCENE(SoupFromPot, FIELDS(maxScoopCount, potWaterBase, vegetables, scoopCollider, scoopSoupEvent, scoopClip))
};

class SoupIntoBowl : public Component
{
public:
    int PourCount() const { return pourCount; }
    int MaxPourCount() const { return maxPourCount; }
    void Pour();

private:
    std::vector<Ref<Picture>> noodleSpriteRenderers, waterSpriteRenderers;
    std::vector<Ref<Picture>> broth, vegetables; // what floated in the pot, and comes into the bowl with the soup
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;
    Ref<SauceElementVariableSO> selectedSauce;
    Ref<Animation> animator;
    int maxPourCount = 3;
    Ref<Collider> pourCollider;
    Ref<GameEvents> pourSoupEvent, lastPourEvent;
    Sound pourSoupClip;
    Responses onSoupPouringCompleted;
    int pourCount = 0;

    void Enabled() override;
    void Fill(float part);
    void BringVegetables();
    void Rest();

    SCENE(SoupIntoBowl, FIELDS(noodleSpriteRenderers, waterSpriteRenderers, broth, vegetables, selectedNoodleBase,
                               selectedSauce, animator, maxPourCount, pourCollider, pourSoupEvent, lastPourEvent,
                               pourSoupClip, onSoupPouringCompleted))
};
} // namespace Yumvale::Ramen
