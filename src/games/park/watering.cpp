/*
 * Grows seeds and pours what waters them. FireExtinguisher and CloudObject tell their WaterDrop
 * when to start and stop, and while it pours water it looks straight down in each frame and calls
 * SeedGrowth on a Seed it hits. The seed keeps its stage in growthIndex, and its Frame watches the
 * dropRef of what it bore: once that is no longer the seed's own object, a new round begins.
 */
#include "games/park/watering.h"

#include "games/park/camera-drag-lock.h"
#include "games/park/character.h"
#include "games/park/drag.h"
#include "games/park/drop-holder.h"
#include "services/sound-manager.h"
#include "stage/animation.h"
#include "toolkit/sounds/game-sounds.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::Park
{
SCENE_TYPE(Seed)
SCENE_TYPE(WaterDrop)
SCENE_TYPE(FireExtinguisher)
SCENE_TYPE(CloudObject)

// ---- What grows ----

void Seed::SeedGrowth()
{
    // Water arrives in every frame, but isWatered lets only one watering count per second. A
    // sapling held under it goes from 0 to 1 at once and to 2 a second later; a flower goes
    // straight to 2.
    if (isWatered || growthIndex == 2)
        return;
    isWatered = true;
    After(1, [this] { isWatered = false; });
    SoundManager::instance->PlaySfxSound(growSound);
    GrowTo(isFlower ? 2 : growthIndex + 1);
}

void Seed::RestoreState(const Json& state)
{
    // A saved 0, or anything unexpected, leaves the seed as it began. A restored 2 bears a new
    // fruit, since only the stage is saved.
    if (state == 1 || state == 2)
        GrowTo(state.get<int>());
}

void Seed::GrowTo(int index)
{
    growthIndex = index;
    object.GetInChildren<Animation>()->Play(growthIndex == 1 ? "sprout" : stateName);
    if (growthIndex == 1 || !(isSapling || isFlower) || veg.empty())
        return;
    Bear(Spawn(OneOf(veg), *fruitPos));
    spawnedVeg->object.PunchScale({0.4f, 0.4f, 0}, 0.5f, 3);
    withering = After(1.5f, [this] { object.GetInChildren<Animation>()->Play("Idle"); }); // only the bed stays
}

void Seed::TakeBack(Entity& fruit)
{
    if (spawnedVeg)
        Destroy(spawnedVeg->object);
    fruit.object.SetPosition(fruitPos->Position());
    fruit.ShowShadow(false);
    Bear(fruit);
}

void Seed::Bear(Entity& fruit)
{
    spawnedVeg = fruit;
    fruit.dropRef = object; // until a finger takes it
    const SortingGroup& bed = *Get<SortingGroup>();
    fruit.GoToLayer(bed.sortingLayer, bed.order + 1); // before its leaves
}

void Seed::Frame()
{
    // While the fruit still hangs here, its dropRef is this object and nothing happens. A seed
    // that is neither sapling nor flower never gets past this line.
    if (growthIndex < 2 || !(isSapling || isFlower) || (spawnedVeg && spawnedVeg->dropRef == &object))
        return;
    growthIndex = 0;
    // The delayed Idle would otherwise cut into the new round: with the fruit taken at once and
    // the seed watered again after 1.2 seconds, it would replace the sprout at 1.5.
    withering.Cancel();
    object.GetInChildren<Animation>()->Play("Idle");
    // The timer of the last round may still run if watering was quicker than it; left alone, it
    // would ripen this round too early.
    next.Cancel();
    next = After(RandomFloat(minTime, maxTime),
                 [this]
                 {
                     // Waterings may have brought it to 2 in the meantime, and it must not bear
                     // twice.
                     if (growthIndex < 2)
                         GrowTo(2);
                 });
}

// ---- What waters ----

void WaterDrop::Pour(bool pours)
{
    // Only a change acts, so repeated calls neither restart the particles nor the sound.
    if (std::exchange(isPouring, pours) == pours)
        return;
    if (pours)
    {
        particle->Play();
        Common::PlayLooped(waterSound);
    }
    else
    {
        particle->Stop();
        Common::Silence(waterSound);
    }
}

void WaterDrop::Frame()
{
    if (!isPouring || !isWater)
        return;
    // The first seed among the hits takes the water and ends the search; characters that come
    // before it are rinsed.
    for (const Hit& hit : HitsAlong(object.Position(), {0, -1}, reach))
        if (Ref<Seed> seed = hit.collider->Get<Seed>())
        {
            seed->SeedGrowth();
            return;
        }
        else if (Ref<Character> somebody = hit.collider->Get<Character>())
            somebody->Rinse();
}

void WaterDrop::Disabled()
{
    // Frame no longer runs when this is disabled, but the looped sound would play on. Clearing the
    // flag lets the next Pour(true) count as a change.
    if (isPouring)
        Common::Silence(waterSound);
    isPouring = false;
}

void FireExtinguisher::Frame()
{
    Ref<Entity> can = Get<Entity>();
    bool isCarried = can->isClick && !can->upConnectedItem;
    // Turning and pouring start only when the can is taken up or let go, not anew in each frame.
    if (std::exchange(isTilted, isCarried) == isCarried)
        return;
    tappedItem->TurnTo({0, 0, isCarried ? tilt : 0}, 0.2f);
    waterDropPoint->Pour(isCarried);
}

void CloudObject::Enter()
{
    CameraDragLock::Set(*this, CAMERADRAGLOCK::FULL, finger);
    object.PunchScale({0.1f, 0.1f, 0}, 0.3f, 2);
    waterDropPoint->Pour(true);
}

void CloudObject::Drag()
{
    Vec2 at(Camera::Main()->ToWorld(movedTouchPosition)), from(Camera::Main()->ToWorld(startTouchPosition));
    Vec2 place(std::clamp(at.x, leftPos, rightPos), std::clamp(at.y, downPos, upPos));
    // The comparison tells whether the clamp changed x: with limits of -5 and 5, a finger at 3
    // gives PARTIAL, and one at 6 leaves the cloud at 5 and gives FULL.
    if (glm::distance(from, at) > startThreshold) // the park doesn't scroll on without it
        CameraDragLock::Set(*this, place.x == at.x ? CAMERADRAGLOCK::PARTIAL : CAMERADRAGLOCK::FULL, finger);
    object.SetPosition(place);
}

void CloudObject::Exit()
{
    CameraDragLock::Set(*this, CAMERADRAGLOCK::NONE, finger);
    waterDropPoint->Pour(false);
}
} // namespace Yumvale::Park
