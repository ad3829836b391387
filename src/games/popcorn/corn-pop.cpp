#include "games/popcorn/corn-pop.h"

#include "games/popcorn/clip.h"
#include "stage/drawing.h"
#include "stage/physics.h"
#include "stage/pointer.h"
#include "toolkit/hints/patient-hand.h"

namespace Yumvale::Popcorn
{
void CornPop::Pressed()
{
    if (!isPopped)
        Pop(), SetOffNeighbours();
    else if (!object.IsMoving())
        object.ShakePosition({0.2f, 0.2f, 0}, 0.4f);
}

void CornPop::PointerOver()
{
    if (!isPopped && Pointer::Held())
        Pop();
}

void CornPop::SetOffNeighbours()
{
    constexpr float reach = 0.7f;
    int jolted = 2;
    for (const Hit& hit : HitsInCircle(Vec2(object.Position()), reach))
        if (Ref<CornPop> other = hit.Owner().Get<CornPop>(); other && !other->isPopped && jolted-- > 0)
            other->After(0.15f * float(2 - jolted),
                         [other]
                         {
                             if (!other->isPopped)
                                 other->Pop();
                         });
}

void CornPop::Pop()
{
    isPopped = true;
    Common::GoesWell();
    Get<Picture>()->sprite = OneOf(randomPopCornSprite);
    object.SetScale(1);
    object.PunchScale(Vec3(0.3f), 0.3f);
    object.PunchPosition({RandomFloat(-0.3f, 0.3f), 0.5f, 0}, 0.4f);
    PlayCommonSoundSpecific(Clip::CornPops, true);
}

Routine CornPop::Rattle()
{
    while (!isPopped)
    {
        co_await object.PunchPosition({RandomFloat(-0.05f, 0.05f), 0.12f, 0}, 0.3f);
        co_await Seconds(RandomFloat(0.3f, 3));
    }
}

SCENE_TYPE(CornPop)
} // namespace Yumvale::Popcorn
