// A picture that goes with the finger in the place of what was pulled out of a list.
#pragma once

#include "games/ramen/ramen-elements.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::Ramen
{
class Ghost : public Carrying
{
public:
    void OnDragBegin(); // shows it there, as large as the entry was

protected:
    virtual Sprite Chosen() const = 0; // in the list

    void Frame() override;
    void Released() override; // then it has gone, whatever has become of it, unless it waits for the next touch
    bool Used() override;     // by what the picture lies on
    void Missed() override { Vanish(); }

private:
    Ref<Vector3VariableSO> positionWS, sizeWS; // of the entry
    Ref<GameEvents> dragBeginEvent, dragEndEvent;

    void Vanish();

    SCENE(Ghost, FROM(Carrying), FIELDS(positionWS, sizeWS, dragBeginEvent, dragEndEvent), CALLS(OnDragBegin))
};
} // namespace Yumvale::Ramen
