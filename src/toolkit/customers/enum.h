// What the customer games call their things.
#pragma once

namespace Common
{
// clang-format off
struct ENUM
{
    enum class Character { Other, Tobble, Kip, Zib, Oru, Taz, Nolla, Platypus, Raccoon, Cat, Fox, Mother, Fizzwick };
    enum class CharacterType { Other, Male, Female };

    // Many are names of states, which games play by those: customer->Play("Happy"). Not every state stands here.
    enum class AnimationName
    {
        None, Idle, Sad, Look, Walk, Reaction, Effect, Angry, Funny, Happy, Happy1, Happy2, Turn, Eating, EatingBad,
        EatingDisgust, EatingDisgustHold, Shake, Rotation, RotationEnd, Thought, Disgust, Burp, Run, Run1,
        SuperSpinStart, SuperSpinStop, Tap, Dance, Entry, Open, Close, CloseIdle, OpenIdle, HandUp, HandUpIdle,
        EatSpicy, Drink, OpenMove, CloseCover, IceCream, Sauce, Curd, Blending, Pour, Melt,
        Mixer_Smoothie_Close_With_Cap
    };

    enum class Direction { Left, Right, Up, Down, All, Hide };
    enum class Item { Other, Bread, Chopboard, Knif, Fridge, Bucket, Bowl, Item };
    enum class Sequence { First, Second, Third, Fourth, Fifth, Sixth, Seventh, Eighth, Nineth, Tenth };
    enum class Number { One, Two, Three, Four, Five, Six, Seven, Eight, Nine, Ten };
    enum class Button { Back, Next, Hint, Hint1, Hint2, Hint3, Hint4, Hint5 };
    enum class Shape { None, Star, Oval, Heart, Bear_Head, Pentagon, Flower, Heptagon, Mouse_Head, Circle };
    enum class Color { None, Blue, Yellow, Pink, Vanilla, White };
};
// clang-format on
} // namespace Common
