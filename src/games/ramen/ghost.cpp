/*
 * Makes a picture follow the finger and offers it to whatever it is dropped on. OnDragBegin
 * creates a fresh copy, and Appear sizes it, places it and hands it to the pointer. On use, the
 * copy restores its own choice, tries the drop and destroys itself.
 */
#include "games/ramen/ghost.h"

#include "toolkit/fingers/found-at.h"

namespace Yumvale::Ramen
{
void Ghost::OnDragBegin() { Create(Template(Ref<Ghost>(*this)), object.Parent()).Appear(); }

void Ghost::Appear()
{
    Sprite look = Chosen();
    // Scales the longer side to fit: a 2 by 4 sprite gives 0.25, so in an entry of size 1 it
    // becomes 0.5 by 1.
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
    // Comes before Dropped so that the target reads this copy's choice. Chosen must have gone
    // through Keep, since calling an empty std::function throws.
    chooseAgain();
    bool isTaken = Dropped();
    Vanish();
    return isTaken;
}

bool Ghost::Dropped()
{
    Ref<IDropable> target = FoundIn<IDropable>(root->Get<Picture>()->Bounds());
    if (target)
        target->OnDrop();
    return bool(target);
}

void Ghost::Vanish()
{
    PutDown();
    Destroy(object);
}

SCENE_TYPE(Ghost)
} // namespace Yumvale::Ramen
