// What the sandwich game is made with: breads, foods and sounds.
#pragma once

#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Sandwich
{
using Common::PlayCommonSound;
using Common::Voice;

struct BreadSprite
{
    std::vector<Sprite> bread; // the loaf, the slice that is cut second, the slice that is cut first

    const Sprite& Slice() const { return bread.at(2); }

    RECORD(BreadSprite, FIELDS(bread))
};

struct FridgeItems
{
    Sprite org, slice, layer; // whole, cut (if it goes under the knife), and as it lies in a sandwich

    RECORD(FridgeItems, FIELDS(org, slice, layer))
};

enum class Clip
{
    Music,
    Tap,
    Knife,
    Move,
    Miss,
    SliceInBowl,
    FridgeTapped,
    FridgeBumped,
    Spin,
    Caught
};
} // namespace Yumvale::Sandwich
