/*
 * Shows dough and stamp on one place of the board and passes colour and design on to its biscuit
 * on the tray, so that the two stay alike. The two flags tell others how far this place has come.
 */
#include "games/biscuit/cream-biscuit-dough.h"

#include "games/biscuit/clip.h"
#include "games/biscuit/cream-buiscuits-tray.h"

namespace Yumvale::CreamBiscuits
{
void CreamBiscuitDough::FindYumvaleObjects(const YumvaleItemDragfromUI& dough)
{
    Color color = dough.object.GetInChildren<Picture>()->color;
    dotline->object.Hide();
    doughChild->color = color;
    doughChild->object.Show();
    // Dough may land here again while the last punch still runs; finishing that first keeps the
    // scale from starting out bent.
    doughChild->object.CompleteTweens();
    doughChild->object.PunchScale({0.12f, -0.12f, 0}, 0.6f);
    onTray->SetBiscuitColor(color, 0);
    isDoughPlaced = true;
    PlayCommonSoundSpecific(Clip::DoughPlace, true);
}

void CreamBiscuitDough::Stamp(const Sprite& design)
{
    stampDiceSprite->sprite = design;
    stampDiceSprite->object.Show();
    object.CompleteTweens();
    object.PunchScale({0.1f, 0.1f, 0}, 0.3f, 2);
    onTray->SetDesign(design);
    isStampPlace = true;
    PlayCommonSoundSpecific(Clip::DicePlace, true);
}

SCENE_TYPE(CreamBiscuitDough)
} // namespace Yumvale::CreamBiscuits
