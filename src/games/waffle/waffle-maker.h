// The waffle maker. Two taps: the first closes it over the batter, the second opens it on the baked waffle.
#pragma once

#include "games/waffle/waffle-assets.h"
#include "stage/animation.h"
#include "stage/drawing.h"
#include "stage/physics.h"

namespace Yumvale::Waffle
{
class Waffle;

class WaffleMaker : public Component
{
public:
    Ref<Waffle> waffle;
    ENUM::Color ColorType = ENUM::Color::None; // of the last bottle that was taken
    ENUM::Shape Shape = ENUM::Shape::None;
    bool IsTouchable = false;

    void IsCollider(bool isEnabled);
    void AwaitTap();
    void Movement(ENUM::Sequence seq, float duration); // First: to its place, Second: aside, Third: away
    void Match(Sprite sp, Sprite sp1, Sprite sp2);     // a shape: lower plate, batter, upper plate
    Routine ButterActivity();
    void FillLiquid(Color color);

private:
    Ref<Animation> anim;                                 // of the lid
    Ref<Animation> liquidAnim, butterAnim, oilBrushAnim; // each on a child of what is shown and moved
    Ref<Picture> upperSp, lowerSp;
    Ref<BoxCollider> coll;
    Vec3 defPos{0}, defPosButter{0};
    bool forOneTime = false; // a shape was chosen
    int touchCount = 0;

    void FirstFrame() override;
    void Pressed() override;
    void Bake();
    void OpenOnWaffle();

    SCENE(WaffleMaker, FIELDS(waffle, anim, liquidAnim, butterAnim, oilBrushAnim, upperSp, lowerSp))
};
} // namespace Yumvale::Waffle
