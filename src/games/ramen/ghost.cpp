#include "games/ramen/ghost.h"

#include "stage/pointer.h"

namespace Yumvale::Ramen
{
void Ghost::OnDragBegin()
{
    Sprite look = Chosen();
    float part = 1 / std::max(look.Size().x, look.Size().y);
    Vec3 size = sizeWS->value;
    root->Get<Picture>()->sprite = look;
    root->SetScale({size.x * part, size.y * part, size.z});
    root->SetPosition(positionWS->value);
    root->Show();
    Pointer::HandTo(object);
    Raise(dragBeginEvent);
}

void Ghost::Frame()
{
    if (Pointer::Released())
        Raise(dragEndEvent);
}

bool Ghost::Used()
{
    auto hits = HitsInBox(root->Position(), root->Get<Picture>()->sprite.Size() * Vec2(root->WorldScale()));
    Ref<IDropable> target = hits.empty() ? nullptr : On<IDropable>(hits.front());
    if (target)
        target->OnDrop();
    return bool(target);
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
    root->Hide();
}

SCENE_TYPE(Ghost)
} // namespace Yumvale::Ramen
