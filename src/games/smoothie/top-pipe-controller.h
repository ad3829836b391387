// The pipes above the mixer: the one in the middle pours a portion of juice every half second.
#pragma once

#include "games/smoothie/smoothie-assets.h"
#include "toolkit/pouring/pipe-ring.h"

namespace Yumvale::Smoothie
{
class TopPipeController : public Common::PipeRing
{
public:
    static inline Ref<TopPipeController> instance;
    static inline Event<> OnPipeTouch;         // the first time that one pours
    static inline Event<Color> OnPipeTouchGot; // a portion of juice

private:
    Ref<Particles> dropParticle;
    Ref<Object> storeTapObj;   // the pipe that was pressed last
    bool isHandShow = false;   // one has poured
    bool isTouchActive = true; // the next portion may flow

    void Created() override;
    void Choose(Common::TopPipe& pipe) override;
    void Pour(Common::TopPipe& pipe) override;

    Routine PourPortion(Color color);
    void DropLiquid(Color color);
    void StopDropLiquid();

    SCENE(TopPipeController, FROM(PipeRing), FIELDS(dropParticle))
};
} // namespace Yumvale::Smoothie
