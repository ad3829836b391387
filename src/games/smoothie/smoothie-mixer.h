// The mixer: takes fruit, juice, curd, ice cream and sauce, blends them and pours the drink into the glass.
#pragma once

#include "games/smoothie/smoothie-assets.h"
#include "stage/animation.h"
#include "stage/drawing.h"
#include "stage/physics.h"

namespace Yumvale::Smoothie
{
class SmoothieKnob;

class SmoothieMixer : public Component
{
public:
    Event<> ResponseFromBowl; // a bowl has been emptied into it

    Ref<SmoothieKnob> knob;

    // What goes in: from a bowl, from a pipe, and from the side lists.
    void MatchFromBowl(Sprite upperSp, Sprite lowerSp);
    void FillColor(Color color);
    void YogHurt(Sprite sprite, Color color);
    void IceCream(Sprite sprite, Color color);
    void Sauce(Sprite sprite, Color color);

    // Out again: the fruits can't be told apart any more, the drink drains and tells its colour.
    void FadeItem();
    Color GetColor();

    void PlayAnimation(ENUM::AnimationName clipname);
    void Move(ENUM::Direction dir, float duration); // Left: beside the glass, Hide: away
    void IsCollider(bool isEnabled) { coll->SwitchOn(isEnabled); }

private:
    Ref<Animation> anim;
    Ref<Collider> coll;
    Ref<Object> items; // its children show the fruits, one for each bowl
    Ref<Picture> yogHurt, yogHurtScoop, iceCream, iceCreamScoop, sauce, sauceTrail;
    Ref<Picture> juiceFiller1, juiceFiller2; // fill in turns
    Ref<Particles> sauceParticle;            // the stream out of a bottle, or into the glass
    std::vector<Ref<Picture>> waterList;     // what takes on the colour of the juice
    int childIndex = 0;                      // the next place for a fruit
    Vec3 defPos{0};
    float xPerfectPos = 0; // beside the glass
    bool isFirst = false;  // the second layer fills next

    void Created() override;
    void Enabled() override;
    void FirstFrame() override;
    void Disabled() override;

    void AssignSprite(Sprite upperSp, Sprite lowerSp);
    void DelayMathchFromBowl() { ResponseFromBowl(); }
    Tween LerpYScal(Object& filler, bool isReverse);
    void Empty(Object& filler);
    void LieBehind(Ref<Picture> full, Ref<Picture> next);

    SCENE(SmoothieMixer, FIELDS(knob, anim, coll, items, yogHurt, yogHurtScoop, iceCream, iceCreamScoop, sauce,
                                sauceTrail, juiceFiller1, juiceFiller2, sauceParticle, waterList))
};
} // namespace Yumvale::Smoothie
