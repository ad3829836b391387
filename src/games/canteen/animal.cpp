#include "games/canteen/animal.h"

#include "games/canteen/dragable-food-topping.h"
#include "games/canteen/sounds.h"
#include "stage/animation.h"
#include "toolkit/customers/bites.h"

using Common::Voice;

namespace Yumvale::AnimalCanteen
{
Routine Animal::MoveToScene()
{
    guest->Say(Voice::Arrives);
    co_await object.MoveYTo(standsAt, 0.5f).Ease(Ease::OutBack);
    guest->who->Play("Wave");
    co_await Seconds(1);
}

Routine Animal::Eat(Ref<DragableFoodTopping> food)
{
    Ref<Object> eaten = food->object;
    Ref<Common::Bites> bites = eaten->GetInChildren<Common::Bites>();
    isServed = food->isMainFood;
    eaten->SetParent({});
    guest->OpenMouth(false);
    guest->PlayAnimation("Eating", Voice::Eats);
    while (bites && bites->Left() > 0)
    {
        co_await eaten->MoveBy(guest->mouth->Position() - bites->Next(), 0.12f);
        bites->Bite();
        co_await Seconds(0.3f);
    }
    eaten->ScaleTo(0, 0.2f);
    co_await eaten->MoveTo(guest->mouth->Position(), 0.2f);
    Destroy(eaten);
}

Routine Animal::ShowDisgust()
{
    isServed = false;
    PlayCommonSoundSpecific(Clip::Refused);
    guest->Say(Voice::Dislikes);
    guest->who->Play("EatingBad");
    co_await Seconds(guest->who->Get<Animation>()->Length("EatingBad"));
}

Routine Animal::ExitToScene(bool isHappy)
{
    if (!isHappy)
    {
        PlayCommonSoundSpecific(Clip::Angry);
        guest->who->Play("Angry");
        co_await Seconds(guest->who->Get<Animation>()->Length("Angry"));
    }
    guest->Say(isHappy ? Voice::Leaves : Voice::Dislikes);
    co_await guest->Walk(exitAt);
    Destroy(object);
}

SCENE_TYPE(Animal)
} // namespace Yumvale::AnimalCanteen
