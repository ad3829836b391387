#include "games/waffle/waffle-smash-machine.h"

#include "games/waffle/waffle-fruit.h"
#include "games/waffle/waffle-jelly.h"
#include "games/waffle/waffle-manager.h"
#include "games/waffle/waffle-ui-manager.h"
#include "stage/pointer.h"

namespace Yumvale::Waffle
{
namespace
{
// Many fruits together would make a grey jam; it shall look as good as they do.
Color Juicy(Color mixed)
{
    constexpr float fullness = 0.68f, brightness = 1;
    float high = std::max({mixed.r, mixed.g, mixed.b}), low = std::min({mixed.r, mixed.g, mixed.b});
    if (high - low < 0.01f)
        return mixed;
    float apart = std::max(fullness * high / (high - low), 1.f), brighter = std::max(brightness / high, 1.f);
    auto juicy = [&](float part) { return (high - (high - part) * apart) * brighter; };
    return {juicy(mixed.r), juicy(mixed.g), juicy(mixed.b), mixed.a};
}
} // namespace

void WaffleSmashMachine::Pressed()
{
    PlayCommonSound(Clip::Pressed);
    SmashNearest(Pointer::World());
}

void WaffleSmashMachine::SmashNearest(Vec2 place)
{
    auto fruits = FindAll<WaffleFruit>();
    auto distance = [place](const auto& fruit) { return glm::distance(Vec2(fruit->object.Position()), place); };
    auto nearest =
        std::min_element(fruits.begin(), fruits.end(),
                         [&](const auto& one, const auto& other) { return distance(one) < distance(other); });
    if (nearest != fruits.end())
        HitThePosition(*nearest);
}

Vec3 WaffleSmashMachine::Above(Vec2 place) const
{
    constexpr float halfWidth = 2.6f, aboveFruits = 1.5f;
    Vec2 middle = object.Position();
    return {std::clamp(place.x, middle.x - halfWidth, middle.x + halfWidth), std::max(place.y, middle.y + aboveFruits),
            0};
}

void WaffleSmashMachine::HitThePosition(Ref<WaffleFruit> foodSelf)
{
    if (isActive)
        Smash(foodSelf);
}

Routine WaffleSmashMachine::Smash(Ref<WaffleFruit> fruit)
{
    constexpr float headRest = -2.82f, rise = 0.3f;
    isActive = false;
    waterColor = Lerp(waterColor, fruit->FruitSmatchColor, 0.2f);
    Color juice = Juicy(waterColor);
    WaffleManager::Instance->jelly->AssignColor(juice);
    co_await parentBlend->MoveXTo(fruit->object.Position().x, 0.1f);
    co_await blendLine->MoveYTo(fruit->object.Position().y, 0.2f);

    waterLevel->MoveYTo(waterLevel->Position().y + rise, 0.2f);
    if (waterAnimator)
        waterAnimator->Play(waterAnimClip);
    fruit->SmatchEffect();
    waterSprite->TintTo(juice.WithAlpha(0.75f), 0.5f);
    PlayCommonSound(Clip::Smash);
    co_await blendLine->MoveLocalYTo(headRest, 0.2f).Delay(0.12f);

    isActive = true;
    WaffleUIManager::Instance->OnTapProgress();
}

SCENE_TYPE(WaffleSmashMachine)
} // namespace Yumvale::Waffle
