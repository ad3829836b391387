// On the picture of every hand that shows something: a touch sends it away, and it returns when the child's hands have
// rested for a while, or soon after each touch when nothing comes of them. A child that waits for it each time needn't
// wait long. Only the game ends a hint.
#pragma once

#include "stage/drawing.h"
#include "toolkit/hints/patience.h"

namespace Common
{
class PatientHand : public Component
{
public:
    Event<> Returned; // its gesture may begin anew, with things where they are by now
    void Renew();     // it shows something else now, and needn't wait that long
    void GoOn();      // it shows the same as before

    // One that doesn't gives way to those that do: it shows how to go on, and a child may also stay.
    bool insists = true;

    bool IsSeen() const { return hand && hand->IsActive(); } // another one may ask before it has begun
    bool HasReturned() const { return !isNew; }

private:
    float patience = 6;   // seconds of rest before it returns
    float calm = 0.8f;    // and before something new is shown: quick fingers may know it already
    float fadeIn = 0.25f; // also while the game stands still for it
    bool isNew = true;
    Patience::Moment begun;
    Ref<Picture> hand;

    void Created() override { hand = Get<Picture>(); }
    void Enabled() override { Renew(); }
    void Frame() override;
    bool MayShow() const;
    bool GivesWay() const;

    SCENE(PatientHand, FIELDS(insists, patience, calm))
};
} // namespace Common
