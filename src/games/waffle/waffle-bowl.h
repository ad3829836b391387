// The mixing bowl. An ingredient comes with a ladle that stirs whatever the bottles pour in; the spoon carries the
// batter to the maker.
#pragma once

#include "games/waffle/waffle-assets.h"
#include "stage/animation.h"
#include "stage/drawing.h"
#include "stage/physics.h"

namespace Yumvale::Waffle
{
class WaffleLadle;
class WaffleSpoon;

class WaffleBowl : public Component
{
public:
    Ref<WaffleSpoon> spoon;
    Ref<WaffleLadle> ladle;

    void IsCollider(bool isEnabled);
    void Movement(ENUM::Sequence seq, float duration); // First: away, Second: back from the right, Third: away again
    void Match(ENUM::Number num, Sprite mainSp, Color color, Sprite body, Sprite cap);
    void PlayAnimation(ENUM::AnimationName clipName);

private:
    Ref<Animation> anim, bottleAnim; // the bottle's is on a child of what is shown
    Ref<Picture> liquid, bottleBody, bottleCap, bottleWater;
    Ref<Particles> bottleParticle;
    Ref<BoxCollider> coll;
    Vec3 defPos{0};
    bool hasIngredient = false;
    bool forOneTime = false; // a bottle was poured

    void FirstFrame() override;
    void TakeIngredient(Sprite mainSp);
    Routine BottleActivity(Color color, Sprite body, Sprite cap);
    void ShowHand();
    void LadleActivation(bool isActive);

    SCENE(WaffleBowl,
          FIELDS(spoon, ladle, anim, bottleAnim, liquid, bottleBody, bottleCap, bottleWater, bottleParticle),
          CALLS(LadleActivation))
};
} // namespace Yumvale::Waffle
