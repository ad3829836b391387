#include "games/park/making-machine.h"

#include "games/park/food-controller.h"
#include "services/sound-manager.h"
#include "stage/animation.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::Park
{
SCENE_TYPE(Ingredient)
SCENE_TYPE(MakingMachine)

namespace
{
constexpr float sinkingTime = 0.6f;
}

void MakingMachine::TakeBack(Entity& item)
{
    bool isResult = std::ranges::any_of(results, [&](const Template<Entity>& one)
                                        { return one.Original().object.Name() == item.object.Name(); });
    if (keepsResult && isResult)
        HandleCurrentDroppedItem(item);
    else
        DropHolder::TakeBack(item);
}

// Juice has the colour of what it is made of, and what is ready to eat has none.
bool MakingMachine::Accepts(const Entity& item) const
{
    return DropHolder::Accepts(item) && (juiceMixSprit.empty() || item.Get<FoodController>());
}

void MakingMachine::Captured(Entity& item)
{
    Ref<Ingredient> ingredient = item.Get<Ingredient>();
    size_t other = surprises ? size_t(RandomInt(0, int(results.size()))) : results.size() - 1;
    Make(item, ingredient && !surprises ? std::min(size_t(std::max(ingredient->id, 0)), other) : other);
}

Routine MakingMachine::Make(Ref<Entity> ingredient, size_t which)
{
    Get<Collider>()->SwitchOff();
    Ref<FoodController> food = ingredient->Get<FoodController>();
    Color juice = food ? food->FoodColor : Color();
    for (const Ref<Picture>& mixed : juiceMixSprit)
        mixed->color = juice;
    ingredient->collider2d->SwitchOff();
    currentDroppedItem = nullptr;
    SoundManager::instance->PlaySfxSound(workSound);
    object.GetInChildren<Animation>()->Play(workAnim);
    ingredient->object.ScaleTo(0.3f, sinkingTime);
    co_await Seconds(sinkingTime);
    ingredient->object.Hide(); // and still there for the next visit, until there is something else
    co_await Seconds(makingTime - sinkingTime);

    Destroy(ingredient->object);
    Entity& result = Spawn(results.at(which), *createPos);
    if (Ref<Object> liquid = result.object.Child("Liquid"))
        liquid->GetInChildren<Picture>()->color = juice;
    if (doneSound)
        SoundManager::instance->PlaySfxSound(doneSound);
    if (keepsResult)
        HandleCurrentDroppedItem(result);
    else
        result.PushOut();
    co_await Seconds(0.5f);
    Get<Collider>()->SwitchOn();
}
} // namespace Yumvale::Park
