/*
 * Turns a dropped fruit into ice cream of its colour and takes toppings on the cones. Cook waits
 * for the fall, starts the machine, and ends with SpawnIceCream, which fills each place with a
 * cone and releases them together. Later a shaken bottle reaches the cone nearest to it through
 * TakeAddOn, while WantsAddOn names the cone a bottle should go to.
 */
#include "games/meal/meal-time-ice-cream-machine-controller.h"

#include "games/meal/meal-time-add-on.h"
#include "stage/animation.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::MealTime
{
Routine MealTimeIceCreamMachineController::Cook(Template<MealTimeCoockingItem> food)
{
    constexpr float aboveView = 4;
    Ref<MealTimeCoockingItem> fruit = DropFrom(aboveView, food, *coockedItemPos);
    fruit->Get<SortingGroup>()->order = 9; // behind the rim of the funnel
    co_await Seconds(0.5f);
    Common::PlayWithOthers(foodDropSound, true, 0);
    co_await fruit->object.MoveLocalYTo(0, 0.5f).Ease(Ease::OutBounce);

    // Copied now, since the fruit is destroyed before the cones are made.
    Color flavour = fruit->color;
    scoop->color = cream->color = flavour;
    iceAnimator->Play("ICE_CREAM");
    Common::PlayWithOthers(churning, true, 0);
    // Not waited for: the fruit is gone after one second, within the one and a half that follow.
    fruit->object.ScaleTo(0, 1).Then([fruit] { Destroy(fruit->object); });
    co_await Seconds(1.5f);
    co_await SpawnIceCream(flavour);
}

Routine MealTimeIceCreamMachineController::SpawnIceCream(Color flavour)
{
    constexpr float growing = 0.5f;
    Common::PlayWithOthers(ready, true, 0);
    for (const Ref<Object>& place : CoockedItemPos)
    {
        MealTimeIceCreamController& cone = Create(iceCreamPrefab, *place);
        cone.SetFlavour(flavour);
        // The prefab's own size is read before it is set to 0, as it is the goal of the growth.
        Vec3 size = cone.object.Scale();
        cone.object.SetScale(0);
        cone.object.ScaleTo(size, growing).Ease(Ease::OutBack);
        // The cone already belongs to its place, so it starts at the spout and moving to local
        // zero brings it home.
        cone.object.SetPosition(spawnPos->Position());
        cone.object.MoveLocalTo(Vec3(0), growing);
    }
    co_await Seconds(growing);
    // Released only after all have arrived, so none can be taken while it still grows or moves.
    for (const Ref<MealTimeCoockingItem>& cone : Items())
        cone->isCoocked = true;
}

bool MealTimeIceCreamMachineController::TakeAddOn(const MealTimeAddOn& bottle, Vec2 at)
{
    // A place whose cone is gone gives none, and false tells the bottle that nothing was hit.
    auto cone = NearestPlace(at)->GetInChildren<MealTimeIceCreamController>();
    if (cone)
        cone->AddTopping(bottle.topping, bottle.Contents());
    return bool(cone);
}

std::optional<Vec2> MealTimeIceCreamMachineController::WantsAddOn() const
{
    Ref<MealTimeIceCreamController> barest;
    for (const Ref<MealTimeCoockingItem>& item : Items())
        if (Ref<MealTimeIceCreamController> cone = item->Get<MealTimeIceCreamController>())
            if (!barest || cone->Toppings() < barest->Toppings())
                barest = cone;
    return barest ? Common::MiddleInView(barest->object) : std::nullopt;
}

SCENE_TYPE(MealTimeIceCreamMachineController)
} // namespace Yumvale::MealTime
