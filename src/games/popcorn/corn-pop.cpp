#include "games/popcorn/corn-pop.h"

#include "games/popcorn/clip.h"
#include "stage/drawing.h"
#include "stage/pointer.h"
#include "toolkit/hints/patient-hand.h"

namespace Yumvale::Popcorn
{
void CornPop::Pressed()
{
    if (!isPopped)
        Pop();
    else if (!object.IsMoving())
        object.ShakePosition({0.2f, 0.2f, 0}, 0.4f);
}

void CornPop::PointerOver()
{
    if (!isPopped && Pointer::Held())
        Pop();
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
