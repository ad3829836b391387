/*
 * Plays a guest's visit: walking in, eating, refusing and leaving. Eat takes a food apart in
 * order, first the pieces that tower above it, then bite by bite if it has Bites, and last what
 * remains. isEating is set for the whole meal, and isServed tells whether a main food was eaten.
 */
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
    co_await object.MoveYTo(standsAt, 0.5f).Ease(Ease::OutBack).Delay(1);
    guest->who->Play("Wave");
    co_await Seconds(1.5f);
}

Routine Animal::Eat(Ref<DragableFoodTopping> food)
{
    isEating = true;
    // Copied now, since the food is destroyed by the time this is needed.
    bool isMainFood = food->isMainFood;
    Ref<Object> eaten = food->object;
    food->TakeOffUmbrella();
    eaten->SetParent({});
    guest->OpenMouth(false);
    guest->Say(Voice::Eats);
    co_await eaten->ScaleTo(eaten->Scale() * guest->SizeAtMouth(*eaten), 0.15f);
    Ref<Common::Bites> bites = eaten->Get<Common::Bites>();
    std::vector<Ref<Object>> tower = eaten->Children();
    // Only pieces higher than the limit are eaten singly. Without Bites the limit is 0: of pieces
    // at 0 and 0.5 just the upper one stays in the list.
    std::erase_if(tower, [above = bites ? reachOfBites : 0](const Ref<Object>& piece)
                  { return piece->LocalPosition().y <= above; });
    co_await EatOff(eaten, tower);
    if (bites)
        co_await EatBites(eaten, bites);
    co_await Swallow(eaten, 0.2f);
    isEating = false;
    // A topping eaten after the main food leaves this set; ShowDisgust clears it.
    isServed |= isMainFood;
}

// From the top, and the rest moves up to the mouth.
Routine Animal::EatOff(Ref<Object> food, std::vector<Ref<Object>> pieces)
{
    // Starts with the last piece, so the list must run from bottom to top. The whole food is
    // shifted until that piece is at the mouth.
    for (; !pieces.empty(); pieces.pop_back())
    {
        co_await food->MoveBy(guest->mouth->Position() - pieces.back()->Position(), 0.1f);
        co_await Swallow(pieces.back(), 0.15f);
    }
}

// Eats the given pieces off the stick but leaves the stick itself, and isServed, as they are.
Routine Animal::EatFrom(Ref<Object> stick, std::vector<Ref<Object>> pieces)
{
    isEating = true;
    guest->OpenMouth(false);
    guest->Say(Voice::Eats);
    co_await EatOff(stick, pieces);
    isEating = false;
}

// Before each bite the food is moved so that the next bite lies beside the mouth; an eaten-up food
// ends the loop at once.
Routine Animal::EatBites(Ref<Object> food, Ref<Common::Bites> bites)
{
    while (bites->Left() > 0)
    {
        guest->who->Play("Eating");
        co_await food->MoveBy(guest->BesideMouth() - bites->Next(), 0.12f);
        bites->Bite();
        co_await Seconds(0.26f);
    }
}

// Shrinking and moving take the same time, so awaiting the move covers both before the food is
// destroyed.
Routine Animal::Swallow(Ref<Object> food, float seconds)
{
    guest->who->Play("Eating");
    food->ScaleTo(0.2f, seconds);
    co_await food->MoveTo(guest->mouth->Position(), seconds);
    Destroy(food);
}

Routine Animal::ShowDisgust()
{
    isServed = false;
    PlayCommonSoundSpecific(Clip::Refused);
    guest->Say(Voice::Dislikes);
    guest->who->Play("EatingBad");
    co_await Seconds(1.5f);
}

// An unhappy guest first plays its angry clip to the end. The object is destroyed after the walk,
// so nothing may use the animal afterwards.
Routine Animal::ExitToScene(bool isHappy)
{
    if (!isHappy)
    {
        PlayCommonSoundSpecific(Clip::Angry);
        guest->who->Play("Angry");
        co_await Seconds(guest->who->Get<Animation>()->Length("Angry"));
    }
    guest->Say(isHappy ? Voice::Leaves : Voice::Dislikes);
    co_await guest->Walk(exitAt, isHappy ? "Walk" : "WalkSulking");
    Destroy(object);
}

SCENE_TYPE(Animal)
} // namespace Yumvale::AnimalCanteen
