/*
 * Lets a bottle be carried to the place that its step names. Over the step's target, Used hides
 * it, sends it home and hands the pouring to the baking machine; elsewhere it changes nothing and
 * returns false.
 */
#include "games/donut/salt-bottle.h"

#include "toolkit/baking/baking-machine.h"
#include "toolkit/baking/baking-step.h"

namespace Yumvale::DonutMaking
{
std::optional<Vec2> SaltBottleDonutMaking::WantedAt() const { return step->Place(); }

void SaltBottleDonutMaking::Taken() { PlayCommonSound(Baking::Clip::Taken); }

bool SaltBottleDonutMaking::Used()
{
    Ref<Collider> bowl = step->TargetAt(object.Position());
    if (!bowl)
        return false;
    object.Hide(); // until its panel comes back
    object.SetLocalPosition(*home);
    PutDown();
    Baking::BakingMachine::instance->Select(*step, 0, *bowl);
    return true;
}

SCENE_TYPE(SaltBottleDonutMaking)
} // namespace Yumvale::DonutMaking
