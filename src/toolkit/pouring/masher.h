// A pot in which foods become juice: a masher comes down on the one that was chosen, or on one after the other while a
// finger strokes through the pot, and the juice rises and mixes their colours.
//
//     class WaffleSmashMachine : public Common::Masher
//     {
//         void Smashed() override { successes.Climb(); }
//         SCENE(WaffleSmashMachine, FROM(Masher))
//     };
#pragma once

#include "stage/drawing.h"
#include "toolkit/rounds/steps.h"

class Animation;

namespace Common
{
// Somewhere below the pot's object.
class MashedFood : public Component
{
public:
    Color FruitSmatchColor; // of its juice

    void SmatchEffect(); // bursts, and is gone

private:
    std::vector<Template<Particles>> splashes;

    SCENE(MashedFood, FIELDS(FruitSmatchColor, splashes))
};

class Masher : public Steps
{
protected:
    void Dragged() override;

    Ref<Object> parentBlend; // goes sideways
    Ref<Object> blendLine;   // goes down
    Ref<Object> waterLevel;
    Ref<Picture> waterSprite; // with a state "Splash"
    Color waterColor;
    float rise = 0.3f;   // of the juice, with each food
    float newest = 0.5f; // its part in the mixture

    void HitThePosition(Ref<MashedFood> food); // unless it is still busy with another one
    void HitNearest(Vec2 place);               // for a touch beside them, or of the masher itself
    bool IsBusy() const { return smashing.IsRunning(); }
    virtual void Smashed() = 0;                        // one more
    virtual Color Juice() const { return waterColor; } // as it looks

private:
    Routine smashing;

    Routine ComeDownOn(Ref<MashedFood> food);
    void Mix(MashedFood& food);

    SCENE(Masher, FIELDS(parentBlend, blendLine, waterLevel, waterSprite, rise, newest))
};
} // namespace Common
