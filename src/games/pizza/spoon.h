// The spoon with the sauce: where its bowl goes over the dough, the sauce stays.
#pragma once

#include "toolkit/painting/spreading-tool.h"

namespace Yumvale::PizzaMaking
{
class Spoon : public Common::SpreadingTool
{
public:
    void Clink(); // it waits

    SCENE(Spoon, FROM(SpreadingTool), CALLS(Clink))
};
} // namespace Yumvale::PizzaMaking
