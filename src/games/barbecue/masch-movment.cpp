#include "games/barbecue/masch-movment.h"

#include "games/barbecue/sounds.h"
#include "stage/animation.h"
#include "stage/physics.h"
#include "toolkit/hints/hint.h"
#include "toolkit/hints/patient-hand.h"

using Common::Hint;

namespace Yumvale::BBQ
{
// Bodies that push each other can get through any wall, and without it the sauce could never be finished.
void SmatchFood::Frame()
{
    constexpr Vec2 middle(0, 2), tank(3.9f, 5.4f);
    Vec2 from = glm::abs(Vec2(object.LocalPosition()) - middle);
    if (from.x < tank.x && from.y < tank.y)
        return;
    object.SetLocalPosition(middle);
    Get<Body>()->SetVelocity({0, 0});
}

void SmatchFood::SmatchEffect()
{
    for (const Template<Particles>& splash : {particle1, particle2})
        Create(splash, object.Position()).color = FruitSmatchColor;
    object.ScaleTo(object.Scale() * Vec3(1.2f, 0.3f, 1), 0.1f).Then([this] { object.Hide(); });
}

Routine MaschMovment::Mash()
{
    for (const Ref<SmatchFood>& food : foods)
        food->Chosen.Add(this, &MaschMovment::SmatchFoodPosition);
    isActive = true;
    Hint::Tap([this] { return FoodLeft(); });
    co_await Until([this] { return isActive && !FoodLeft(); });
    Hint::Off();
    co_await PureBottleAnimation();
}

Ref<Object> MaschMovment::FoodLeft() const
{
    for (const Ref<SmatchFood>& food : foods)
        if (food->object.IsShown())
            return food->object;
    return {};
}

Routine MaschMovment::HitThePosition(Ref<SmatchFood> food)
{
    if (!std::exchange(isActive, false))
        co_return;
    Vec3 rest = blendLine->LocalPosition();
    co_await parentBlend->MoveXTo(food->object.Position().x, 0.1f);
    co_await blendLine->MoveYTo(food->object.Position().y, 0.2f);
    food->SmatchEffect();
    Common::GoesWell();
    PlayCommonSoundSpecific(Clip::SmatchFood, true);
    waterLevel->MoveBy({0, rise, 0}, 0.2f);
    waterAnimator->Play("Splash");
    Mix(food->FruitSmatchColor);
    co_await Seconds(0.12f);
    co_await blendLine->MoveLocalTo(rest, 0.2f);
    isActive = true;
}

// The last foods count most.
void MaschMovment::Mix(Color juice)
{
    waterColor = Lerp(waterColor, juice, 0.5f).WithAlpha(0.8f);
    waterSprite->TintTo(waterColor, 0.5f);
}

Routine MaschMovment::PureBottleAnimation()
{
    ketchapParticle->color = waterColor.WithAlpha(1);
    for (const Ref<Picture>& part : ketchapBtl->GetAllInChildren<Picture>(true))
        part->color = waterColor.WithAlpha(part->color.a);
    Leave(blendLine);
    Enter(ketchapBtl);
    co_await waterTank->MoveTo(pourPlace->Position(), 0.8f).Ease(Ease::InOutQuad);

    ketchapBtl->GetInChildren<Animation>()->Play("Open");
    co_await Seconds(0.5f);
    waterTank->Child("Glass")->TurnTo({0, 0, 100}, 0.5f);
    waterLevel->MoveBy({0, -6, 0}, 2.6f).Ease(Ease::Linear);
    co_await Seconds(0.4f);
    PlayCommonSoundSpecific(Clip::SoucePuring);
    ketchapParticle->Play();
    co_await Seconds(2);
    ketchapParticle->Stop();
    co_await Seconds(0.3f); // the last of it still falls
    Leave(waterTank);
    co_await Animate(ketchapBtl, "Close");
}

SCENE_TYPE(SmatchFood)
SCENE_TYPE(MaschMovment)
} // namespace Yumvale::BBQ
