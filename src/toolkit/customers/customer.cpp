/*
 * Plays a figure's states and voices, answers tickling and runs the dances that end a round. The
 * flag isFeasting ties these together: Feast sets it and looks at it again after each dance, so
 * clearing it from elsewhere ends the routine there, and while it is set a tickle only plays the
 * hearts.
 */
#include "toolkit/customers/customer.h"

#include "services/sound-manager.h"
#include "stage/animation.h"
#include "stage/drawing.h"
#include "toolkit/customers/feast.h"

using Pomerix::GameUtilities::SoundManager;

namespace Common
{
namespace
{
// SIZE_MAX is no index of a list: nothing has been picked yet.
size_t lastTune = SIZE_MAX, lastShow = SIZE_MAX; // also over scene changes
} // namespace

void Customer::Play(const std::string& state) { Get<Animation>()->Play(state); }

// ---- Tickled ----

void Customer::Tickle()
{
    Say(Voice::Tickled);
    if (isFeasting)
        hearts->Play();
    else if (std::find(waits.begin(), waits.end(), Get<Animation>()->State()) != waits.end())
        Giggle();
    else if (!object.IsMoving()) // what it does goes on
        object.PunchScale({0.04f, -0.04f, 0}, 0.5f, 6);
}

Routine Customer::Giggle()
{
    Ref<Animation> anim = Get<Animation>();
    std::string before = anim->State();
    anim->Play("Tap");
    while (anim->State() == "Tap")
        co_await NextFrame();
    // Goes back only when the giggle has ended in Idle: a state that something else has played
    // meanwhile is left to go on.
    if (anim->State() == "Idle")
        anim->Play(before);
}

void TickleSpot::Pressed() { object.GetInParents<Customer>()->Tickle(); }

// ---- The end of a round ----

// Nobody praises a sock: then it is the joke that was fun.
Routine Customer::Feast(bool wasYucky)
{
    auto plan = DataAssetNamed("cast/feast").As<FeastPlan>();
    isFeasting = true;
    if (wasYucky)
    {
        Say(Voice::Dislikes);
        Play("EatingBad");
        co_await Seconds(Get<Animation>()->Length("EatingBad"));
    }
    SoundManager::instance->PlayBetween(AnotherOf(plan->tunes, lastTune));
    PlayAlone(plan->cheer, false, 0);
    PlayCharacterSound(charName, wasYucky ? Voice::Tickled : Voice::Likes, false, 0.3f);
    Ref<FeastShow> show = Create(AnotherOf(plan->shows, lastShow));
    show->Begin(*plan, object);

    size_t lastDance = SIZE_MAX;
    for (int dance = 0; dance < 3; ++dance)
    {
        const std::string& state = AnotherOf(plan->dances, lastDance);
        hearts->Play();
        Play(state);
        co_await Seconds(Get<Animation>()->Length(state));
        // Cleared during the dance: the routine ends here, without thanks and without calling
        // onFeasted.
        if (!isFeasting)
            co_return;
    }
    Say(wasYucky ? Voice::Tickled : Voice::Thanks);
    Play("Happy1");
    co_await Seconds(Get<Animation>()->Length("Happy1"));
    // The show destroys itself when its length is over, and that empties this reference. So
    // onFeasted waits for the show even where the dances were shorter.
    co_await Until([&] { return !show; });
    isFeasting = false;
    onFeasted();
}

SCENE_TYPE(Customer)
SCENE_TYPE(TickleSpot)
} // namespace Common
