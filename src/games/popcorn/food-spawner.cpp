/*
 * Throws food at the guests until all of them are full. FoodSpawner makes a copy for each hungry
 * feeder, and FlyTo() sends it past that feeder's head. CharacterFeeder::Frame() decides from the
 * fingers whether the mouth is open, and Touched() uses that answer to let the food be eaten or
 * bounce off. Good food raises eatFoodCountr, and IsFull() ends both the throwing and the feeding.
 * CharAtPosForPlaying() must come first, as the feeders have no guest before it.
 */
#include "games/popcorn/food-spawner.h"

#include "games/popcorn/clip.h"
#include "games/popcorn/customers.h"
#include "stage/animation.h"
#include "stage/drawing.h"
#include "stage/physics.h"
#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/hints/hint.h"
#include "toolkit/hints/patience.h"

namespace Yumvale::Popcorn
{
using Common::FirstOf;
using Common::Hint;

namespace
{
constexpr float each = 2.2f; // seconds for which the hand shows one of two
}

void FoodSpawner::CharAtPosForPlaying(const std::vector<Ref<Common::Guest>>& customers)
{
    // Matched by index: there must be a customer for each feeder, or at() throws.
    for (size_t i = 0; i < feeders.size(); ++i)
        feeders[i]->Feed(customers.at(i));
    fillProgressBarParent->Show();
    Pointer::SetMultiTouch(true);
}

Routine FoodSpawner::StartFoodCreate()
{
    co_await Seconds(2);
    lesson = GameTime();
    Hint::Tap([this] { return HungryMouth(); }, 0.8f);
    // Two turns of the hand and a little more, 2 * 2.2 + 0.5 = 4.9 seconds, pass before the first
    // throw.
    co_await Seconds(2 * each + 0.5f);
    Every(0, spawnInterval, [this] { SpawnFood(); });
    // Waits until no feeder is found that isn't full; then the repeated throwing is cancelled.
    co_await Until([this] { return !FirstOf(feeders, std::not_fn(&CharacterFeeder::IsFull)); });
    Hint::Off();
    CancelCalls();
}

void FoodSpawner::SpawnFood()
{
    for (const Ref<CharacterFeeder>& feeder : feeders)
        if (!feeder->IsFull())
            CopyShown(GetWeightedRandomFood().object, object).Get<FoodMovement>()->FlyTo(feeder->Head());
}

const FoodMovement& FoodSpawner::GetWeightedRandomFood() const
{
    const auto& foods = RandomFloat(0, 1) < 0.7f ? foodVeg : foodPrefabs;
    return *OneOf(foods);
}

// Of one after the other, while both are.
Ref<Object> FoodSpawner::HungryMouth() const
{
    // Five seconds into the lesson 5 / 2.2 gives turn 2, so with two feeders the first is asked
    // first. One that is full or held is passed over for the next.
    size_t turn = size_t((GameTime() - lesson) / each);
    for (size_t i = 0; i < feeders.size(); ++i)
        if (const Ref<CharacterFeeder>& feeder = feeders[(turn + i) % feeders.size()];
            !feeder->IsFull() && !feeder->IsHeld())
            return feeder->Mouth();
    return {};
}

// ---- What is thrown ----

void FoodMovement::FlyTo(Vec2 head)
{
    constexpr float arrives = 0.72f; // part of its way, which ends below the view
    Area view = Camera::Main()->View();
    Vec2 start(head.x < 0 ? view.x - 1 : view.x + view.width + 1, -1);
    isFlying = true;
    object.SetPosition(start);
    // The way is stretched so that 72 percent of it ends at the head: from x = -10 to a head at -3
    // the goal is -10 + 7 / 0.72, about -0.3. What nobody stops destroys itself there.
    object.JumpTo({start.x + (head.x - start.x) / arrives, -7, 0}, height, seconds)
        .Ease(Ease::Linear)
        .Then([this] { Destroy(object); });
}

void FoodMovement::FlyInto(const Object& mouth)
{
    // Cleared at once, so that Touched() doesn't deal with the same food again while it shrinks
    // into the mouth.
    isFlying = false;
    object.StopTweens();
    object.ScaleTo(object.Scale() * 0.5f, 0.1f);
    object.MoveTo(mouth.Position(), 0.12f).Then([this] { Destroy(object); });
}

void FoodMovement::BounceOff()
{
    isFlying = false;
    object.StopTweens();
    object.JumpTo(object.Position() + Vec3(RandomInt(-2, 2), -9, 0), 3, 0.6f).Then([this] { Destroy(object); });
    PlayCommonSoundSpecific(Clip::BouncesOff);
}

// ---- One who is fed ----

void CharacterFeeder::Feed(Ref<Common::Guest> customer)
{
    cornCollector = customer;
    HatOf(*customer)->Hide();
    customer->object.SetPosition(object.Position());
}

Ref<Object> CharacterFeeder::Mouth() const { return cornCollector->mouth; }
Vec2 CharacterFeeder::Head() const { return Get<Collider>()->Bounds().Centre(); }

void CharacterFeeder::OpenMouth(Common::Guest&) { openUntil = GameTime() + staysOpen; }

bool CharacterFeeder::IsHeld() const
{
    return std::ranges::any_of(Pointer::All(), [this](const Touch& touch)
                               { return touch.held && cornCollector->Get<Collider>()->Contains(touch.World()); });
}

void CharacterFeeder::Frame()
{
    if (!cornCollector || IsFull())
        return;
    constexpr float tap = 0.4f; // seconds at most
    for (const Touch& touch : Pointer::All())
        if (touch.held && cornCollector->Get<Collider>()->Contains(touch.World()))
            openUntil = GameTime() + (touch.heldFor < tap ? staysOpen : 0.f);
    // Until the first food has come, and for 0.45 seconds after each contact, the mouth keeps its
    // state. So the first food finds it closed.
    if (!playFullAnimation)
        return;
    mouthOpen = GameTime() <= openUntil;
    static const std::array deals{"EatingOpen", "EatingBad", "RotationEnd"};
    // A reaction that is still playing isn't cut short; mouthOpen is already up to date by then.
    if (std::find(deals.begin(), deals.end(), cornCollector->who->Get<Animation>()->State()) == deals.end())
        cornCollector->OpenMouth(mouthOpen);
}

void CharacterFeeder::Touched(const Contact& contact)
{
    Ref<FoodMovement> food = contact.object.Get<FoodMovement>();
    if (!food || !food->IsFlying() || !cornCollector || IsFull())
        return;
    // Subscribed at the first contact and only once, however much food follows; GetFull() takes it
    // off again.
    if (cornCollector->Chosen.Count() == 0)
        cornCollector->Chosen.Add(this, &CharacterFeeder::OpenMouth); // in place of giggling
    playFullAnimation = false;
    After(locked, [this] { playFullAnimation = true; });
    if (mouthOpen)
        return Eat(*food);
    food->BounceOff();
    cornCollector->who->Play("HeadDown");
}

void CharacterFeeder::Eat(FoodMovement& food)
{
    food.FlyInto(*Mouth());
    switch (food.kind)
    {
    case FoodMovement::Kind::Good:
        Common::GoesWell();
        PlayCommonSoundSpecific(Clip::Eaten, true);
        cornCollector->who->Play("EatingOpen");
        // With steps of 0.2 the bar is full after five treats, but IsFull() needs a sixth, so the
        // sum is capped at 1. Bombs and disliked food don't count.
        progressBar->FillTo(std::min(fillAmounts * float(++eatFoodCountr), 1.f), 0.3f);
        if (IsFull())
            GetFull();
        break;
    case FoodMovement::Kind::Bomb:
        PlayCommonSoundSpecific(Clip::BombGoesOff, true);
        cornCollector->who->Play("RotationEnd");
        Blast();
        break;
    case FoodMovement::Kind::Disliked:
        PlayCommonSoundSpecific(Clip::Disgusting, true);
        cornCollector->who->Play("EatingBad");
        break;
    }
}

void CharacterFeeder::Blast()
{
    Object& blast = Create(explotion, Mouth()->Position()).object;
    blast.Add<SortingGroup>().order = 70;
    Destroy(blast, 1);
}

void CharacterFeeder::GetFull()
{
    cornCollector->Chosen.Remove(this, &CharacterFeeder::OpenMouth);
    cornCollector->who->Say(Common::Voice::Likes);
    cornCollector->who->Play("Happy1");
}

SCENE_TYPE(FoodMovement)
SCENE_TYPE(CharacterFeeder)
SCENE_TYPE(FoodSpawner)
} // namespace Yumvale::Popcorn
