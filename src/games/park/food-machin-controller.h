// Cooks what is put in and throws it out again. One food at a time; what comes meanwhile stays where it was dropped.
#pragma once

#include "games/park/drop-holder.h"

class Animation;

namespace Yumvale::Park
{
class FoodMachinController : public DropHolder
{
protected:
    bool Accepts(const Entity& item) const override;

    Ref<Animation> machineAnim;

    void FirstFrame() override;

private:
    Sound sound;
    float changeTime = 1.5f, jumpTime = 0.5f;              // until it is cooked; from then until it comes out
    Vec2 leastThrow{-0.1f, 0.25f}, mostThrow{0.1f, 0.35f}; // impulses

    bool isWorking = false;

    void Captured(Entity& item) override { Cook(item); }
    Routine Cook(Ref<Entity> food);

    SCENE(FoodMachinController, FROM(DropHolder), FIELDS(sound, changeTime, jumpTime, leastThrow, mostThrow))
};

class TostorMachin : public FoodMachinController // for bread only
{
    bool Accepts(const Entity& item) const override;

    SCENE(TostorMachin, FROM(FoodMachinController))
};

class OvenMachin : public FoodMachinController // its door opens and closes when it is tapped
{
    void Pressed() override;

    SCENE(OvenMachin, FROM(FoodMachinController))
};
} // namespace Yumvale::Park
