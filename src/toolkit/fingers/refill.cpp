#include "toolkit/fingers/refill.h"

#include "toolkit/sounds/game-sounds.h"

namespace Common
{
void Refill::Frame()
{
    if (now)
        return;
    size_t next = size_t(RandomInt(0, int(things.size())));
    if (next == last)
        next = (next + 1) % things.size();
    now = Create(things.at(next), object.Position(), object);
    last = next;
    Vec3 size = now->object.Scale();
    now->object.SetScale(0);
    now->object.ScaleTo(size, 0.5f).Ease(Ease::OutBack);
    if (grows)
        PlayWithOthers(grows, false, 0);
}

void Refill::Exchange()
{
    if (!now || now->IsHeld() || now->IsWaiting())
        return;
    now->Get<Collider>()->SwitchOff();
    now->object.ScaleTo(0, 0.2f).Then([leaves = now] { Destroy(leaves->object); });
}

SCENE_TYPE(Refill)
} // namespace Common
