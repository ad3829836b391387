/*
 * Dresses all stages of the fruit at once, then shows them one after the other, a cut at a time.
 */
#include "games/cafe/juice-fruit.h"

#include "games/cafe/menu-food.h"

namespace Yumvale::DodozedAzer
{
void FruitForJuice::FindWhichTypeOfFruit(const MenuFood& fruit)
{
    // Stage 0 wears the whole fruit and stage n wears becomes[n - 1], so three stages need two
    // entries.
    for (size_t cut = 0; cut < cuts.size(); ++cut)
        for (const Ref<Picture>& piece : cuts[cut]->GetAllInChildren<Picture>(true))
            piece->sprite = cut == 0 ? fruit.Look() : fruit.becomes.at(cut - 1);
    drops->color = fruit.color;
    object.Show();
}

void FruitForJuice::Cut()
{
    // Ask IsToBeCut first: after the last stage there is no next one, and at throws.
    cuts.at(tapCount)->Hide();
    Ref<Object> pieces = cuts.at(++tapCount);
    pieces->Show();
    pieces->SetScale(0.8f);
    pieces->ScaleTo(1, 0.25f).Ease(Ease::OutBack);
}

SCENE_TYPE(FruitForJuice)
} // namespace Yumvale::DodozedAzer
