// Turns what is put in into something else: sugar into candy floss, a coin into popcorn, a cone into ice cream, fruit
// into a drink. What comes out depends on the number of what went in, where it has one.
#pragma once

#include "games/park/drop-holder.h"

class Animation;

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

private:
    std::vector<Template<Entity>> results;   // by id; the last one of everything else
    bool surprises = false;                  // any of them
    Ref<Object> createPos;                   // where it comes out
    std::vector<Ref<Picture>> juiceMixSprit; // shows what is in there: takes the colour of its juice
    float makingTime = 2;
    bool keepsResult = false; // until it is taken; else it jumps out
    std::string workAnim = "start";
    Sound workSound, doneSound;

    bool Accepts(const Entity& item) const override;
    void Captured(Entity& item) override;
    Routine Make(Ref<Entity> ingredient, size_t which);

    SCENE(MakingMachine, FROM(DropHolder),
          FIELDS(results, surprises, createPos, juiceMixSprit, makingTime, keepsResult, workAnim, workSound, doneSound))
};
} // namespace Yumvale::Park
