// A spoonful of batter. Dragged onto the maker it fills the mould.
#pragma once

#include "games/waffle/waffle-assets.h"
#include "stage/animation.h"
#include "stage/drawing.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::Waffle
{
class WaffleMaker;

class WaffleSpoon : public Common::Carried
{
public:
    Ref<Picture> SauceLiquid() const { return sauce; }

    void IsActive(bool isActive) { object.Show(isActive); }
    void IsCollider(bool isEnabled);
    void AssignColorToParticle();
    void PlayAnimation(ENUM::AnimationName clipName);

private:
    // The scene fills these four through FIELDS. The methods for collider, particle and animation
    // do nothing where theirs is empty, but PourInto relies on sauce being set.
    Ref<Particles> particle;
    Ref<Picture> sauce;
    Ref<BoxCollider> coll;
    Ref<Animation> anim;

    // Off from the start: ButterActivity switches it on once maker, bowl and spoon have had time
    // to arrive.
    void FirstFrame() override { IsCollider(false); }
    void Taken() override { PlayCommonSound(Clip::Pressed); }
    bool Used() override;
    Routine PourInto(Ref<WaffleMaker> maker);

    SCENE(WaffleSpoon, FROM(Carried), FIELDS(particle, sauce, coll, anim))
};
} // namespace Yumvale::Waffle
