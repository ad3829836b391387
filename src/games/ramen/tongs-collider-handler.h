// The tongs: they take a portion of noodles out of the pot and drop it into the bowl.
#pragma once

#include "games/ramen/tool.h"

class Animation;

namespace Yumvale::Ramen
{
class NoodleBoilerPot;
class NoodleCollectorBowl;

class TongsColliderHandler : public Tool
{
private:
    Ref<Animation> animator;
    Ref<Picture> ghostPickedNoodle; // between the tips
    Ref<Object> waterDroplet;
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;

    void Created() override { waterDroplet->Hide(); }
    bool Fill() override;
    bool Empty() override;
    Routine TakeFrom(Ref<NoodleBoilerPot> pot);
    Routine DropInto(Ref<NoodleCollectorBowl> bowl);

    SCENE(TongsColliderHandler, FROM(Tool), FIELDS(animator, ghostPickedNoodle, waterDroplet, selectedNoodleBase))
};
} // namespace Yumvale::Ramen
