// A guest of the garden party: takes one piece of the birthday cake and has had enough then.
#pragma once

#include "stage/physics.h"
#include "toolkit/customers/customer.h"

class Particles;

namespace Yumvale::CakeMaking
{
class BirthDayAnimal : public Component
{
public:
    Common::Customer& Who() const { return *Get<Common::Customer>(); }
    bool IsHungry() const { return isHungry; }
    void OpenMouth();            // the cake is on its way, to whomever
    bool PlayEattingAnimation(); // false: no, thank you
    void PlayExcitedAnimation();
    void colTrue() { col->SwitchOn(); }

protected:
    virtual void EnjoyIt(); // when it has chewed

private:
    Ref<BoxCollider> col; // where the cake is taken
    Ref<Particles> mouthFood;
    std::vector<std::string> excited; // dances, one after the other
    bool isHungry = true;

    Routine Dance();

    SCENE(BirthDayAnimal, FIELDS(col, mouthFood, excited))
};
} // namespace Yumvale::CakeMaking
