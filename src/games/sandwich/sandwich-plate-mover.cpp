#include "games/sandwich/sandwich-plate-mover.h"

#include "games/sandwich/sandwich-character.h"
#include "games/sandwich/sandwich-plate.h"
#include "stage/pointer.h"
#include "toolkit/found-at.h"
#include "toolkit/hint.h"

using Common::DroppedOn;
using Common::Hint;

namespace Yumvale::Sandwich
{
void SandwichPlateMover::StoreData()
{
    defPos = object.LocalPosition();
    coll = Get<Collider>();
    IsCollider(false);
    plate = object.Parent()->Get<SandwichPlate>();
}

void SandwichPlateMover::Pressed()
{
    CommonSound(Clip::Tap);
    IsCollider(false);
    Hint::Off();
    offSet = object.Position() - Pointer::World();
}

void SandwichPlateMover::Dragged() { object.SetPosition(Pointer::World() + offSet); }

void SandwichPlateMover::Released()
{
    if (Ref<SandwichCharacter> eater = DroppedOn<SandwichCharacter>(object))
    {
        Vec3 toMouth = eater->mouthPos->Position() - plate->NextBite();
        object.MoveTo(object.Position() + toMouth, 0.3f).Then([this] { plate->Eat(); });
        return;
    }
    CommonSound(Clip::Miss);
    BackToDefault(false);
}

void SandwichPlateMover::BackToDefault(bool isDone)
{
    object.MoveLocalTo(defPos, 0.5f).Then([this, isDone] { IsCollider(!isDone); });
}

SCENE_TYPE(SandwichPlateMover)
} // namespace Yumvale::Sandwich
