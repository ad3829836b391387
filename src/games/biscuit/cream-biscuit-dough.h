// A place on the pastry board: it takes dough of any colour, and then the stamp. On the tray lies the same biscuit.
#pragma once

#include "games/biscuit/panel-items.h"

namespace Yumvale::CreamBiscuits
{
class FlatCreamBiscuit;

class CreamBiscuitDough : public Component, public IYumvaleObjectFind
{
public:
    bool isDoughPlaced = false, isStampPlace = false;

    void FindYumvaleObjects(const YumvaleItemDragfromUI& dough) override;
    void Stamp(const Sprite& design);
    const Sprite& GetDesignSprites() const { return stampDiceSprite->sprite; }
    Color GetDoughColor() const { return doughChild->color; }

private:
    Ref<Picture> dotline, doughChild, stampDiceSprite;
    Ref<FlatCreamBiscuit> onTray;

    SCENE(CreamBiscuitDough, FIELDS(dotline, doughChild, stampDiceSprite, onTray))
};
} // namespace Yumvale::CreamBiscuits
