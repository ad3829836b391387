// The knife. Brought over the food that is to be cut it stays there, and each tap on that food is a cut; elsewhere it
// goes back.
#pragma once

#include "toolkit/fingers/carrying.h"

namespace Yumvale::Sandwich
{
class SandwichKnif : public Common::Carried
{
public:
    void Offer(Ref<Object> newFood);  // it can be brought there now
    int Cuts() const { return cuts; } // into that food
    void Cutting();                   // one stroke
    void ResetToDefault();            // back to its place, out of reach

private:
    float above = 0.7f; // the food
    Ref<Object> food;
    float lies = 65;     // at this angle, but in the hand
    Ref<Component> edge; // on the food, while the knife is above it
    int cuts = 0;

    void Created() override { SwitchOff(); } // a finger that already rests there takes it once it is offered
    void Frame() override;
    void Taken() override;
    bool Used() override;
    void Missed() override;
    Routine HoverOver();

    SCENE(SandwichKnif, FROM(Carried), FIELDS(above, lies))
};
} // namespace Yumvale::Sandwich
