// A bowl with cut fruit: slides in, and the finger brings it to the mixer.
#pragma once

#include "games/smoothie/smoothie-assets.h"
#include "stage/drawing.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::Smoothie
{
class SmoothieMixer;

class SmoothieBowl : public Common::Carried
{
public:
    void StoreData();
    void SetSprite(Sprite upSp, Sprite loSp);       // what is in it
    void Move(ENUM::Direction dir, float duration); // towards the middle, or away from it on its side
    void IsCollider(bool isEnabled) { coll->SwitchOn(isEnabled); }
    bool CanBeTaken() const { return coll->IsOn() && upperSR->object.IsShown(); }

private:
    ENUM::Direction side = ENUM::Direction::Left;
    Ref<Picture> upperSR, lowerSR; // the contents
    Ref<Collider> coll;
    float defXPos = 0, defYPos = 0; // where it rests in view
    Vec3 defPosUpperSR{0}, defScalUpperSR{1};

    void Taken() override;
    bool Used() override;
    void Missed() override;

    void Arrive();
    void Bounce();
    Routine MatchWithMixer(Ref<SmoothieMixer> mixer);

    SCENE(SmoothieBowl, FROM(Carried), FIELDS(side, upperSR, lowerSR))
};
} // namespace Yumvale::Smoothie
