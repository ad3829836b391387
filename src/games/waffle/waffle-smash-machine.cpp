#include "games/waffle/waffle-smash-machine.h"

#include "games/waffle/waffle-fruit.h"
#include "games/waffle/waffle-jelly.h"
#include "games/waffle/waffle-manager.h"
#include "games/waffle/waffle-ui-manager.h"

namespace Yumvale::Waffle
{
void WaffleSmashMachine::HitThePosition(Ref<WaffleFruit> foodSelf)
{
    if (isActive)
        Smash(foodSelf);
}

Routine WaffleSmashMachine::Smash(Ref<WaffleFruit> fruit)
{
    constexpr float headRest = -2.82f, rise = 0.3f;
    isActive = false;
    Color mixed = Lerp(waterColor, fruit->FruitSmatchColor, 0.2f);
    WaffleManager::Instance->jelly->AssignColor(mixed);
    co_await parentBlend->MoveXTo(fruit->object.Position().x, 0.1f);
    co_await blendLine->MoveYTo(fruit->object.Position().y, 0.2f);

    waterLevel->MoveYTo(waterLevel->Position().y + rise, 0.2f);
    if (waterAnimator)
        waterAnimator->Play(waterAnimClip);
    fruit->SmatchEffect();
    waterColor = mixed.WithAlpha(0.5f);
    waterSprite->TintTo(waterColor, 0.5f);
    PlayCommonSound(Clip::Smash);
    co_await blendLine->MoveLocalYTo(headRest, 0.2f).Delay(0.12f);

    isActive = true;
    WaffleUIManager::Instance->OnTapProgress();
}

SCENE_TYPE(WaffleSmashMachine)
} // namespace Yumvale::Waffle
