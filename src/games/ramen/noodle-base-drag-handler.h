// Carries a dough from the list to the noodle machine.
#pragma once

#include "games/ramen/ramen-elements.h"

namespace Yumvale::Ramen
{
class NoodleBaseDragHandler : public Component
{
public:
    void OnDragBegin();

private:
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;
    Ref<Vector3VariableSO> noodleBaseUIPositionWS, noodleBaseUISizeWS; // where it was pulled out
    Ref<Picture> ghostNoodleBaseRenderer;
    Ref<GameEvents> dragEndEvent;
    Vec3 selectionOffset{0}; // from the finger to the middle of the dough
    bool isDraging = false;

    void FirstFrame() override { ghostNoodleBaseRenderer->object.Hide(); }
    void Frame() override;
    void Drop();

    SCENE(NoodleBaseDragHandler,
          FIELDS(selectedNoodleBase, noodleBaseUIPositionWS, noodleBaseUISizeWS, ghostNoodleBaseRenderer, dragEndEvent),
          CALLS(OnDragBegin))
};
} // namespace Yumvale::Ramen
