// A bowl with cut fruit: slides in, and the finger brings it to the mixer.
#pragma once

#include "games/smoothie/smoothie-assets.h"
#include "stage/drawing.h"
#include "stage/physics.h"

namespace Yumvale::Smoothie
{
class SmoothieMixer;

class SmoothieBowl : public Component
{
public:
    void StoreData();
    void SetSprite(Sprite upSp, Sprite loSp);       // what is in it
    void Move(ENUM::Direction dir, float duration); // towards the middle, or away from it on its side
    void IsCollider(bool isEnabled) { coll->SwitchOn(isEnabled); }

private:
    ENUM::Direction side = ENUM::Direction::Left;
    Ref<Picture> cover;            // its front
    Ref<Picture> upperSR, lowerSR; // the contents
    Ref<Collider> coll;
    Ref<Picture> sr;
    float defXPos = 0, defYPos = 0;
    Vec3 offSet{0}; // from the finger
    Vec3 defPos{0}; // where it rests in view
    Vec3 defPosUpperSR{0}, defScalUpperSR{1};

    void Pressed() override;
    void Dragged() override;
    void Released() override;

    void Arrive();
    void Bounce();
    void LayerUpdate(int layer);
    Routine MatchWithMixer(Ref<SmoothieMixer> mixer);

    SCENE(SmoothieBowl, FIELDS(side, cover, upperSR, lowerSR))
};
} // namespace Yumvale::Smoothie
