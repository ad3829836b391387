/*
 * Counts how long the place has been empty and then lets a random thing grow there.
 */
#include "toolkit/fingers/refill.h"

#include "stage/scene.h"
#include "toolkit/sounds/game-sounds.h"

namespace Common
{
void Refill::Frame()
{
    emptyFor = now ? 0 : emptyFor + FrameTime();
    if (emptyFor <= pause)
        return;
    std::vector<Template<Held>> others = things;
    // This place is among them, so its own last thing is left out too; if none remains, the whole
    // list counts again.
    for (const Ref<Refill>& place : FindAll<Refill>())
        std::erase(others, place->last);
    last = OneOf(others.empty() ? things : others);
    now = Create(last, object.Position(), object);
    Vec3 size = now->object.Scale();
    now->object.SetScale(0);
    now->object.ScaleTo(size, 0.5f).Ease(Ease::OutBack);
    if (grows)
        PlayWithOthers(grows, false, 0);
}

SCENE_TYPE(Refill)
} // namespace Common
