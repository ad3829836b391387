// A bowl with cut fruit, which the finger brings to the mixer.
#pragma once

#include "games/smoothie/clip.h"
#include "stage/drawing.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::Smoothie
{
class SmoothieMixer;

class SmoothieBowl : public Common::Carried
{
public:
    void SetSprite(Sprite half); // what is in it
    void Bounce();               // waits to be taken
    bool IsFull() const { return contents->IsShown(); }
    bool IsHome() const { return !IsAway(); }

private:
    Ref<Object> contents;

    void Taken() override;
    bool Used() override;
    Routine MatchWithMixer(Ref<SmoothieMixer> mixer);

    SCENE(SmoothieBowl, FROM(Carried), FIELDS(contents))
};
} // namespace Yumvale::Smoothie
