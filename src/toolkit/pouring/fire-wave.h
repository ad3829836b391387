// Balls of fire rise while something bakes, until the child has burst enough of them. The hand shows how.
//
//     { "template": "common/FireWave", "FireWave": { "source": "Pan", "enough": 10 } }
//
//     co_await fire->Rise();
//
// A game that counts for itself calls Begin and End.
#pragma once

#include "stage/component.h"
#include "toolkit/sounds/game-sounds.h"

class Collider;
class Slider;

namespace Yumvale::Ramen
{
class FireBubble;
}

namespace Common
{
class FireWave : public Component
{
public:
    using Ball = Yumvale::Ramen::FireBubble;

    Event<float> Popped; // by a finger: how far it is, from 0 to 1
    Event<> Risen;       // a ball has

    Routine Rise();
    void Begin();
    void End(); // what still rises bursts, too, unless it is to rise on

protected:
    virtual float Pause() const; // seconds to the next one

private:
    Template<Ball> ball;
    Ref<Slider> bar;      // shown while it lasts
    Ref<Collider> source; // what bakes: they come out of it, else from below the view
    int enough = 10;
    bool restBursts = true;
    int together = 1;                                         // up to so many at a time
    Vec2 pause{0.6f, 1.1f};                                   // from, to: seconds from one to the next
    Vec2 speed{1, 2}, amplitude{0.2f, 0.5f}, frequency{1, 4}; // see FireBubble
    Vec2 size{1.2f, 1.4f};
    int most = 8;                 // at once
    float left = 2.3f, right = 2; // units that they keep from the edges of the view: there are buttons
    float beside = 0;             // units that they leave free to both sides of the middle: what bakes is there
    int burst = 0;
    bool isKnown = false; // what to do with them: else the game itself shows the first one
    Ladder successes;
    Routine wave;
    int spot = 0;

    Routine KeepRising();
    void LetOneRise();
    Vec2 PlaceInSource();
    Vec2 PlaceBelowView(float radius) const;
    void CountOne();
    void ShowOne(); // to tap

    SCENE(FireWave,
          FIELDS(ball, bar, source, enough, restBursts, together, pause, speed, amplitude, frequency, size, most, left,
                 right, beside),
          CALLS(Begin, End))
};
} // namespace Common
