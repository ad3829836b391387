/*
 * Turns the share of time that has passed into the share of the way to go. Eased picks the formula
 * of a kind of curve and plays it forwards, from behind or half of each, so that one formula for
 * each kind is enough.
 */
#include "stage/tween.h"

namespace
{
constexpr float pi = 3.14159265f;

float Bounce(float t)
{
    // All four arcs have this steepness and meet their neighbours at 1: the first gets there at 1
    // / 2.75, since 7.5625 is 2.75 squared.
    constexpr float steepness = 7.5625f;
    if (t < 1 / 2.75f)
        return steepness * t * t;
    if (t < 2 / 2.75f)
        return steepness * (t - 1.5f / 2.75f) * (t - 1.5f / 2.75f) + 0.75f;
    if (t < 2.5f / 2.75f)
        return steepness * (t - 2.25f / 2.75f) * (t - 2.25f / 2.75f) + 0.9375f;
    return steepness * (t - 2.625f / 2.75f) * (t - 2.625f / 2.75f) + 0.984375f;
}

// The "In" of each kind; "Out" is the same from behind, "InOut" half of each.
float In(Ease in, float t, float overshoot)
{
    switch (in)
    {
    case Ease::InSine: return 1 - std::cos(t * pi / 2);
    case Ease::InQuad: return t * t;
    case Ease::InCubic: return t * t * t;
    case Ease::InQuart: return t * t * t * t;
    case Ease::InQuint: return t * t * t * t * t;
    case Ease::InExpo: return std::exp2(10 * (t - 1));
    case Ease::InCirc: return 1 - std::sqrt(1 - t * t);
    case Ease::InBack: return t * t * ((overshoot + 1) * t - overshoot);
    case Ease::InElastic: return -std::exp2(10 * (t - 1)) * std::sin((t * 10 - 10.75f) * 2 * pi / 3);
    case Ease::InBounce: return 1 - Bounce(1 - t);
    default: return t;
    }
}
} // namespace

float Eased(Ease ease, float part, float overshoot)
{
    if (ease == Ease::Linear || part <= 0 || part >= 1)
        return std::clamp(part, 0.f, 1.f);
    // Counts on the enum listing each kind as In, Out, InOut from InSine on. An index of 4 leaves
    // 1, so the In at index 3 is played from behind.
    int index = int(ease) - int(Ease::InSine);
    Ease in = Ease(int(ease) - index % 3);
    switch (index % 3)
    {
    case 0: return In(in, part, overshoot);
    case 1: return 1 - In(in, 1 - part, overshoot);
    default: return part < 0.5f ? In(in, 2 * part, overshoot) / 2 : 1 - In(in, 2 - 2 * part, overshoot) / 2;
    }
}
