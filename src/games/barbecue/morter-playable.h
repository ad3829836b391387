// The mortar: what was dropped into it is ground as long as a finger rests on it. Then it pours the spice into a
// shaker. Five ingredients belong into it; for hands that rest the last ones come out of the list by themselves.
#pragma once

#include "stage/animation.h"
#include "stage/physics.h"
#include "toolkit/fingers/carrying.h"
#include "toolkit/rounds/steps.h"

class Fade;
class Widget;

namespace Yumvale::BBQ
{
class SprinkleDrag;

class MorterPlayable : public Common::Steps
{
public:
    Routine Gather(Ref<Widget> list);
    Routine IngidianceAddInMotor(Ref<SprinkleDrag> ingredient);
    Routine Grind(); // until the spice is in its shaker

private:
    static constexpr int all = 5;
    std::vector<Template<SprinkleDrag>> allIngidiance;
    int ingidiance = 0;  // that lie in it
    Ref<Object> dropPos; // below which they lie
    Ref<Fade> allItems;  // the finer, the less is seen of them
    Ref<Animation> animator;
    bool isMortarReadyToTap = false;
    DelayedCall pause;

    Ref<Object> sprincleBottle, pourPlace, shadow;

    Routine AddRest(Ref<Widget> list);

    void Frame() override;
    void Dragged() override { Turn(); }
    void Released() override;
    void ShowGrinding();
    void Turn();
    void Pause();
    bool AnimationFinished() const { return animator->Progress() >= 1; }
    Routine BottlePuring();

    SCENE(MorterPlayable, FIELDS(allIngidiance, dropPos, allItems, animator, sprincleBottle, pourPlace, shadow))
};

class SprinkleDrag : public Common::Held
{
    bool Used() override;
    std::optional<Vec2> WantedAt() const override;

    SCENE(SprinkleDrag, FROM(Held))
};
} // namespace Yumvale::BBQ
