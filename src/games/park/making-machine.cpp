/*
 * Takes an item in, works for a while and brings out something else. Captured picks the number of
 * the result and starts Make, a coroutine that sinks and destroys the item, spawns the result and
 * hands it to the virtual Give. The mixer and the cake oven step in at Accepts, Captured and Give,
 * so the timing of the work stays in Make.
 */
#include "games/park/making-machine.h"

#include "games/park/food-controller.h"
#include "games/park/tap-props.h"
#include "services/sound-manager.h"
#include "stage/animation.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::Park
{
SCENE_TYPE(Ingredient)
SCENE_TYPE(MakingMachine)
SCENE_TYPE(DropOnMixerMachine)
SCENE_TYPE(CakeBakingMachine)

void MakingMachine::TakeBack(Entity& item)
{
    // Compared by object name. A finished result goes straight to HandleCurrentDroppedItem, as in
    // Give.
    bool isResult = std::ranges::any_of(results, [&](const Template<Entity>& one)
                                        { return one.Original().object.Name() == item.object.Name(); });
    if (keepsResult && isResult)
        HandleCurrentDroppedItem(item);
    else
        DropHolder::TakeBack(item);
}

void MakingMachine::Captured(Entity& item)
{
    Ref<Ingredient> ingredient = item.Get<Ingredient>();
    size_t other = surprises ? size_t(RandomInt(0, int(results.size()))) : results.size() - 1;
    // The id is clamped to the list: with three results, id 5 gives number 2 and id -1 gives 0.
    // Without an Ingredient the last result is taken, and a machine with surprises ignores the id.
    Make(item, ingredient && !surprises ? std::min(size_t(std::max(ingredient->id, 0)), other) : other);
}

Routine MakingMachine::Make(Ref<Entity> ingredient, size_t which)
{
    Ref<Animation> look = object.GetInChildren<Animation>();
    // Off until the end of Make, so the collider takes no touch while the machine works.
    Get<Collider>()->SwitchOff();
    ingredient->collider2d->SwitchOff();
    currentDroppedItem = nullptr;
    if (workSound)
        SoundManager::instance->PlaySfxSound(workSound);
    look->Play("start");
    ingredient->object.ScaleTo(0.3f, sinkingTime);
    co_await Seconds(sinkingTime);
    ingredient->object.Hide(); // and still there for the next visit, until there is something else
    // The sinking counts as part of the making: with 2 and 0.6 seconds, 1.4 are left here. A
    // shorter list of times lends its last entry to the higher numbers.
    co_await Seconds(makingTime.at(std::min(which, makingTime.size() - 1)) - sinkingTime);

    Destroy(ingredient->object);
    if (look->HasState("done")) // until then it works on and on
        look->Play("done");
    if (doneSound)
        SoundManager::instance->PlaySfxSound(doneSound);
    Give(Spawn(results.at(which), *createPos));
    co_await Seconds(restTime);
    Get<Collider>()->SwitchOn();
}

void MakingMachine::Give(Entity& result)
{
    if (keepsResult)
        HandleCurrentDroppedItem(result);
    else
        result.JumpOut(push);
}

// ---- The mixer ----

// What is ready to eat has no juice.
bool DropOnMixerMachine::Accepts(const Entity& item) const
{
    return MakingMachine::Accepts(item) && item.Get<FoodController>();
}

void DropOnMixerMachine::Captured(Entity& food)
{
    // Read now, because Make destroys the food before the glass that needs this colour is spawned.
    juice = food.Get<FoodController>()->FoodColor;
    for (const Ref<Picture>& mixed : juiceMixSprit)
        mixed->color = juice;
    MakingMachine::Captured(food);
}

void DropOnMixerMachine::Give(Entity& glass)
{
    glass.object.Child("Liquid")->GetInChildren<Picture>()->color = juice;
    MakingMachine::Give(glass);
}

// ---- The cake oven ----

bool CakeBakingMachine::Accepts(const Entity& item) const
{
    // The door decides here and the base class is not asked, unlike in the mixer.
    bool isShut = Get<TapToggleAnimation>()->IsOn();
    return !isShut && item.Get<FoodController>();
}

void CakeBakingMachine::Give(Entity& cake)
{
    CopyShown(puffParticle.Original(), cake.object.Position());
    MakingMachine::Give(cake);
    cake.collider2d->SwitchOff();
    // Make rests equally long after Give, so cake and machine can be touched again at about the
    // same time.
    After(restTime, [hot = Ref(cake)] { hot->collider2d->SwitchOn(); });
}
} // namespace Yumvale::Park
