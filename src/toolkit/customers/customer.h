// Who comes to eat: on every figure of the cast, so also where a game's own customer has one.
//
//     customer->Say(Voice::Thanks);
//     co_await customer->Feast(); // a round ends: hearts, cheering and a tune, each time another way
//
// Whoever only waits can be tickled, unless something in front answers the finger.
#pragma once

#include "toolkit/sounds/game-sounds.h"

class Animation;
class Particles;

namespace Common
{
class Customer : public Component
{
public:
    ENUM::Character charName = ENUM::Character::Other;

    void Play(const std::string& state);
    void Say(Voice voice) { PlayCharacterSound(charName, voice); }
    void Tickle();
    Routine Feast(bool wasYucky = false); // some six seconds, after a face where it is due
    void Celebrate() { Feast(); }
    void StopDancing() { isFeasting = false; } // at once something else is played

private:
    std::vector<std::string> waits; // states that giggling may interrupt
    Ref<Particles> hearts;
    Responses onFeasted;
    bool isFeasting = false;

    void Disabled() override { isFeasting = false; }
    Routine Giggle();

    SCENE(Customer, FIELDS(charName, waits, hearts, onFeasted), CALLS(Play, Tickle, Celebrate))
};

// Where the figure is touched: behind everything else, so that whatever a game wants to know of comes first.
class TickleSpot : public Component
{
private:
    void Pressed() override;

    SCENE(TickleSpot)
};
} // namespace Common
