// What an animal does by itself: it is glad about what it sees, and bored when nothing happens.
#pragma once

#include "toolkit/customers/guest.h"

namespace Yumvale::AnimalCanteen
{
class PlayAnimationChar : public Component
{
public:
    void PlayRandomAnimation();    // glad, unless it does something else
    void PlayAnimationDelayTime(); // the same, but not all the time

private:
    Ref<Common::Guest> guest;
    std::vector<std::string> randAnimPlayClip, boredClip; // states of the figure
    float patience = 10, boredFor = 4, calm = 7;          // seconds
    double calmUntil = 0, since = 0;                      // it has been in this state
    std::string state;

    void Frame() override;

    SCENE(PlayAnimationChar, FIELDS(guest, randAnimPlayClip, boredClip, patience, boredFor, calm))
};
} // namespace Yumvale::AnimalCanteen
