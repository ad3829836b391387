// Fills the glasses and cups that are put below it. What is full can be drunk.
#pragma once

#include "games/park/drop-holder.h"

namespace Yumvale::Park
{
class DrinkMachine : public DropHolder // presses lemons for ever
{
public:
    void TakeBack(Entity& glass) override; // a full one only stands there

protected:
    Color color; // of the drink
    float fillingTime = 3;
    bool isWorking = false;

    bool Accepts(const Entity& item) const override { return !isWorking && DropHolder::Accepts(item); }
    void Captured(Entity& glass) override { Serve(glass); }

private:
    std::string dropAnim = "start";
    Sound fillGlass;
    Ref<Particles> particle; // its stream

    Routine Serve(Ref<Entity> glass);

    SCENE(DrinkMachine, FROM(DropHolder), FIELDS(color, dropAnim, fillGlass, fillingTime, particle))
};

// A packet with another juice, which pours while it is carried.
class JuicePacket : public Component
{
public:
    Color juice;
    Sprite fruit;

    SCENE(JuicePacket, FIELDS(juice, fruit))
};

class DropOnOrangeJuicer : public DrinkMachine // has the juice of the packet that was put in last
{
public:
    void OnDropComplete(Object& droppedObject, bool isPlayedSound) override;

private:
    std::vector<Ref<Picture>> juicerFruit; // that it shows

    void PourIn(Entity& item, const JuicePacket& packet);

    SCENE(DropOnOrangeJuicer, FROM(DrinkMachine), FIELDS(juicerFruit))
};

class DropOnWaterfilter : public DrinkMachine // its tank is empty after five glasses, and fills again by itself
{
    Ref<Object> water;

    int glassFillCount = 5;

    bool Accepts(const Entity& item) const override { return glassFillCount > 0 && DrinkMachine::Accepts(item); }
    void Captured(Entity& glass) override;

    SCENE(DropOnWaterfilter, FROM(DrinkMachine), FIELDS(water))
};

class DropUnderCoffeeMachine : public DrinkMachine // wants a packet of beans first, and shows it
{
public:
    void OnDropComplete(Object& droppedObject, bool isPlayedSound) override;

private:
    ObjectTypes validPackets;
    Ref<Object> hopper; // over which a packet is emptied
    Ref<Object> beans;  // shown once it has some
    bool isFull = false;

    bool isGrinding = false; // it soon will be

    bool Accepts(const Entity& item) const override { return isFull && DrinkMachine::Accepts(item); }
    Routine Grind(Ref<Entity> packet);
    void Refused(const Entity& item) override;
    void Pressed() override;

    SCENE(DropUnderCoffeeMachine, FROM(DrinkMachine), FIELDS(validPackets, hopper, beans, isFull))
};
} // namespace Yumvale::Park
