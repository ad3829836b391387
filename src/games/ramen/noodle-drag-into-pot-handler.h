// The fresh noodles on their plate, to be dragged into the pot.
#pragma once

#include "games/ramen/ramen-elements.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::Ramen
{
class NoodleDragIntoPotHandler : public Carried
{
private:
    Ref<Picture> noodle;
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;

    void Enabled() override { Tint(*noodle, selectedNoodleBase); }
    bool Used() override;

    SCENE(NoodleDragIntoPotHandler, FROM(Carried), FIELDS(noodle, selectedNoodleBase))
};
} // namespace Yumvale::Ramen
