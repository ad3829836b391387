// The fresh noodles on their plate, to be dragged into the pot. A touch on that calls them.
#include "games/ramen/noodle-pot.h"
#include "games/ramen/ramen-elements.h"
#include "toolkit/fingers/carrying.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::Ramen
{
class NoodleDragIntoPotHandler : public Carried
{
private:
    Ref<Picture> noodle;
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;

    void Enabled() override { Tint(*noodle, selectedNoodleBase); }
    void Frame() override;
    bool Used() override;
    void Missed() override;

    LOCAL_SCENE(NoodleDragIntoPotHandler, FROM(Carried), FIELDS(noodle, selectedNoodleBase))
};

void NoodleDragIntoPotHandler::Frame()
{
    Ref<NoodlePot> pot = FindAny<NoodlePot>();
    if (pot && !pot->object.Parent()->IsMoving())
        ComeTo(*pot->object.Parent());
}

bool NoodleDragIntoPotHandler::Used()
{
    Ref<NoodlePot> pot = DroppedNear<NoodlePot>(object);
    if (!pot)
        return false;
    pot->OnNoodleDropped();
    object.Hide();
    return true;
}

void NoodleDragIntoPotHandler::Missed()
{
    Carried::Missed();
    object.CompleteTweens(); // back at once
}
} // namespace Yumvale::Ramen
