#include "games/waffle/waffle-drag-obj.h"

#include "games/waffle/waffle-bowl.h"
#include "games/waffle/waffle-maker.h"
#include "games/waffle/waffle-manager.h"
#include "games/waffle/waffle-smash-machine.h"
#include "games/waffle/waffle.h"
#include "toolkit/fingers/found-at.h"

using Common::DroppedOn;

namespace Yumvale::Waffle
{
void WaffleDragObj::StoreData(ENUM::Number newId, const Thrown& thrown)
{
    id = newId;
    thing = thrown;
    Get<Picture>()->sprite = thrown.mainSp;
}

void WaffleDragObj::Tap() { Pointer::HandTo(object); }

bool WaffleDragObj::Used()
{
    bool isTaken = IsTaken();
    if (isTaken)
        Destroy(object);
    return isTaken;
}

bool WaffleDragObj::IsTaken()
{
    WaffleManager& game = *WaffleManager::Instance;
    switch (id)
    {
    case ENUM::Number::Three:
        if (!DroppedOn<WaffleMaker>(object))
            return false;
        game.ChooseShape(thing);
        return true;
    case ENUM::Number::Four:
        if (!DroppedOn<WaffleSmashMachine>(object))
            return false;
        game.CreateFruit(thing, object.Position());
        return true;
    case ENUM::Number::Five:
        if (!DroppedOn<Waffle>(object))
            return false;
        game.waffleMaker->waffle->Decorate(object.Position(), thing.mainSp);
        game.CheckCompletion();
        return true;
    default: return IntoBowl();
    }
}

bool WaffleDragObj::IntoBowl()
{
    Ref<WaffleBowl> bowl = DroppedOn<WaffleBowl>(object);
    if (!bowl)
        return false;
    bool isBottle = id == ENUM::Number::Two;
    if (isBottle)
        WaffleManager::Instance->waffleMaker->ColorType = thing.colorType;
    PlayCommonSound(isBottle ? Clip::BottleLanded : Clip::Landed);
    bowl->Match(id, thing.mainSp, thing.color, thing.body, thing.cap);
    return true;
}

SCENE_TYPE(WaffleDragObj)
} // namespace Yumvale::Waffle
