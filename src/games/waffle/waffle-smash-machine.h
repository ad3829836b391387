// A masher above a tank of fruits. A tap in the tank brings it down on the nearest one; the juice rises and mixes its
// colours.
#pragma once

#include "stage/animation.h"
#include "stage/drawing.h"

namespace Yumvale::Waffle
{
class WaffleFruit;

class WaffleSmashMachine : public Component
{
public:
    void HitThePosition(Ref<WaffleFruit> foodSelf);
    void SmashNearest(Vec2 place);
    Vec3 Above(Vec2 place) const;                               // where a fruit can fall into the tank
    Ref<Object> Rails() const { return parentBlend->Parent(); } // on which the carriage moves

private:
    Ref<Object> parentBlend, blendLine; // the carriage, and the head on it
    Ref<Picture> waterSprite;
    Ref<Object> waterLevel;
    Color waterColor;
    Ref<Animation> waterAnimator;
    std::string waterAnimClip;
    bool isActive = true; // ready for the next fruit

    void Pressed() override;
    Routine Smash(Ref<WaffleFruit> fruit);

    SCENE(WaffleSmashMachine, FIELDS(parentBlend, blendLine, waterSprite, waterLevel, waterAnimator, waterAnimClip))
};
} // namespace Yumvale::Waffle
