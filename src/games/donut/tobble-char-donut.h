// What Tobble does besides eating: he rises behind the counter, looks on while the dough is mixed, and asks for more.
#pragma once

#include "toolkit/customers/guest.h"

namespace Yumvale::DonutMaking
{
class TobbleCharDonut : public Component
{
public:
    Routine UpFromTable();
    void PlayRandomAnimation();    // something has come into the bowl
    void TobbleEattingActivity();  // waits for the donut
    Routine HungryAnimationPlay(); // again and again
    void AskForMore();
    Routine TobbleEnjoyOnEnding();

    Ref<Common::Guest> guest;

private:
    float risesAt = 0; // there is more room beside it
    std::vector<std::string> randomAllAnimClip;
    DelayedCall reacts, asks;

    SCENE(TobbleCharDonut, FIELDS(guest, risesAt, randomAllAnimClip), CALLS(PlayRandomAnimation))
};
} // namespace Yumvale::DonutMaking
