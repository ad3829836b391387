/*
 * Picks the guest's wish and plays what the guest does: looking on, coming nearer, being glad,
 * drinking. Wish() needs Thought() to have run once, since the index starts out of range. That
 * index is static, so a new character still avoids the wish of the one before.
 */
#include "games/smoothie/smoothie-character.h"

#include "games/smoothie/smoothie-jar.h"
#include "stage/animation.h"

using Common::Voice;

namespace Yumvale::Smoothie
{
Routine SmoothieCharacter::Thought()
{
    size_t before = wish;
    // A single wish may repeat, or the loop would not end.
    do
        wish = size_t(RandomInt(0, int(wishes.size())));
    while (wish == before && wishes.size() > 1);
    return guest->Wish(Wish().drink);
}

Routine SmoothieCharacter::Rejoice(std::string state)
{
    co_await Until([this] { return !guest->IsBusy(); });
    // "Happy" goes with the Likes voice, "Happy1" and "Happy2" with Thanks.
    guest->PlayAnimation(state, state == "Happy" ? Voice::Likes : Voice::Thanks);
}

Routine SmoothieCharacter::Rejoice()
{
    static const std::vector<std::string> ways{"Happy", "Happy1", "Happy2"};
    return Rejoice(OneOf(ways));
}

void SmoothieCharacter::LookOn(Ref<Object> place)
{
    object.Show();
    object.SetPosition(place->Position());
    object.SetScale(place->Scale());
    bubble->SetLocalPosition(bubbleAbove);
}

Routine SmoothieCharacter::ComeNearer(Ref<Object> place)
{
    constexpr float seconds = 1;
    object.ScaleTo(1, seconds);
    object.MoveYTo(place->Position().y, seconds);
    return guest->Walk(place->Position().x, "Walk", seconds);
}

Routine SmoothieCharacter::Drink(Ref<SmoothieJar> glass)
{
    constexpr int gulps = 3;
    glass->GoInto(hand);
    guest->who->Play("Drink");
    // An animation of 3 seconds gives gulps of 1 second; Sink gets 2/3, then 1/3, then 0.
    float each = guest->who->Get<Animation>()->Length("Drink") / gulps;
    for (int left = gulps - 1; left >= 0; --left)
    {
        PlayCommonSound(Clip::Gulp);
        glass->Sink(float(left) / gulps, each);
        co_await Seconds(each);
    }
}

std::string SmoothieCharacter::GetCurrentAnimationName() const { return guest->who->Get<Animation>()->State(); }

SCENE_TYPE(SmoothieCharacter)
} // namespace Yumvale::Smoothie
