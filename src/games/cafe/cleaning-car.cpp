/*
 * Clears the table in two trips of the car. The first takes the dish away; the second brings
 * sponge and spray and lasts until the bubbles are gone. What can be carried is switched on step
 * by step, so that the crumbs come before the bubbles.
 */
#include "games/cafe/cleaning-car.h"

#include "games/cafe/audio-clip-so.h"

#include "games/cafe/dining-table.h"
#include "games/cafe/sponge.h"
#include "games/cafe/spray.h"
#include "toolkit/hints/hint.h"

using Common::Hint;

namespace Yumvale::DodozedAzer
{
Routine CleaningCar::PlayCleanningProcess(Ref<Object> dish)
{
    co_await Enter(car);
    co_await Carry(dish, cleaningCarPlate);
    Play(Clip::plateDropAudio);
    dish->SetParent(cleaningCarPlate);
    dish->ScaleTo(dish->Scale() * 0.7f, 0.2f);
    co_await dish->MoveLocalTo(Vec3(0), 0.2f);
    co_await Leave(car);
    // Only now, out of sight: as a child of the car's plate it has left with the car.
    Destroy(dish);

    sponge->object.Show();
    spray->object.Show();
    co_await Enter(car);
    sponge->canBeCarried = true;

    Hint::Drag(sponge, [this] { return diningTable->Mess(); });
    co_await Until([this] { return sponge->IsMessyDrag(); });
    spray->canBeCarried = true;
    Hint::Drag(spray, [this] { return diningTable->BubbleBy(diningTable->dinningPlate->Position()); });
    co_await Until([this] { return spray->IsHeld(); });
    // The sponge stays usable until the spray is in hand, so that there is no moment without a
    // tool.
    sponge->canBeCarried = false;
    co_await Until([this] { return spray->IsClean(); });
    Hint::Off();
    spray->canBeCarried = false;

    diningTable->DestroyBubble();
    Play(Clip::yayCheersAudio);
    Destroy(CopyShown(blastConfeti.Original(), object), 5);
    co_await Seconds(2);
    co_await Leave(car);
    sponge->object.Hide();
    spray->object.Hide();
}

SCENE_TYPE(CleaningCar)
} // namespace Yumvale::DodozedAzer
