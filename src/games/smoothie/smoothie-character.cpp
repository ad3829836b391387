#include "games/smoothie/smoothie-character.h"

#include "games/smoothie/smoothie-jar.h"
#include "stage/animation.h"

using Common::Voice;

namespace Yumvale::Smoothie
{
Routine SmoothieCharacter::Thought()
{
    size_t before = wish;
    do
        wish = size_t(RandomInt(0, int(wishes.size())));
    while (wish == before && wishes.size() > 1);
    return guest->Wish(Wish().drink);
}

Routine SmoothieCharacter::Rejoice()
{
    static const std::vector<std::string> ways{"Happy", "Happy1", "Happy2"};
    co_await Until([this] { return !guest->IsBusy(); });
    guest->PlayAnimation(OneOf(ways), Voice::Likes);
}

Routine SmoothieCharacter::Drink(Ref<SmoothieJar> glass)
{
    glass->BeDrunk(hand);
    guest->who->Play("Drink");
    for (int gulp = 0; gulp < 3; ++gulp)
    {
        PlayCommonSound(Clip::Gulp);
        co_await Seconds(0.5f);
    }
}

std::string SmoothieCharacter::GetCurrentAnimationName() const { return guest->who->Get<Animation>()->State(); }

SCENE_TYPE(SmoothieCharacter)
} // namespace Yumvale::Smoothie
