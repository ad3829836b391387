// Carries the wished foods from the fridge to the chopping board.
#pragma once

#include "games/sandwich/sandwich-assets.h"
#include "stage/drawing.h"

namespace Yumvale::Sandwich
{
class SandwichChopboard;
class SandwichItem;

class SandwichBucket : public Component
{
public:
    Event<ENUM::Item, Ref<Object>> ThrowResponse; // full, or a food on the board was tapped

    void KeepIt(Ref<SandwichItem> item);
    void MoveToChopBoard(Ref<SandwichChopboard> chopBoard); // the next one, those to cut first

private:
    std::vector<Ref<Picture>> items; // its places: only where they are and their orders count
    std::vector<Ref<SandwichItem>> storeItem;
    int itemIndex = 0; // the next place to fill, later the next food to hand out

    void Created() override;
    void FirstFrame() override;
    void GetResponse(bool isEnabled, Ref<SandwichItem> obj);

    SCENE(SandwichBucket, FIELDS(items))
};
} // namespace Yumvale::Sandwich
