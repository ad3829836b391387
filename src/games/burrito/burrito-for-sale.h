// The burrito in its paper, with stickers and a stamp on it.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::Burrito
{
class BurritoUI;

class BurritoForSale : public Component
{
public:
    void SetWrapper(Sprite wraper);
    void SetSticker(Sprite look, Vec2 place);
    void MakeStamp(Sprite look, Vec2 place);
    void DropWrapper(); // nobody eats paper
    bool IsWrapped() const { return wrapper->object.IsShown(); }
    Ref<Picture> Stamp() const; // the next print, unseen until the stamp has come down on it

private:
    Ref<BurritoUI> ui;
    Ref<Picture> wrapper;
    Template<Picture> sticker, print;
    int layerCount = 1; // above the wrapper

    Picture& Stick(const Template<Picture>& original, Sprite look, Vec2 place);

    SCENE(BurritoForSale, FIELDS(ui, wrapper, sticker, print))
};
} // namespace Yumvale::Burrito
