/*
 * Plays one telephone call for each captured coin: the box shows firstSprite and rings for two
 * seconds, then shows secondSprite, destroys the coin and resets the position of one Character.
 * AnyFriend picks that character only at the end of the call, so the choice goes by where
 * everybody is then.
 */
#include "games/park/telephone-sprite-change.h"

#include "games/park/character.h"
#include "games/park/tap-props.h"
#include "services/sound-manager.h"
#include "stage/animation.h"

namespace Yumvale::Park
{
SCENE_TYPE(TelephoneSpriteChange)

namespace
{
// Somebody who is elsewhere, if anybody is.
Ref<Character> AnyFriend()
{
    std::vector<Ref<Character>> friends = FindAll<Character>();
    std::erase_if(friends, [](const Ref<Character>& one) { return one->IsAnimal() || one->isClick; });
    // The partition returns those in view, and they are dropped only if somebody else is left: of
    // five with two in view three remain, but if all five are in view, all five do.
    auto inView = std::ranges::partition(friends, [](const Ref<Character>& one)
                                         { return !Camera::Main()->View().Contains(Vec2(one->object.Position())); });
    if (inView.size() < friends.size())
        friends.erase(inView.begin(), inView.end());
    return friends.empty() ? Ref<Character>() : OneOf(friends);
}
} // namespace

Routine TelephoneSpriteChange::Call(Ref<Entity> coin)
{
    coin->collider2d->SwitchOff();
    coin->object.SetScale(0.4f);
    firstSprite->Show();
    secondSprite->Hide();
    Pomerix::GameUtilities::SoundManager::instance->PlaySfxSound(ringing);
    object.GetInChildren<Animation>()->Play("Ring");
    co_await Seconds(2);
    if (!Get<TapToggleAnimation>()->IsOn()) // else it rings on, until it is tapped
        object.GetInChildren<Animation>()->Play("Idle");
    firstSprite->Hide();
    secondSprite->Show();
    // The coin may have gone during the two seconds, so the reference is tested again.
    if (coin)
        Destroy(coin->object);
    if (Ref<Character> somebody = AnyFriend())
        somebody->ResetPosition();
}
} // namespace Yumvale::Park
