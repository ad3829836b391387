/*
 * Deals the ring until a wished colour is in it, and turns a held finger into separate portions of
 * juice. Pour may be called again and again; isTouchActive lets one portion run at a time, and
 * each is announced through OnPipeTouchGot after half a second.
 */
#include "games/smoothie/top-pipe-controller.h"

#include "games/smoothie/clip.h"
#include "services/sound-manager.h"

using Common::TopPipe;
using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::Smoothie
{
void TopPipeController::EntryTopPipes(Color wished)
{
    constexpr int enough = 100; // deals: no pipe may have that colour
    for (int deal = 0; deal < enough && !PipeWith(wished); ++deal)
        PipeRing::EntryTopPipes();
}

// Whatever poured before stops.
void TopPipeController::Choose(TopPipe& pipe)
{
    // Pressing the same pipe again must not cut off its own stream.
    if (storeTapObj == Ref<Object>(pipe.object))
        return;
    storeTapObj = pipe.object;
    SoundManager::instance->StopAllSfx();
    flow->Play("None");
    dropParticle->Clear();
    PlayCommonSoundSpecific(Clip::PipeChosen);
}

void TopPipeController::Pour(TopPipe& pipe)
{
    // Reads the flag and clears it in one go, so further calls do nothing until PourPortion sets
    // it again.
    if (std::exchange(isTouchActive, false))
        PourPortion(pipe.waterDropColor);
}

Routine TopPipeController::PourPortion(Color color)
{
    PlayCommonSoundSpecific(Clip::PipePours);
    stream->color = dropParticle->color = color;
    if (!flow->IsPlaying("Flow"))
        flow->Play("Flow");
    dropParticle->Play();
    co_await Seconds(0.5f);
    isTouchActive = true;
    OnPipeTouchGot(color);
    co_await NextFrame(); // a finger that is still there pours on
    // If the flag is still set a frame later, no new portion has begun, and the stream may end.
    if (isTouchActive && flow->IsPlaying("Flow"))
        flow->Play("End");
}

SCENE_TYPE(TopPipeController)
} // namespace Yumvale::Smoothie
