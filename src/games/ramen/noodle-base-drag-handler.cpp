// Carries a dough from the list to the noodle machine.
#include "games/ramen/ramen-elements.h"
#include "stage/pointer.h"
#include "toolkit/fingers/ghost.h"

namespace Yumvale::Ramen
{
class NoodleBaseDragHandler : public Ghost
{
public:
    void OnDragBegin();

private:
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;
    Ref<Vector3VariableSO> noodleBaseUIPositionWS, noodleBaseUISizeWS; // where it was pulled out
    Ref<Picture> ghostNoodleBaseRenderer;
    Ref<GameEvents> dragEndEvent;

    void Frame() override;
    bool Used() override;

    LOCAL_SCENE(NoodleBaseDragHandler, FROM(Ghost),
                FIELDS(selectedNoodleBase, noodleBaseUIPositionWS, noodleBaseUISizeWS, ghostNoodleBaseRenderer,
                       dragEndEvent),
                CALLS(OnDragBegin))
};

void NoodleBaseDragHandler::OnDragBegin()
{
    TakeOut(*ghostNoodleBaseRenderer, selectedNoodleBase->value->sprite, noodleBaseUIPositionWS->value,
            noodleBaseUISizeWS->value);
}

bool NoodleBaseDragHandler::Used()
{
    Ref<IDropable> target = On<IDropable>(FirstUnder());
    if (target)
        target->OnDrop();
    return bool(target);
}

void NoodleBaseDragHandler::Frame()
{
    if (Pointer::Released())
        Raise(dragEndEvent);
}
} // namespace Yumvale::Ramen
