/*
 * Shows in the pot what the seasonings do. Patches of grains are used in turn, with
 * saltParticlesIndex pointing at the next one, and a sauce tints soup and steam over two seconds.
 * Only the first sauce also makes the vegetables dive.
 */
#include "games/ramen/sprinkle-collector.h"

#include "games/ramen/salt-and-paper.h"
#include "games/ramen/sauce.h"
#include "stage/animation.h"

namespace Yumvale::Ramen
{
void SprinkleCollector::Created()
{
    for (const auto& patch : saltParticlesParent)
        saltParticles.push_back(patch->GetAllInChildren<Picture>());
}

void SprinkleCollector::AddSalt(const SaltAndPaper& shaker)
{
    // Three patches are used as 0, 1, 2, 0. There has to be at least one, as at() throws on an
    // empty list.
    auto& patch = saltParticles.at(size_t(saltParticlesIndex));
    saltParticlesIndex = (saltParticlesIndex + 1) % int(saltParticles.size());
    if (!patch.empty())
        patch.front()->object.Parent()->Show();
    for (const auto& grain : patch)
    {
        grain->color = shaker.color.WithAlpha(0);
        grain->FadeTo(1, 1).Ease(Ease::InOutSine);
    }
}

void SprinkleCollector::RemoveSalt()
{
    if (saltParticles.empty())
        return;
    // The index is already one ahead: of three patches, 1 means patch 0, and 0 wraps round to
    // patch 2. It isn't moved back here.
    size_t last = saltParticlesIndex > 0 ? size_t(saltParticlesIndex) - 1 : saltParticles.size() - 1;
    for (const auto& grain : saltParticles[last])
        grain->FadeTo(0, 1).Ease(Ease::InOutSine);
}

void SprinkleCollector::AddSauce(const Sauce& bottle)
{
    if (!std::exchange(hasSauceAdded, true))
        Dive();
    Color color = bottle.element->color;
    // Each picture keeps its own alpha, so only the hue changes.
    for (const auto& soup : spriteRenderers)
        soup->TintTo(color.WithAlpha(soup->color.a), 2).Ease(Ease::InOutSine);
    for (const auto& steam : particleSystems)
        steam->TintTo(color.WithAlpha(steam->color.a), 2).Ease(Ease::Linear);
    Raise(sauceAddedEvent);
}

void SprinkleCollector::Dive()
{
    // The callback holds its own copy of the reference, as it runs long after the loop.
    for (const auto& vegetable : veggies)
        vegetable->FadeTo(0.4f, 1)
            .Ease(Ease::InSine)
            .Then([vegetable] { vegetable->FadeTo(1, 1).Ease(Ease::OutSine); });
    animator->Play("Soup_Pot_Color_Change");
}

SCENE_TYPE(SprinkleCollector)
} // namespace Yumvale::Ramen
