/*
 * Brings Nolla in and feeds her the pancake bite by bite. Picking it up opens her mouth; letting
 * go either starts FeedTo, if she is near enough, or closes the mouth and sends the pancake home.
 * After a bite FeedTo returns it for the next one, or reports that it is eaten up and hides it.
 */
#include "games/pancake/pancake-eating.h"

#include "stage/animation.h"
#include "toolkit/customers/bites.h"
#include "toolkit/looks/by-screen.h"

namespace Yumvale::Pancake
{
void PancakeNolla::Enabled()
{
    float aside = ByScreen(0.5f, 0.f, 0.f); // the home button would lie over her ear
    object.MoveLocalXTo(arrivesAt + aside, 1).Ease(Ease::OutSine).Delay(1).Then([this] { onNollaAppeared(); });
    After(0.75f, [this] { PlayVaried(appearClip, 0.85f, true); });
}

void PancakeNolla::Await()
{
    // Picking the pancake up again while she chews must not cut the eating animation short.
    if (!isEating)
        look->Play("MouthOpen");
}

void PancakeNolla::StopWaiting()
{
    if (!isEating)
        look->Play("Idle");
}

Routine PancakeNolla::Eat()
{
    isEating = true;
    look->Play("Eating");
    PlayVaried(eatingClip, 0.75f, true);
    // isEating holds for the length of the animation; Await, StopWaiting and Dance rely on it.
    co_await Seconds(look->Get<Animation>()->Length("Eating"));
    isEating = false;
}

Routine PancakeNolla::Dance()
{
    co_await Until([this] { return !isEating; });
    look->Celebrate();
}

// ---- The pancake on its way to her ----

void PancakeDragger::Enabled()
{
    Whole().SetPosition(pancakeEatingInitialPosition);
    Whole().SetScale(pancakeEatingInitialScale);
    plate->SetPosition(platePosition);
    plate->SetScale(plateScale);
}

void PancakeDragger::Taken()
{
    PlayVaried(tapClip, 0.85f, true);
    if (auto nolla = FindAny<PancakeNolla>())
        nolla->Await();
}

bool PancakeDragger::Used()
{
    Vec2 middle = object.Position(), reach{3, 3};
    // A square of 3 by 3 around the middle: at (1, 2) it reaches from (-0.5, 0.5) to (2.5, 3.5).
    Ref<PancakeNolla> nolla = FoundIn<PancakeNolla>({middle.x - reach.x / 2, middle.y - reach.y / 2, reach.x, reach.y});
    if (nolla)
        FeedTo(nolla);
    return bool(nolla);
}

void PancakeDragger::Missed()
{
    if (auto nolla = FindAny<PancakeNolla>())
        nolla->StopWaiting();
    GoHome(0.2f);
}

Routine PancakeDragger::FeedTo(Ref<PancakeNolla> nolla)
{
    Raise(pancakeEatingStartedEvent);
    // The first bite is at eatingPosition itself, the third two steps of nextBite further, since
    // fed goes up after it is read.
    co_await Whole().MoveTo(Vec3(eatingPosition + nextBite * float(fed++), 0), 0.2f).Ease(Ease::OutSine);
    // Not awaited: she chews while the bite comes off 0.2 seconds later.
    nolla->Eat();
    co_await Seconds(0.2f);
    crumbs->Play();
    if (bites->Bite())
    {
        co_await Seconds(0.9f);
        GoHome(0.3f);
        co_return;
    }
    Raise(eatenUpEvent);
    Whole().Hide();
}

SCENE_TYPE(PancakeNolla)
SCENE_TYPE(PancakeDragger)
} // namespace Yumvale::Pancake
