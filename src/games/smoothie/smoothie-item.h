// A thing that the finger takes out of a side list: a fruit, what goes into the mixer, a glass, or what decorates it.
// Fruits also fly through the air to be cut, and so do bombs.
#pragma once

#include "games/smoothie/smoothie-assets.h"
#include "stage/drawing.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::Smoothie
{
class SmoothieFruitChildCutting;
class SmoothieJar;
class SmoothieMixer;
class SmoothieUIManager;

class SmoothieItem : public Common::Held
{
public:
    Event<const std::string&> ThrowRespone; // a glass, or something unusual, has arrived: the name of its picture
    Event<> CutResponse, MatchRespone;      // it was cut; it went into the mixer
    Event<> PlaySound;

    Ref<SmoothieUIManager> ui;
    Ref<Object> glassParent;                   // where a glass goes
    ::Color Color;                             // of its juice
    ENUM::Number Sequence = ENUM::Number::One; // the list that it came from
    bool IsDestroy = false;                    // still rises from below the screen

    void StorData(Sprite sp);
    void AssignSprite(Sprite upperSp, Sprite lowerSp, Sprite smallSp); // how it looks when it is cut
    std::pair<Sprite, Sprite> GetBothSprite() const { return {upper->sprite, lower->sprite}; }
    const std::string& MainSpriteName() const { return mainFruit->sprite.Name(); }
    void ScalUpdate(float scal) { object.SetScale(scal); }
    void IsCollider(bool isEnabled) { coll->SwitchOn(isEnabled); }
    const Collider& Coll() const { return *coll; }

    void Press();       // it hangs on the finger from now on
    void Rest();        // nothing moves it any more
    void ForceToMove(); // throws it up from below
    void CutItem();
    bool CanBeCut() const { return IsCut; }

private:
    Ref<Picture> mainFruit, upper, lower;
    Ref<Picture> upSubUpper, upSubDown, downSubUpper, downSubDown; // two pieces of each half
    Ref<SmoothieFruitChildCutting> upobj, downobj;
    Ref<Picture> splash;
    Ref<Body> rb;
    Ref<Collider> coll;
    bool IsCut = false, StopMovement = false; // in the air; no finger moves it any more
    float forceRangeMin = 10, forceRangeMax = 13;

    void Frame() override;
    void Pressed() override;
    void Taken() override;
    bool Used() override;

    void IsMass(int count); // 0: in one piece, 1: cut
    void Split();

    // What becomes of it where it was let go.
    void IntoMixer(Ref<SmoothieMixer> mixer);
    void OntoGlass(Ref<SmoothieJar> jar);
    Routine FlyIntoMixer(Ref<SmoothieMixer> mixer);
    Routine FlyToTable();
    Routine FlyIntoGlass(Ref<SmoothieJar> jar);
    void Succeed();              // the child may go on
    void Succeed(bool& isVisit); // the same, once

    SCENE(SmoothieItem, FROM(Held),
          FIELDS(mainFruit, upper, lower, upSubUpper, upSubDown, downSubUpper, downSubDown, upobj, downobj, splash,
                 coll, forceRangeMin, forceRangeMax))
};
} // namespace Yumvale::Smoothie
