// What the sandwich game is made with: breads, foods and sounds.
#pragma once

#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Sandwich
{
using Common::ENUM;
using Common::PlayCommonSound;
using Common::Voice;

struct BreadSprite
{
    std::vector<Sprite> bread; // the loaf, the slice that is cut second, the slice that is cut first

    RECORD(BreadSprite, FIELDS(bread))
};

struct FridgeItems
{
    int id = 0;
    bool isSlice = false;     // goes under the knife
    Sprite org, slice, layer; // whole, cut, and as it lies in a sandwich

    RECORD(FridgeItems, FIELDS(id, isSlice, org, slice, layer))
};

enum class Clip
{
    Music,
    Tap,
    Bubble,
    Knife,
    Move,
    Miss,
    SliceInBowl,
    FridgeTapped,
    FridgeBumped,
    Spin,
    Bite,
    Caught
};
} // namespace Yumvale::Sandwich
