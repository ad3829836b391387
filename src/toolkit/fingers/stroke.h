// What a tool does by itself where a tap has taken it, before it is let go there.
#pragma once

#include "stage/basics.h"

namespace Common
{
struct Stroke
{
    float seconds = 0;                  // none: a mere thing
    std::function<Vec2(float part)> at; // of them is over: from its goal

    static Stroke Shaken(float seconds, Vec2 from)
    {
        constexpr float strokes = 3, height = 0.5f;
        return {seconds,
                [=](float part) { return from + Vec2(0, height * std::sin(6.28f * strokes * seconds * part)); }};
    }
    // To and fro, from the upper edge to the lower one.
    static Stroke Rubbed(float seconds, Vec2 half, float times, Vec2 from = {0, 0})
    {
        return {seconds, [=](float part) { return from + half * Vec2(std::sin(6.28f * times * part), 1 - 2 * part); }};
    }
};
} // namespace Common
