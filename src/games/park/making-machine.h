// Turns what is put in into something else: sugar into candy floss, a coin into popcorn, a cone into ice cream, fruit
// into a drink. What comes out depends on the number of what went in, where it has one.
#pragma once

#include "games/park/drop-holder.h"

namespace Yumvale::Park
{
// Which of several things a machine makes of it.
class Ingredient : public Component
{
public:
    int id = 0;

    SCENE(Ingredient, FIELDS(id))
};

class MakingMachine : public DropHolder
{
public:
    void TakeBack(Entity& item) override;

protected:
    float restTime = 0.5f; // after that it takes the next one

    void Captured(Entity& item) override;
    virtual void Give(Entity& result);

private:
    std::vector<Template<Entity>> results; // by id; the last one of everything else
    std::vector<float> makingTime{2};      // likewise
    bool surprises = false;                // any of them
    Ref<Object> createPos;                 // where it comes out
    bool keepsResult = false;              // until it is taken
    Vec2 push{8, 10};                      // else it jumps to any side and up with that force
    float sinkingTime = 0.6f;              // of what is put in
    Sound workSound, doneSound;

    Routine Make(Ref<Entity> ingredient, size_t which);

    SCENE(MakingMachine, FROM(DropHolder),
          FIELDS(restTime, results, makingTime, surprises, createPos, keepsResult, push, sinkingTime, workSound,
                 doneSound))
};

class DropOnMixerMachine : public MakingMachine // any food becomes a drink of its colour
{
    std::vector<Ref<Picture>> juiceMixSprit; // in the jar

    Color juice;

    bool Accepts(const Entity& item) const override;
    void Captured(Entity& food) override;
    void Give(Entity& glass) override;

    SCENE(DropOnMixerMachine, FROM(MakingMachine), FIELDS(juiceMixSprit))
};

// Any food becomes a cake with a puff, which then has to bake. It wants its door open: that is a TapToggleAnimation.
class CakeBakingMachine : public MakingMachine
{
    Template<> puffParticle;

    bool Accepts(const Entity& item) const override;
    void Give(Entity& cake) override;

    SCENE(CakeBakingMachine, FROM(MakingMachine), FIELDS(puffParticle))
};
} // namespace Yumvale::Park
