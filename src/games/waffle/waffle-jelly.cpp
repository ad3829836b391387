#include "games/waffle/waffle-jelly.h"

#include "games/waffle/waffle-maker.h"
#include "games/waffle/waffle-manager.h"
#include "games/waffle/waffle-scratch.h"
#include "games/waffle/waffle.h"

namespace Yumvale::Waffle
{
void WaffleJelly::FirstFrame()
{
    defPos = object.LocalPosition();
    Movement(ENUM::Sequence::Second, 0);
}

void WaffleJelly::AssignColor(Color color)
{
    if (liquidJelly && ladleJelly)
        liquidJelly->color = ladleJelly->color = color.WithAlpha(1);
}

void WaffleJelly::Movement(ENUM::Sequence seq, float duration)
{
    constexpr float outOfView = 15;
    object.MoveLocalXTo(defPos.x + (seq == ENUM::Sequence::First ? 0 : outOfView), duration);
    if (duration > 0)
        PlayCommonSound(Clip::Slide);
}

void WaffleJelly::Finish(float duration)
{
    canBeCarried = false;
    GoHome(0.5f, [this, duration] { Movement(ENUM::Sequence::Second, duration); });
}

// ---- Carried by the finger ----

WaffleScratch& WaffleJelly::Plain() const { return *WaffleManager::Instance->waffleMaker->waffle->waffleScratch; }

void WaffleJelly::Dragged()
{
    Carried::Dragged();
    if (isHeld && Plain().EraseAtWorldPosition(root->ToWorld(-offsetLadle)))
        PlayCommonSoundSpecific(Clip::JamSpread);
}

void WaffleJelly::Missed()
{
    Plain().Rest();
    GoHome();
}

SCENE_TYPE(WaffleJelly)
} // namespace Yumvale::Waffle
