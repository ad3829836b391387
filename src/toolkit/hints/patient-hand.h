// On the picture of every hand that shows something: a touch sends it away, and it returns when the child's hands have
// rested for a while. Only the game ends a hint.
#pragma once

#include "stage/drawing.h"

namespace Common
{
class PatientHand : public Component
{
public:
    Event<> Returned; // its gesture may begin anew, with things where they are by now
    void Renew();     // it shows something else now, and needn't wait that long

private:
    float patience = 6;   // seconds of rest before it returns
    float calm = 0.8f;    // and before something new is shown: quick fingers may know it already
    float fadeIn = 0.25f; // also while the game stands still for it
    bool isNew = true;
    Ref<Picture> hand;

    void Created() override { hand = Get<Picture>(); }
    void Enabled() override { Renew(); }
    void Frame() override;

    SCENE(PatientHand, FIELDS(patience, calm))
};
} // namespace Common
