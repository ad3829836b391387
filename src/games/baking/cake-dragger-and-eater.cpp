/*
 * Makes the decorated cupcake ready to carry and feeds it to the customer bite by bite. Taking it
 * up opens the customer's mouth; missing closes it and brings the cake home. A drop near a
 * customer who isn't eating starts FeedTo, which takes one bite and then either goes home for the
 * next or sends the customer off.
 */
#include "games/baking/cake-dragger-and-eater.h"

#include "games/baking/cup-cake-making-manager.h"
#include "games/baking/eatting-tobble.h"
#include "stage/drawing.h"
#include "toolkit/baking/baking-machine.h"
#include "toolkit/baking/panel-item.h"
#include "toolkit/customers/bites.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/hint.h"

using namespace Yumvale::Baking;
using Common::Hint;

namespace Yumvale::CupCake
{
namespace
{
// Quick fingers still reach the panel that leaves, and a slow one may hold a sticker.
bool IsBeingDecorated() { return FindAny<BakingPanel>() || FirstOf(FindAll<Decoration>(), &Decoration::IsHeld); }
} // namespace

// From then on it is one thing: what lies on it can't be taken off any more.
Routine CakeDraggerAndEater::CakeReadyForEat()
{
    co_await Until([] { return !IsBeingDecorated(); });
    // Its own collider stays, because the cake is carried by it.
    for (const Ref<Collider>& part : object.GetAllInChildren<Collider>(true))
        if (&part->object != &object)
            Destroy(Ref<Component>(part));
    Get<Collider>()->SwitchOn();
    object.ScaleTo(eatenAt, 0.5f);
}

void CakeDraggerAndEater::Taken()
{
    PlayCommonSound(Clip::Taken);
    FindAny<EattingTobble>()->OpenMouth(true);
}

void CakeDraggerAndEater::Missed()
{
    FindAny<EattingTobble>()->OpenMouth(false);
    GoHome();
}

std::optional<Vec2> CakeDraggerAndEater::WantedAt() const
{
    Ref<EattingTobble> customer = FindAny<EattingTobble>();
    return customer && !customer->IsEating() ? Common::MiddleInView(customer->object) : std::nullopt;
}

bool CakeDraggerAndEater::Used()
{
    // Looks in a box 2 wide and 3 high, not just at one point.
    Vec2 base = object.Position(), half{1, 1.5f};
    Ref<EattingTobble> customer =
        Common::FoundIn<EattingTobble>({base.x - half.x, base.y + half.y, 2 * half.x, 2 * half.y});
    if (!customer || customer->IsEating())
        return false;
    FeedTo(customer);
    return true;
}

Routine CakeDraggerAndEater::FeedTo(Ref<EattingTobble> customer)
{
    customer->PlayEattingAnimation();
    Vec2 bite = cutCakeMask->Next();
    crumbs->object.SetPosition(bite);
    // Brings the bite to the mouth: with the bite at (1, 2) and the mouth at (3, 5) the whole cake
    // moves by (2, 3).
    co_await object.MoveBy(Vec3(Vec2(customer->mouth->Position()) - bite, 0), 0.2f);
    crumbs->Play();
    // Home only if a bite was taken and something is left; otherwise the meal is over.
    if (cutCakeMask->Bite() && cutCakeMask->Left() > 0)
    {
        co_await Seconds(0.5f);
        GoHome();
        co_return;
    }
    Hint::Off();
    FindAny<CupCakeMakingManager>()->TobbleGoLastPos();
    object.Hide();
}

SCENE_TYPE(CakeDraggerAndEater)
} // namespace Yumvale::CupCake
