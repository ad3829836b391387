/*
 * Plays what a customer does while its drink is made and when it gets it. Tilting the device, a
 * tap and a touching drop each start an animation of their own. Drink brings the jar to the mouth,
 * empties it and sets hasDrunk last, after the final reaction, because the round waits for that.
 */
#include "games/juice/juice-maker-character.h"

#include "games/juice/juice-maker-jar.h"
#include "stage/animation.h"
#include "stage/device.h"
#include "toolkit/customers/guest.h"
#include "toolkit/hints/hint.h"
#include "toolkit/pouring/rolling-drops.h"

namespace Yumvale::JuiceMaker
{
void JuiceMakerCharacter::FirstFrame() { guest->Chosen.Add(this, &JuiceMakerCharacter::CharacterTapAnimation); }

void JuiceMakerCharacter::CharacterTapAnimation(Common::Guest&)
{
    static const std::vector<std::string> happy{"Happy", "Happy1", "Happy2"};
    const std::string& now = guest->who->Get<Animation>()->State();
    // Another tap during a happy animation is ignored, so it isn't started over.
    if (std::find(happy.begin(), happy.end(), now) == happy.end())
        guest->PlayAnimation(OneOf(happy), Common::Voice::Tickled);
}

void JuiceMakerCharacter::Frame()
{
    constexpr float turnedOver = 0.2f;
    const Animation& now = *guest->who->Get<Animation>();
    // Without the second condition the fright and its sound would begin anew in each frame while
    // the device stays tilted.
    if (Device::Tilt().y > turnedOver && !now.IsPlaying("Fear"))
    {
        guest->who->Play("Fear");
        PlayCommonSoundSpecific(Clip::Fear);
    }
    else if (isDrinking && now.IsPlaying("Idle"))
        guest->who->Play("Sucking"); // on, after a fright
}

void JuiceMakerCharacter::Touched(const Contact& contact)
{
    if (!isCompleteJuiceMake && contact.object.Get<Common::TiltMovement>())
        Fall();
}

Routine JuiceMakerCharacter::Fall()
{
    Ref<Collider> coll = Get<Collider>();
    // Off for the three seconds, so that further drops don't start a second fall during the first.
    coll->SwitchOff();
    guest->who->Play("Falling");
    PlayCommonSoundSpecific(Clip::Fall);
    co_await Seconds(3);
    coll->SwitchOn();
}

Routine JuiceMakerCharacter::Drink(Ref<JuiceMakerJar> jar)
{
    Common::Hint::Off();
    Get<Collider>()->SwitchOff();
    // How far the tip will be from the jar's origin once it has shrunk: a tip 3 above it comes to
    // 1.8 at a scale of 0.6, so the jar stops 1.8 below the mouth.
    Vec3 straw = jar->object.ToLocal(jar->strawTip->Position()) * jarScale;
    jar->object.ScaleTo(jarScale, 0.4f);
    co_await jar->object.MoveTo(guest->mouth->Position() - straw, 0.4f).Ease(Ease::OutQuad);
    isDrinking = true;
    guest->who->Play("Sucking");
    co_await Seconds(0.6f);
    co_await jar->Drain();
    PlayCommonSoundSpecific(Clip::LastSip);
    co_await Seconds(0.8f);
    isDrinking = false;
    guest->who->Play("Reaction");
    PlayCommonSoundSpecific(Clip::Burp);
    co_await Seconds(0.9f);
    hasDrunk = true;
}

SCENE_TYPE(JuiceMakerCharacter)
SCENE_TYPE(CharacterJuiceDrink)
} // namespace Yumvale::JuiceMaker
