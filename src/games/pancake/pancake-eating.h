// Nolla eats the pancake: the child brings it to her for every bite.
#pragma once

#include "games/pancake/pancake-elements.h"
#include "toolkit/customers/customer.h"

namespace Common
{
class Bites;
}

namespace Yumvale::Pancake
{
class PancakeNolla : public Component
{
public:
    void Await(); // a bite that comes
    void StopWaiting();
    Routine Eat();
    Routine Dance(); // when she has chewed the last one

private:
    Ref<Customer> look;
    Responses onNollaAppeared;
    float arrivesAt = -3.4f;
    Sound appearClip, eatingClip;
    bool isEating = false;

    void Enabled() override;

    SCENE(PancakeNolla, FIELDS(look, onNollaAppeared, arrivesAt, appearClip, eatingClip), CALLS(Dance))
};

class PancakeDragger : public Carried
{
private:
    Vec2 pancakeEatingInitialPosition{2.5f, 1.5f}; // on the guest's table
    float pancakeEatingInitialScale = 1;
    Ref<Object> plate; // below it
    Vec2 platePosition{2.5f, 1.5f};
    float plateScale = 1;
    Vec2 eatingPosition{-0.5f, -3.5f}; // for the first bite
    Vec2 nextBite{0, 0};               // and how much further for each one after it: less is left to reach her mouth
    int fed = 0;
    Ref<Bites> bites;
    Ref<Particles> crumbs;
    Ref<GameEvents> pancakeEatingStartedEvent, eatenUpEvent;
    Sound tapClip;

    void Enabled() override;
    void Taken() override;
    bool Used() override;
    void Missed() override;
    Routine FeedTo(Ref<PancakeNolla> nolla);

    SCENE(PancakeDragger, FROM(Carried),
          FIELDS(pancakeEatingInitialPosition, pancakeEatingInitialScale, plate, platePosition, plateScale,
                 eatingPosition, nextBite, bites, crumbs, pancakeEatingStartedEvent, eatenUpEvent, tapClip))
};
} // namespace Yumvale::Pancake
