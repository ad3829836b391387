// The spoon with the sauce: where its bowl goes over the dough, the sauce stays.
#pragma once

#include "toolkit/fingers/carrying.h"
#include "toolkit/painting/rubbed-cover.h"

namespace Yumvale::PizzaMaking
{
class Spoon : public Common::Carrying
{
public:
    void Clink();                                      // it waits
    Routine Spread(Ref<Common::RubbedCover> newSauce); // until there is enough

private:
    Ref<Common::RubbedCover> sauce;
    bool isSpread = false;

    void Taken() override;
    void Dragged() override;
    bool Used() override;
    void Missed() override {}

    void Wait();

    SCENE(Spoon, FROM(Carrying), CALLS(Clink))
};
} // namespace Yumvale::PizzaMaking
