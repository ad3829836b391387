// The oven. Until a design is chosen only its outline is seen.
#pragma once

#include "games/biscuit/panel-items.h"

class Animation;
class SortingGroup;

namespace Yumvale::CreamBiscuits
{
class CreamBiscuitMicroOven : public Component, public IYumvaleObjectFind
{
public:
    void FindYumvaleObjects(const YumvaleItemDragfromUI& design) override;
    bool IsDesigned() const { return !outline->IsShown(); }
    Routine DoorOpen();
    Routine DoorClose();
    void OvenStart();
    void Finish(); // and it waits to be opened
    Routine TakeIn(Ref<Object> tray);
    Routine TrayOut(Ref<Object> tray);

private:
    Ref<Animation> microOvenAnimator;
    std::vector<Ref<Picture>> parts; // that the design changes
    Ref<Object> outline, dropPoint;

    Routine MoveDoor(std::string state);

    SCENE(CreamBiscuitMicroOven, FIELDS(microOvenAnimator, parts, outline, dropPoint))
};
} // namespace Yumvale::CreamBiscuits
