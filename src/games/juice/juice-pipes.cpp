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

void JuicePipes::Pour(Common::TopPipe& pipe)
{
    constexpr float gulp = 0.3f; // seconds: a tap fills the jar, too
    juice = pipe.waterDropColor;
    flows = gulp;
    LoopCommonSound(Clip::JuicePour);
}

void JuicePipes::Frame()
{
    constexpr float rate = 60; // drops a second
    if (flows <= 0)
        return;
    for (due += rate * FrameTime(); due >= 1; --due)
        LetDropFall();
    flows -= FrameTime();
    if (flows <= 0)
        StopCommonSound(Clip::JuicePour);
}

// A full jar never overflows: the oldest drops, at its bottom, make room for the new ones.
void JuicePipes::LetDropFall()
{
    if (liquid->ChildCount() >= jarful)
        drops->Park(liquid->Child(0));
    Vec3 beside(++poured % 2 ? 0.1f : -0.1f, 0, 0);
    drops->FallingWater(mouth->Position() + beside, juice, {0, -7});
}

SCENE_TYPE(JuicePipes)
} // namespace Yumvale::JuiceMaker
