/*
 * Hangs a picture on the finger in place of a list entry; a release puts it down and hides it
 * again, unless it still waits.
 */
#include "toolkit/fingers/ghost.h"

#include "stage/drawing.h"
#include "stage/pointer.h"

namespace Common
{
void Ghost::TakeOut(Picture& ghost, const Sprite& sprite, Vec3 place, Vec3 size)
{
    Vec2 sides = sprite.Size();
    // The longer side fills the size and the proportions stay: a sprite of 4 by 2 shown at size 1
    // becomes 1 by 0.5.
    float part = 1 / std::max(sides.x, sides.y);
    ghost.sprite = sprite;
    root = ghost.object;
    root->SetScale({size.x * part, size.y * part, size.z});
    root->SetPosition(place);
    root->Show();
    Pointer::HandTo(object);
}

Hit Ghost::FirstUnder() const
{
    Vec2 size = root->Get<Picture>()->sprite.Size() * Vec2(root->WorldScale());
    auto hits = HitsInBox(root->Position(), size);
    return hits.empty() ? Hit() : hits.front();
}

void Ghost::Released()
{
    Carrying::Released();
    if (!IsWaiting())
        Vanish();
}

void Ghost::Vanish()
{
    PutDown();
    if (root)
        root->Hide();
}

SCENE_TYPE(Ghost)
} // namespace Common
