/*
 * Puts the cake on the animal's head, runs off with it, and then sets both down at the party.
 */
#include "games/baking/platipus-scripts.h"

#include "games/baking/cutcake-final.h"

namespace Yumvale::CakeMaking
{
Routine PlatipusScripts::ActivityAfterGetCake(Ref<CutcakeFinal> cake)
{
    Who().Play("HandUpIdle");
    Who().Say(Common::Voice::Likes);
    cake->object.SetParent(onHead);
    cake->object.ScaleTo(0.5f, 0.4f);
    cake->object.JumpLocalTo(Vec3(0), 0.5f, 0.4f);
    // Longer than the 0.4 seconds of the cake's tweens, so it has landed before the run starts.
    co_await Seconds(0.6f);

    Who().Play("Run");
    co_await object.MoveXTo(object.Position().x - 13, 0.9f).Ease(Ease::InQuad);

    // defPos was noted in Created, before the run, so the way back doesn't depend on where the run
    // ended.
    object.SetPosition(defPos + Vec3(0, 1, 0));
    crown->Show();
    cake->StandOn(*tablePos);
}

// It is its birthday: it also says thank you.
void PlatipusScripts::EnjoyIt()
{
    BirthDayAnimal::EnjoyIt();
    After(2.1f, [this] { Who().Say(Common::Voice::Thanks); });
}

SCENE_TYPE(PlatipusScripts)
} // namespace Yumvale::CakeMaking
