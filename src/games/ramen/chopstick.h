// The chopsticks carry the noodles from the bowl to the customer's mouth.
#pragma once

#include "games/ramen/tool.h"

namespace Yumvale::Ramen
{
class CharacterEatingRamen;
class NoodlePickerFormBowl;

class Chopstick : public Tool
{
public:
    void CanTurnOnCollider(bool state) { canBeCarried = state; } // after a bite

private:
    // Whether the noodles hang on them as soon as they touch the bowl, and are eaten where they are let go.
    bool dragChopstickToBowlToCollectNoodle = false;
    Ref<Picture> hangingNoodles;
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;

    void FirstFrame() override { Tint(*hangingNoodles, selectedNoodleBase); }
    void Dragged() override;
    bool Fill() override;
    bool Empty() override;
    Routine PickFrom(Ref<NoodlePickerFormBowl> bowl);
    Routine Feed(Ref<CharacterEatingRamen> customer);
    void ShowNoodles(float seconds);

    SCENE(Chopstick, FROM(Tool), FIELDS(dragChopstickToBowlToCollectNoodle, hangingNoodles, selectedNoodleBase),
          CALLS(CanTurnOnCollider))
};
} // namespace Yumvale::Ramen
