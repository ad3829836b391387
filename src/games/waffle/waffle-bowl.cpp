#include "games/waffle/waffle-bowl.h"

#include "games/waffle/waffle-ladle.h"
#include "games/waffle/waffle-spoon.h"
#include "games/waffle/waffle-ui-manager.h"
#include "toolkit/hints/hint.h"

using Common::Hint;

namespace Yumvale::Waffle
{
using State = ENUM::AnimationName;

void WaffleBowl::FirstFrame()
{
    coll = Get<BoxCollider>();
    defPos = object.LocalPosition();
    bottleAnim->object.Parent()->Hide();
    spoon->IsActive(false);
    ladle->IsActive(false);
}

void WaffleBowl::IsCollider(bool isEnabled)
{
    if (coll)
        coll->SwitchOn(isEnabled);
}

void WaffleBowl::Movement(ENUM::Sequence seq, float duration)
{
    switch (seq)
    {
    case ENUM::Sequence::First: object.MoveLocalXTo(-17, duration); break;
    case ENUM::Sequence::Second:
        object.StopTweens();
        object.SetLocalPosition(defPos + Vec3(10, 0, 0));
        object.MoveLocalXTo(defPos.x + 2.3f, duration);
        break;
    case ENUM::Sequence::Third: object.MoveLocalXTo(57, duration); break;
    default: break;
    }
    PlayCommonSound(Clip::Slide);
}

void WaffleBowl::PlayAnimation(State clipName)
{
    if (anim)
        anim->Play(NameOf(clipName));
}

void WaffleBowl::Match(ENUM::Number num, Sprite mainSp, Color color, Sprite body, Sprite cap)
{
    if (num == ENUM::Number::One)
        TakeIngredient(mainSp);
    if (num == ENUM::Number::Two)
        BottleActivity(color, body, cap);
}

void WaffleBowl::TakeIngredient(Sprite mainSp)
{
    ladle->MainSR()->sprite = mainSp;
    ladle->IsActive(true);
    if (std::exchange(hasIngredient, true))
        return;
    WaffleUIManager& ui = *WaffleUIManager::Instance;
    ui.ScrollChange(false);
    After(0.35f, [this, &ui] { Hint::Drag(ui.GetScrollPos(), object); });
}

Routine WaffleBowl::BottleActivity(Color color, Sprite body, Sprite cap)
{
    WaffleUIManager& ui = *WaffleUIManager::Instance;
    Object& bottle = *bottleAnim->object.Parent();
    ui.TouchControl(false);
    bottleBody->sprite = body;
    bottleCap->sprite = cap;
    bottleWater->color = bottleParticle->color = color;
    bottle.Show();
    bottleAnim->Play("Open");
    co_await Seconds(1);

    ladle->PlayAnimation(State::Tap);
    PlayAnimation(State::Rotation);
    liquid->color = spoon->SauceLiquid()->color = color;
    co_await Seconds(1.5f);

    bottle.Hide();
    ui.TouchControl(true);
    if (std::exchange(forOneTime, true))
        co_return;
    float arrival = ui.NextButtonMovement(0.3f);
    After(arrival, [this] { ShowHand(); });
}

// Unless the child has pressed the button on its way already.
void WaffleBowl::ShowHand()
{
    WaffleUIManager& ui = *WaffleUIManager::Instance;
    if (ui.IsMixing())
        Hint::Next(ui.NextButtonActivation(true));
}

void WaffleBowl::LadleActivation(bool isActive) { ladle->IsActive(isActive); }

SCENE_TYPE(WaffleBowl)
} // namespace Yumvale::Waffle
