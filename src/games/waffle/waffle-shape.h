// The plates of one shape, and how its waffles look.
#pragma once

#include "games/waffle/clip.h"

namespace Yumvale::Waffle
{
struct WaffleShape
{
    struct WaffleColor
    {
        ENUM::Color colorType = ENUM::Color::None; // White: the jam on it, which takes its colour in the game
        Sprite waffleSprite, frontSprite;          // lying, and seen from the front
        Color tint;                                // of the dough in both: one picture serves all flavours

        RECORD(WaffleColor, FIELDS(colorType, waffleSprite, frontSprite, tint))
    };

    ENUM::Shape shape = ENUM::Shape::None;
    std::vector<WaffleColor> waffles;
    Sprite upper, lower, batter; // in the maker

    RECORD(WaffleShape, FIELDS(shape, waffles, upper, lower, batter))
};

// What is served: lying, its jam, seen from the front.
struct BakedWaffle
{
    Sprite side, jam, front;
    Sprite Cover() const; // so much of the front as the jam is to cover
};
BakedWaffle Baked(const std::vector<WaffleShape>& shapes, ENUM::Shape shape, ENUM::Color color);
} // namespace Yumvale::Waffle
