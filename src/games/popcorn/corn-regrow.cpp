/*
 * Waters the plants, lets them ripen and gathers them in the basket. Cloud and bucket both reach
 * plants through WaterPlantsBelow() and look for a dry one with DryPlantNear(); Water() then
 * starts the growth that ends with canBeCarried. A plant dropped on the basket hides, and
 * ActivateNext() shows one more piece there. In the cloud isDragging means that it rains, also
 * while RainOn() moves it without a finger.
 */
#include "games/popcorn/corn-regrow.h"

#include "games/popcorn/clip.h"
#include "stage/animation.h"
#include "stage/drawing.h"
#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/hint.h"
#include "toolkit/hints/patience.h"

namespace Yumvale::Popcorn
{
void CornRegrow::Water(float after)
{
    // The rain calls this again and again for the same plant, so only the first call may set the
    // timers. Under the cloud, with after = 1, it grows from second 1 and can be carried from
    // second 4.
    if (std::exchange(isWatered, true))
        return;
    After(after, [this] { Get<Animation>()->Play("Plant_To_Popcorn"); });
    After(after + 3, [this] { canBeCarried = true; });
}

void CornRegrow::Tapped()
{
    if (isWatered)
        return;
    if (auto cloud = FindAny<CloudeDragXpopCorn>())
        cloud->SendOff();
    else if (auto bucket = FindAny<WaterBucketPopcorn>())
        bucket->SendOff();
}

bool CornRegrow::Used()
{
    auto basket = Common::DroppedOn<CyclePopCorn>(object);
    if (!basket)
        return false;
    object.Hide();
    basket->ActivateNext();
    return true;
}

std::optional<Vec2> CornRegrow::WantedAt() const { return Common::PlaceOfNearest<CyclePopCorn>(object.Position()); }

// ---- Basket ----

void CyclePopCorn::Created()
{
    for (const Ref<Object>& corn : cornAll)
        corn->Hide();
}

void CyclePopCorn::ActivateNext()
{
    if (IsFull())
        return;
    // The pieces appear in list order. The check for a full basket keeps count within the list,
    // and its place and size are read before the drop starts above them.
    Object& corn = *cornAll.at(size_t(count++));
    Vec3 place = corn.LocalPosition(), size = corn.Scale();
    corn.Show();
    corn.SetScale(0);
    corn.SetLocalPosition(place + Vec3(0, 1.5f, 0));
    corn.ScaleTo(size, 0.3f).Ease(Ease::OutBack);
    corn.MoveLocalTo(place, 0.5f).Ease(Ease::OutBounce).Delay(0.2f);
    PlayCommonSoundSpecific(Clip::IntoBasket, true, 0.4f);
    Filled();
}

// ---- Water ----

namespace
{
// The one that a finger has touched goes first.
Ref<CornRegrow> DryPlantNear(Vec2 place)
{
    std::vector<Ref<CornRegrow>> plants = FindAll<CornRegrow>();
    if (Ref<CornRegrow> touched = Common::TouchedOf(plants, &CornRegrow::IsDry))
        return touched;
    std::erase_if(plants, [](const Ref<CornRegrow>& plant) { return !plant->IsDry(); });
    return Common::NearestOf(plants, place);
}

void WaterPlantsBelow(Vec2 place, Vec2 size, float after)
{
    // The box hangs from the given place: for a cloud at height 3 and a rain 8 high its centre is
    // at -1, and it spans 3 down to -5.
    for (const Hit& hit : HitsInBox(place - Vec2(0, size.y / 2), size))
        if (Ref<CornRegrow> plant = hit.Owner().Get<CornRegrow>())
            plant->Water(after);
}
} // namespace

void CloudeDragXpopCorn::Pressed()
{
    StartRain();
    offsetX = object.Position().x - Pointer::World().x;
}

void CloudeDragXpopCorn::Dragged()
{
    if (!isDragging)
        return;
    Vec3 place = object.Position();
    place.x = Pointer::World().x + offsetX;
    object.SetPosition(Common::KeepInView(place, *Camera::Main(), {}));
    WaterPlantsBelow(place, rainSize, 1);
}

void CloudeDragXpopCorn::Released()
{
    // Only a tap sends the cloud off by itself; after a real drag it stops raining and goes home.
    const Touch& touch = Pointer::Current();
    if (!touch.mayBeTap || touch.gaveWay)
        return GoHome();
    SendOff();
}

void CloudeDragXpopCorn::SendOff()
{
    StartRain();
    Common::GoesWell();
    if (Ref<CornRegrow> dry = DryPlantNear(object.Position()))
    {
        // Kept so that StartRain() can stop it: otherwise an old flight would send the cloud home
        // in the middle of a new drag.
        flight = RainOn(dry->object.Position().x);
        return;
    }
    GoHome();
    object.PunchScale({0.1f, -0.1f, 0}, 0.5f);
}

Routine CloudeDragXpopCorn::RainOn(float x)
{
    constexpr float seconds = 1.6f;
    object.MoveXTo(x, 0.5f);
    // It waters on every frame, so plants that it passes on its way get rain too, not just the one
    // at x.
    for (float time = 0; time < seconds; time += FrameTime())
    {
        WaterPlantsBelow(object.Position(), rainSize, 1);
        co_await NextFrame();
    }
    GoHome();
}

void CloudeDragXpopCorn::GoHome()
{
    StopRain();
    object.MoveXTo(cloudXpos, 0.5f);
}

void CloudeDragXpopCorn::StartRain()
{
    flight.Stop();
    object.StopTweens();
    object.SetScale(1);
    // Rain that already falls goes on, so the loop of its sound isn't started twice.
    if (std::exchange(isDragging, true))
        return;
    rainParticle->Play();
    LoopCommonSound(Clip::Rain);
}

void CloudeDragXpopCorn::StopRain()
{
    if (!std::exchange(isDragging, false))
        return;
    rainParticle->Stop();
    StopCommonSound(Clip::Rain);
}

void WaterBucketPopcorn::Taken()
{
    Whole().TurnTo({0, 0, 60}, 0.1f);
    rainParticle->Play();
    LoopCommonSound(Clip::Rain);
}

void WaterBucketPopcorn::Dragged()
{
    Carried::Dragged();
    if (isHeld)
        WaterPlantsBelow(rainParticle->object.Position(), rainSize, 0);
}

std::optional<Vec2> WaterBucketPopcorn::WantedAt() const
{
    constexpr Vec2 above(0.8f, 2.8f); // so that it pours onto the plant
    // With no dry plant left there is no place where the bucket is wanted.
    Ref<CornRegrow> dry = DryPlantNear(object.Position());
    return dry ? std::optional(Vec2(dry->object.Position()) + above) : std::nullopt;
}

void WaterBucketPopcorn::Missed()
{
    StopRain();
    Whole().TurnTo({0, 0, 0}, 0.2f);
    GoHome(0.2f);
}

void WaterBucketPopcorn::Disabled()
{
    Carried::Disabled();
    StopRain();
}

void WaterBucketPopcorn::StopRain()
{
    rainParticle->Stop();
    StopCommonSound(Clip::Rain);
}

SCENE_TYPE(CornRegrow)
SCENE_TYPE(CyclePopCorn)
SCENE_TYPE(CloudeDragXpopCorn)
SCENE_TYPE(WaterBucketPopcorn)
} // namespace Yumvale::Popcorn
