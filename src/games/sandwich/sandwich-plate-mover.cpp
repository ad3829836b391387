/*
 * Lets a finger carry the served sandwich: dropped on a customer it glides to the mouth and is
 * bitten, elsewhere it goes home.
 */
#include "games/sandwich/sandwich-plate-mover.h"

#include "games/sandwich/sandwich-character.h"
#include "games/sandwich/sandwich-plate.h"
#include "toolkit/fingers/found-at.h"

using Common::DroppedOn;

namespace Yumvale::Sandwich
{
void SandwichPlateMover::StoreData()
{
    coll = Get<Collider>();
    IsCollider(false);
    plate = object.Parent()->Get<SandwichPlate>();
}

void SandwichPlateMover::Taken() { PlayCommonSound(Clip::Tap); }

bool SandwichPlateMover::Used()
{
    Ref<SandwichCharacter> eater = DroppedOn<SandwichCharacter>(object);
    if (!eater)
        return false;
    // Measured from the next bite: with the mouth at x 5 and the bite at 3, the whole sandwich
    // moves by 2.
    Vec3 toMouth = eater->mouthPos->Position() - plate->NextBite();
    object.MoveTo(object.Position() + toMouth, 0.3f).Then([this] { plate->Eat(); });
    return true;
}

void SandwichPlateMover::Missed()
{
    PlayCommonSound(Clip::Miss);
    GoHome();
}

SCENE_TYPE(SandwichPlateMover)
} // namespace Yumvale::Sandwich
