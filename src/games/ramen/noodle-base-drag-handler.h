// Carries a dough from the list to the noodle machine.
#pragma once

#include "games/ramen/ramen-elements.h"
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

    SCENE(NoodleBaseDragHandler, FROM(Ghost),
          FIELDS(selectedNoodleBase, noodleBaseUIPositionWS, noodleBaseUISizeWS, ghostNoodleBaseRenderer, dragEndEvent),
          CALLS(OnDragBegin))
};
} // namespace Yumvale::Ramen
