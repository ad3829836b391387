#include "games/juice/juice-pipes.h"

#include "games/juice/juice-maker-jar.h"
#include "stage/scene.h"
#include "toolkit/pouring/rolling-drops.h"

namespace Yumvale::JuiceMaker
{
void JuicePipes::PourInto(JuiceMakerJar& newJar)
{
    jar = newJar;
    drops->SetParentForWaterDrop(jar->liquid);
}

namespace
{
constexpr int enoughDrops = 60;
}

bool JuicePipes::HasPoured() const { return poured >= enoughDrops; }

void JuicePipes::Choose(Common::TopPipe& pipe)
{
    if (pipe.object.IsMoving())
        PlayCommonSoundSpecific(Clip::BottleChange);
}

void JuicePipes::Pour(Common::TopPipe& pipe)
{
    constexpr float gulp = 0.3f; // seconds: a tap fills the jar, too
    if (!jar)
        return; // no jar stands there yet
    juice = pipe.waterDropColor;
    flows = gulp;
    LoopCommonSound(Clip::JuicePour);
}

void JuicePipes::Frame()
{
    constexpr float rate = 60, settles = 2; // drops a second; seconds after the last one
    if (!jar || flows <= -settles)
        return;
    jar->RunOver();
    bool isPouring = flows > 0;
    for (due += isPouring ? rate * FrameTime() : 0; due >= 1; --due)
        LetDropFall((due - 1) / rate); // so long ago: a slow frame leaves no gap
    flows -= FrameTime();
    if (isPouring && flows <= 0)
        StopCommonSound(Clip::JuicePour);
}

void JuicePipes::LetDropFall(float since)
{
    constexpr Vec3 speed(0, -7, 0);
    if (++poured == enoughDrops)
        drops->PlayMobileTiltAnimation(); // there is something to roll
    Vec3 beside(poured % 2 ? 0.1f : -0.1f, 0, 0);
    drops->FallingWater(mouth->Position() + beside + since * speed, juice, speed);
}

SCENE_TYPE(JuicePipes)
} // namespace Yumvale::JuiceMaker
