// The soup in the pot as it is seasoned: it shows grains, and takes the colour of the sauce.
#pragma once

#include "games/ramen/ramen-elements.h"

class Animation;

namespace Yumvale::Ramen
{
class SaltAndPaper;
class Sauce;

class SprinkleCollector : public Component
{
public:
    void AddSalt(const SaltAndPaper& shaker);
    void RemoveSalt(); // that of the last shaker
    void Choose(Ref<SauceElement> sauce) { selectedSauce->value = std::move(sauce); }
    void AddSauce(const Sauce& bottle);

private:
    Ref<Animation> animator;
    Ref<SauceElementVariableSO> selectedSauce;
    std::vector<Ref<Picture>> spriteRenderers;
    std::vector<Ref<Particles>> particleSystems;
    std::vector<Ref<Picture>> veggies; // dive under the first sauce, and come up in its colour
    Ref<GameEvents> sauceAddedEvent;
    std::vector<Ref<Object>> saltParticlesParent; // one for each patch of grains

    std::vector<std::vector<Ref<Picture>>> saltParticles;
    int saltParticlesIndex = 0; // the next patch
    bool hasSauceAdded = false;

    void Created() override;
    void Dive();

    SCENE(SprinkleCollector, FIELDS(animator, selectedSauce, spriteRenderers, particleSystems, veggies, sauceAddedEvent,
                                    saltParticlesParent))
};
} // namespace Yumvale::Ramen
