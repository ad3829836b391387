// The pipes above the mixer: the one in the middle pours a portion of juice every half second.
#pragma once

#include "stage/animation.h"
#include "toolkit/pouring/pipe-ring.h"

namespace Yumvale::Smoothie
{
class TopPipeController : public Common::PipeRing
{
public:
    Event<Color> OnPipeTouchGot; // a portion of juice

    void EntryTopPipes(Color wished); // with others, and that among them

private:
    Ref<Animation> flow; // of the juice
    Ref<Picture> stream;
    Ref<Particles> dropParticle; // beside it
    Ref<Object> storeTapObj;     // the pipe that was pressed last
    bool isTouchActive = true;   // the next portion may flow

    void Choose(Common::TopPipe& pipe) override;
    void Pour(Common::TopPipe& pipe) override;
    Routine PourPortion(Color color);

    SCENE(TopPipeController, FROM(PipeRing), FIELDS(flow, stream, dropParticle))
};
} // namespace Yumvale::Smoothie
