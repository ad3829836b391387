/*
 * Lets a guest walk, wish and eat. The state of the figure's animation tells whether it is busy:
 * PlayAnimation, Takes and OpenMouth do nothing then, while Walk plays its states regardless. For
 * a bite, Takes comes first and counts down the appetite; then Eat starts the chewing and leaves
 * BeHappy waiting for its end, until that is over or another Eat or Feast stops it.
 */
#include "toolkit/customers/guest.h"

#include "services/sound-manager.h"
#include "stage/animation.h"
#include "stage/drawing.h"
#include "toolkit/looks/looks.h"

using Pomerix::GameUtilities::SoundManager;

namespace Common
{
void Guest::Pressed()
{
    if (Chosen.Count() > 0)
        Chosen(*this);
    else
        who->Tickle();
}

Routine Guest::Walk(float toX, std::string state, float seconds)
{
    bool isToRight = toX > object.Position().x;
    who->object.CompleteTweens(); // whoever was tickled would look the other way again after that
    // The sign is taken off first, so it doesn't matter which way the figure looked before; -1
    // mirrors it for a walk to the left.
    who->object.SetScale(glm::abs(who->object.Scale()) * Vec3(isToRight ? 1 : -1, 1, 1));
    who->Play(state);
    SoundManager::instance->PlaySfxSound(steps, true);
    // From -16 to -3.5 at a pace of 5 this gives 12.5 / 5 = 2.5 seconds.
    if (seconds == 0)
        seconds = std::abs(toX - object.Position().x) / pace;
    co_await object.MoveXTo(toX, seconds).Ease(Ease::Linear);
    SoundManager::instance->StopSfx(steps);
    who->object.CompleteTweens();
    who->object.SetScale(glm::abs(who->object.Scale()));
    who->Play("Idle");
}

Routine Guest::JumpTo(Vec3 place)
{
    SoundManager::instance->PlaySfxSound(landing);
    co_await object.JumpTo(place, 1, 0.3f);
}

// ---- Its wish ----

Routine Guest::Wish(Sprite food)
{
    PlayAnimation("Thought", Voice::Thinks);
    return ThinkOf(std::move(food));
}

Routine Guest::ThinkOf(Sprite food)
{
    thoughtSprite->sprite = std::move(food);
    thoughtBubble->Show();
    thoughtBubble->SetScale(0);
    SoundManager::instance->PlaySfxSound(thought);
    co_await thoughtBubble->ScaleTo(1, 0.4f).Ease(Ease::OutBack);
}

void Guest::ForgetWish()
{
    thoughtBubble->ScaleTo(0, 0.3f).Ease(Ease::InBack).Then([this] { thoughtBubble->Hide(); });
    // Only thinking is ended; any other state goes on.
    if (who->Get<Animation>()->IsPlaying("Thought"))
        who->Play("Idle");
}

bool Guest::ShowsWish() const
{
    return thoughtBubble->IsVisible() && Camera::Main()->View().Contains(Vec2(thoughtSprite->object.Position()));
}

// ---- What it does ----

void Guest::PlayAnimation(const std::string& state, Voice voice)
{
    if (IsBusy())
        return;
    who->Say(voice);
    who->Play(state);
}

bool Guest::IsBusy() const
{
    static const std::array busy{"Walk", "Eating", "Drink", "Refuse"};
    return std::find(busy.begin(), busy.end(), who->Get<Animation>()->State()) != busy.end();
}

void Guest::Eat(const std::string& state)
{
    // A wait left over from the bite before would be glad as well, a second time for the same
    // chewing.
    happy.Stop();
    PlayAnimation(state, Voice::Eats);
    happy = BeHappy();
}

Routine Guest::BeHappy()
{
    co_await Until([this] { return !IsBusy(); });
    who->Say(Voice::Likes);
    who->Play(RandomInt(0, 2) ? "Happy1" : "Happy2");
}

Routine Guest::Feast(bool wasYucky)
{
    co_await Until([this] { return !IsBusy(); });
    // BeHappy waits for the same moment as this routine. Stopped here, it can't play its own state
    // into the feast.
    happy.Stop();
    co_await who->Feast(wasYucky);
}

bool Guest::Takes(int& part)
{
    if (IsBusy())
        return false;
    if (part <= 0)
        PlayAnimation("Refuse", Voice::Dislikes);
    // With a part of 1 this gives true and leaves 0; the next time the guest refuses and the part
    // goes to -1, which is why IsFull and HasDrunk ask for <= 0.
    return part-- > 0;
}

void Guest::OpenMouth(bool open)
{
    // A full guest doesn't open its mouth, but can still close it. Closing plays Idle only from
    // MouthOpen, so other states aren't broken off.
    if (!(open && IsFull()) && !IsBusy() && who->Get<Animation>()->IsPlaying("MouthOpen") != open)
        who->Play(open ? "MouthOpen" : "Idle");
}

Vec3 Guest::BesideMouth() const { return mouth->Position() + Vec3(0.2f, -0.3f, 0) * who->object.WorldScale().y; }

float Guest::SizeAtMouth(const Object& food) const
{
    constexpr float widest = 2.3f; // two thirds of a head
    Area seen = BoundsOf(food);
    // For a figure at scale 1, food 4.6 wide gets 2.3 / 4.6 = 0.5, and food 2 wide keeps its size,
    // as nothing is made larger. The 0.01 prevents a division by zero where nothing is seen.
    return std::min(1.f, widest * who->object.WorldScale().y / std::max({seen.width, seen.height, 0.01f}));
}

void OfferedFood::To(Ref<Guest> guest)
{
    if (opened && !(opened == guest))
        opened->OpenMouth(false);
    opened = guest;
    if (guest)
        guest->OpenMouth(true);
}

SCENE_TYPE(Guest)
} // namespace Common
