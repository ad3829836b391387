// A picture that goes with the finger in the place of what was pulled out of a list. Each time another copy does, since
// quick hands send the next one before the last has arrived.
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
    virtual Sprite Chosen() = 0; // in the list
    // By the time it arrives, something else may have been chosen.
    template <class Variable> Sprite Keep(const Ref<Variable>& chosen)
    {
        chooseAgain = [chosen, mine = chosen->value] { chosen->value = mine; };
        return chosen->value->sprite;
    }

    void Frame() override;
    virtual bool Dropped(); // onto what takes it; whatever has become of it, then it has gone
    void Missed() override {}
    void Unwanted() override { Vanish(); }

private:
    bool Used() override;
    Ref<Vector3VariableSO> positionWS, sizeWS; // of the entry
    Ref<GameEvents> dragBeginEvent, dragEndEvent;
    std::function<void()> chooseAgain;

    void Appear();
    void Vanish();

    SCENE(Ghost, FROM(Carrying), FIELDS(positionWS, sizeWS, dragBeginEvent, dragEndEvent), CALLS(OnDragBegin))
};
} // namespace Yumvale::Ramen
