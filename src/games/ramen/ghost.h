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
    virtual bool Dropped(); // onto what takes it; whatever has become of it, then it has gone
    void Missed() override {}
    void Unwanted() override { Vanish(); }

private:
    bool Used() override;
    Ref<Vector3VariableSO> positionWS, sizeWS; // of the entry
    Ref<GameEvents> dragBeginEvent, dragEndEvent;

    void Vanish();

    SCENE(Ghost, FROM(Carrying), FIELDS(positionWS, sizeWS, dragBeginEvent, dragEndEvent), CALLS(OnDragBegin))
};
} // namespace Yumvale::Ramen
