// The mortar: what was dropped into it is ground as long as a finger rests on it. Then it pours the spice into a
// shaker.
#pragma once

#include "stage/animation.h"
#include "stage/physics.h"
#include "toolkit/fingers/carrying.h"
#include "toolkit/rounds/steps.h"

class Fade;

namespace Yumvale::BBQ
{
class SprinkleDrag;

class MorterPlayable : public Common::Steps
{
public:
    Routine IngidianceAddInMotor(Ref<SprinkleDrag> ingredient);
    int Ingidiance() const { return ingidiance; }
    Routine Grind(); // until the spice is in its shaker

private:
    int ingidiance = 0;  // that lie in it
    Ref<Object> dropPos; // below which they lie
    Ref<Fade> allItems;  // the finer, the less is seen of them
    Ref<Animation> animator;
    bool isMortarReadyToTap = false;
    DelayedCall pause;

    Ref<Object> sprincleBottle, pourPlace, shadow;

    void Frame() override;
    void Pressed() override;
    void Released() override;
    void Pause();
    bool AnimationFinished() const { return animator->Progress() >= 1; }
    Routine BottlePuring();

    SCENE(MorterPlayable, FIELDS(dropPos, allItems, animator, sprincleBottle, pourPlace, shadow))
};

class SprinkleDrag : public Common::Held
{
    bool Used() override;

    SCENE(SprinkleDrag, FROM(Held))
};
} // namespace Yumvale::BBQ
