#include "games/juice/juice-pipes.h"

#include "stage/scene.h"
#include "toolkit/pouring/rolling-drops.h"

namespace Yumvale::JuiceMaker
{
void JuicePipes::PourInto(Ref<Object> newLiquid)
{
    liquid = newLiquid;
    drops->SetParentForWaterDrop(liquid);
}

bool JuicePipes::HasPoured() const
{
    constexpr int enough = 60;
    return poured >= enough;
}

void JuicePipes::Choose(Common::TopPipe& pipe)
{
    if (pipe.object.IsMoving())
        PlayCommonSoundSpecific(Clip::BottleChange);
}

// A full jar never overflows: the oldest drops, at its bottom, make room for the new ones.
void JuicePipes::Pour(Common::TopPipe& pipe)
{
    constexpr float rate = 60; // drops a second
    LoopCommonSound(Clip::JuicePour);
    for (due += rate * FrameTime(); due >= 1; --due, ++poured)
    {
        if (liquid->ChildCount() >= jarful)
            drops->Park(liquid->Child(0));
        Vec3 beside(poured % 2 ? 0.1f : -0.1f, 0, 0);
        drops->FallingWater(mouth->Position() + beside, pipe.waterDropColor, {0, -7});
    }
}

void JuicePipes::Stop(Common::TopPipe&) { StopCommonSound(Clip::JuicePour); }

SCENE_TYPE(JuicePipes)
} // namespace Yumvale::JuiceMaker
