// The blender leads to the fruits.
#pragma once

#include "stage/animation.h"
#include "stage/physics.h"

namespace Yumvale::Waffle
{
class WaffleBlender : public Component
{
public:
    void IsCollider(bool isEnabled);
    void Movement(); // into view

private:
    Ref<Animation> anim;
    Ref<BoxCollider> coll;
    Vec3 defPos{0};

    void FirstFrame() override;
    void Pressed() override;

    SCENE(WaffleBlender, FIELDS(anim, coll))
};
} // namespace Yumvale::Waffle
