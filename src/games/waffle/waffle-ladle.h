// Stands in the bowl with the ingredient that it brought, and stirs.
#pragma once

#include "games/waffle/waffle-assets.h"
#include "stage/animation.h"
#include "stage/drawing.h"
#include "stage/physics.h"

namespace Yumvale::Waffle
{
class WaffleBowl;

class WaffleLadle : public Component
{
public:
    Ref<Picture> MainSR() const { return ladleSr; }

    void IsActive(bool isActive) { object.Show(isActive); }
    void IsCollider(bool isEnabled);
    void PlayAnimation(ENUM::AnimationName clipName);

private:
    Ref<Animation> anim;
    Ref<Collider> coll;
    Ref<Picture> ladleSr;
    Ref<WaffleBowl> bowl;

    void Pressed() override;

    SCENE(WaffleLadle, FIELDS(anim, coll, ladleSr, bowl))
};
} // namespace Yumvale::Waffle
