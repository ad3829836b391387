#include "games/juice/juice-pipes.h"

#include "stage/scene.h"
#include "toolkit/pouring/rolling-drops.h"

namespace Yumvale::JuiceMaker
{
void JuicePipes::PourInto(Ref<Object> liquid) { drops->SetParentForWaterDrop(liquid); }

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
    constexpr float rate = 60; // drops a second
    LoopCommonSound(Clip::JuicePour);
    for (due += rate * FrameTime(); due >= 1; --due, ++poured)
        drops->FallingWater(mouth->Position() + Vec3(RandomFloat(-0.08f, 0.08f), 0, 0), pipe.waterDropColor);
}

void JuicePipes::Stop(Common::TopPipe&) { StopCommonSound(Clip::JuicePour); }

SCENE_TYPE(JuicePipes)
} // namespace Yumvale::JuiceMaker
