// A spoonful of batter. Dragged onto the maker it fills the mould.
#pragma once

#include "games/waffle/waffle-assets.h"
#include "stage/animation.h"
#include "stage/drawing.h"
#include "stage/physics.h"

namespace Yumvale::Waffle
{
class WaffleMaker;

class WaffleSpoon : public Component
{
public:
    Ref<Picture> SauceLiquid() const { return sauce; }

    void IsActive(bool isActive) { object.Show(isActive); }
    void IsCollider(bool isEnabled);
    void AssignColorToParticle();
    void UpdateLayer(int layer);
    void PlayAnimation(ENUM::AnimationName clipName);

private:
    Ref<Particles> particle;
    Ref<Picture> sauce;
    Ref<BoxCollider> coll;
    Ref<Animation> anim;
    Ref<SortingGroup> sortingGroup;
    Vec3 offSet{0}, defPos{0};
    int defLayer = 0;

    void FirstFrame() override;
    void Pressed() override;
    void Dragged() override;
    void Released() override;
    void PourInto(Ref<WaffleMaker> maker);
    void Pour(Ref<WaffleMaker> maker);

    SCENE(WaffleSpoon, FIELDS(particle, sauce, coll, anim))
};
} // namespace Yumvale::Waffle
