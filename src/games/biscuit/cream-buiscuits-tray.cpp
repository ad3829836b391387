/*
 * Puts designs on the flat biscuits and browns them within a second.
 */
#include "games/biscuit/cream-buiscuits-tray.h"

namespace Yumvale::CreamBiscuits
{
void FlatCreamBiscuit::SetDesign(Sprite sprite)
{
    design->sprite = std::move(sprite);
    design->object.Show();
}

void CreamBuiscuitsTray::ChangeColorToBrown()
{
    // With doughShows at 0.25, a quarter of the dough's colour remains.
    for (const Ref<FlatCreamBiscuit>& biscuit : allBiscuitonPlate)
        biscuit->SetBiscuitColor(Lerp(biscuitColor, biscuit->GetBiscuitColor(), doughShows), 1);
}

SCENE_TYPE(FlatCreamBiscuit)
SCENE_TYPE(CreamBuiscuitsTray)
} // namespace Yumvale::CreamBiscuits
