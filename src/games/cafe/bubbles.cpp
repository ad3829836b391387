/*
 * Swells up to a random size, and counts as gone from the start of its burst, though it is
 * destroyed only once it has faded.
 */
#include "games/cafe/bubbles.h"

namespace Yumvale::DodozedAzer
{
void Bubbles::Created()
{
    Vec3 size = object.Scale() * RandomFloat(0.6f, 1.2f);
    object.SetScale(0);
    object.ScaleTo(size, 0.3f).Ease(Ease::OutBack);
}

void Bubbles::Burst(float seconds)
{
    isBursting = true;
    object.ScaleTo(object.Scale() * 1.4f, seconds);
    Get<Picture>()->FadeTo(0, seconds).Then([this] { Destroy(object); });
}

SCENE_TYPE(Bubbles)
} // namespace Yumvale::DodozedAzer
