/*
 * Bakes the folded burrito in the oven picked in MicroOvenSet, which therefore has to run first.
 * The burrito is carried in, browns while the fire burns, and is carried back to its plate.
 */
#include "games/burrito/warm-process-with-oven.h"

#include "games/burrito/burrito-ui.h"
#include "games/burrito/oven-tap-burrito.h"
#include "games/burrito/sound-burrito.h"
#include "games/burrito/tortila-decorable.h"
#include "toolkit/hints/hint.h"
#include "toolkit/pouring/fire-wave.h"

using Common::Hint;
using Common::MiddleOf;

namespace Yumvale::Burrito
{
Routine WarmProcessWithOven::MicroOvenSet()
{
    co_await ui->Offer(BurritoUI::Ovens);
    co_await Until([this] { return ovenTapable->IsChosen(); });
    co_await ui->Leave();
}

Routine WarmProcessWithOven::FoodFryAndBar(Ref<TortilaDecorable> burritoTemp)
{
    Ref<Object> oven = ovenTapable->object, burrito = burritoTemp->object;
    co_await Enter(plate);
    // Started here but awaited only further down, so that the burrito can be dragged while a tap
    // is still waited for. Whichever comes first opens the door.
    Routine carrying = Carry(burrito, oven); // that opens it as well as a tap
    std::vector<Ref<Object>> openers{oven, burrito};
    co_await TapOneOf(openers);
    ovenTapable->DoorOpenMicroWave();
    Hint::Drag(MiddleOf(burrito), MiddleOf(oven));
    co_await carrying;
    co_await ovenTapable->TakeIn(burrito);
    co_await Seconds(0.4f); // it is seen in there

    ovenTapable->DoorColose();
    // Not waited for: the colour changes over 2 seconds while the fire is going on.
    burritoTemp->Brown();
    co_await fire->Rise();
    ovenTapable->DoorOpenMicroWave();
    PlayCommonSoundSpecific(Clip::Ready);

    co_await Carry(burrito, plate);
    burrito->SetParent(burritoReplace);
    burrito->ScaleTo(1, 0.3f).Ease(Ease::OutBack);
    co_await burrito->MoveLocalTo(Vec3(0), 0.3f);
    PlayCommonSoundSpecific(Clip::SetSound);
    co_await Seconds(1.2f); // how brown it is
}

SCENE_TYPE(WarmProcessWithOven)
} // namespace Yumvale::Burrito
