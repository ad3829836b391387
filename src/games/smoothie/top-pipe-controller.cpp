#include "games/smoothie/top-pipe-controller.h"

#include "services/sound-manager.h"

using Common::TopPipe;
using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::Smoothie
{
void TopPipeController::Created()
{
    instance = this;
    StopDropLiquid();
}

// Whatever poured before stops.
void TopPipeController::Choose(TopPipe& pipe)
{
    if (storeTapObj == Ref<Object>(pipe.object))
        return;
    storeTapObj = pipe.object;
    SoundManager::instance->StopAllSfx();
    StopDropLiquid();
    PlayCommonSoundSpecific(Clip::PipeChosen);
}

void TopPipeController::Pour(TopPipe& pipe)
{
    if (std::exchange(isTouchActive, false))
        PourPortion(pipe.waterDropColor);
}

Routine TopPipeController::PourPortion(Color color)
{
    PlayCommonSoundSpecific(Clip::PipePours);
    DropLiquid(color);
    co_await Seconds(0.5f);
    isTouchActive = true;
    OnPipeTouchGot(color);
    if (!std::exchange(isHandShow, true))
        OnPipeTouch();
}

void TopPipeController::DropLiquid(Color color)
{
    dropParticle->color = color;
    dropParticle->Play();
}

void TopPipeController::StopDropLiquid()
{
    dropParticle->Stop();
    dropParticle->Clear();
}

SCENE_TYPE(TopPipeController)
} // namespace Yumvale::Smoothie
