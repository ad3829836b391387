// Stickers on the page, one over the other. They can be moved as long as their panel is open.
#pragma once

#include "toolkit/fingers/carrying.h"

namespace Yumvale::Pad
{
// Shows itself while a sticker is carried, and takes it.
class ColoringGameDustbin : public Component
{
    SCENE(ColoringGameDustbin)
};

class StickerSheet;

class MoveStickerNormal : public Common::Carrying
{
    Ref<StickerSheet> sheet;

    void Created() override;
    void Taken() override;
    bool Used() override;
    void Missed() override;

    SCENE(MoveStickerNormal, FROM(Carrying))
};

// Lies over the page.
class StickerSheet : public Component
{
public:
    void SelectSticker(Sprite sticker); // in the middle, or beside those that lie there
    void PullOut(Sprite sticker);       // under the finger
    void ResetBoard();                  // all of them off
    void BringToFront(MoveStickerNormal& sticker);
    Vec2 OnPage(Vec2 place) const; // the nearest place there; both in its own units

    Ref<ColoringGameDustbin> dustbin;

private:
    Template<MoveStickerNormal> stickerPrefab;
    Ref<Object> hint;      // for who hasn't placed any yet
    Vec2 page{5.4f, 3.9f}; // from the middle to where a sticker still lies on it
    int stickerLayer = 10;

    MoveStickerNormal& Make(Sprite sticker);

    SCENE(StickerSheet, FIELDS(dustbin, stickerPrefab, hint, page), CALLS(SelectSticker, ResetBoard))
};

// On offer in the panel, where a tap selects it: it can be pulled onto the page as well.
class StickerOnOffer : public Component
{
    void WidgetDragBegin(PointerEvent& event) override;

    SCENE(StickerOnOffer)
};
} // namespace Yumvale::Pad
