/*
 * Turns taps on props into animations, sounds and new things. BaseTapFunction waits for the
 * release, refuses it while busy or when the finger has slid, then plays the sound, calls
 * TapFunctionCall and at last onTapped; other props override the steps that differ. That order
 * matters to the toggles, whose sound is chosen from the state before the tap. Some props act at
 * the press instead.
 */
#include "games/park/tap-props.h"

#include "games/park/character.h"
#include "games/park/drop-holder.h"
#include "services/sound-manager.h"
#include "stage/animation.h"
#include "stage/pointer.h"
#include "toolkit/sounds/game-sounds.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::Park
{
SCENE_TYPE(BaseTapFunction)
SCENE_TYPE(TapToggleAnimation)
SCENE_TYPE(TapSparkle)
SCENE_TYPE(TapOnDishWasher)
SCENE_TYPE(ShampooBottleHandler)
SCENE_TYPE(TapOnBird)
SCENE_TYPE(BroomHandler)
SCENE_TYPE(GenerateItemOnTap)
SCENE_TYPE(ButtonTap)

void BaseTapFunction::FirstFrame()
{
    if (!objAnimation)
        objAnimation = object.GetInChildren<Animation>();
}

bool HasSlid()
{
    constexpr float slides = 108; // on the screen
    const Touch& touch = Pointer::Current();
    return glm::distance(touch.pressedAt, touch.screen) > slides;
}

void BaseTapFunction::Released()
{
    if ((isBusy && !answersEachTap) || HasSlid())
        return;
    isBusy = true;
    After(BusyFor(), [this] { isBusy = false; });
    PlayTapSound();
    TapFunctionCall();
    onTapped();
}

void BaseTapFunction::PlayTapSound()
{
    if (tapSound)
        SoundManager::instance->PlaySfxSound(tapSound);
}

void TapToggleAnimation::PlayTapSound()
{
    // Here isTap is still the state before the tap: off means that it is about to go on, so the
    // loop begins.
    if (isLoop && !isTap)
        Common::PlayLooped(tapSound);
    else if (isLoop)
        Common::Silence(tapSound);
    else if (isTap && secSound)
        SoundManager::instance->PlaySfxSound(secSound);
    else
        BaseTapFunction::PlayTapSound();
}

void TapToggleAnimation::TapFunctionCall()
{
    // With a second animation the state flips: from off it goes on and plays a first one, then off
    // again with the second. Without one it stays off, and each tap plays a first one.
    isTap = !isTap && !secondAnim.empty();
    objAnimation->Play(isTap || secondAnim.empty() ? OneOf(firstAnim) : secondAnim);
}

// What is left behind falls silent.
void TapToggleAnimation::Frame()
{
    if (isLoop && isTap && !Camera::Main()->View().Contains(Vec2(object.Position())))
    {
        // The sound goes first, as in a tap, or the loop would be started instead of silenced.
        PlayTapSound();
        TapFunctionCall();
    }
}

void TapToggleAnimation::Disabled()
{
    if (isLoop && isTap)
        Common::Silence(tapSound);
}

void TapOnDishWasher::TapFunctionCall()
{
    TapToggleAnimation::TapFunctionCall();
    // The state has already flipped above, so off means that it has just been closed.
    if (!isTap && dropCollider->GetInChildren<Entity>(true))
        particle->Play();
}

void ShampooBottleHandler::TapFunctionCall()
{
    TapToggleAnimation::TapFunctionCall();
    for (const Ref<Character>& somebody : FindAll<Character>())
        if (glm::distance(somebody->Foot(), Vec2(object.Position())) < reach)
            somebody->Foam();
}

void TapOnBird::TapFunctionCall()
{
    bool feeds = RandomInt(0, 2) == 0;
    objAnimation->Play(feeds ? feedAnim : flyAnim);
    SoundManager::instance->PlaySfxSound(feeds ? secSound : tapSound);
}

void BroomHandler::Pressed()
{
    objAnimation->Play(play);
    Common::PlayLooped(tapSound);
}

void BroomHandler::Released()
{
    objAnimation->Play(stop);
    Common::Silence(tapSound);
}

void TapSparkle::TapFunctionCall() { CopyShown(effect.Original(), Vec3(Vec2(Pointer::World()), 0)); }

// What lies in front under a finger when it comes down is taken by it, also when it has only just been made.
void GenerateItemOnTap::Pressed()
{
    if (!canIntantDraged)
        return;
    PlayTapSound();
    objAnimation->Play(tapClip);
    Create(AnyObject(), Pointer::World()).object.SetPosition(Vec3(Vec2(Pointer::World()), object.Position().z - 0.1f));
}

void GenerateItemOnTap::Released()
{
    // A dragged thing was handed out at the press, so this release must not give a second one.
    if (!canIntantDraged)
        BaseTapFunction::Released();
}

void GenerateItemOnTap::TapFunctionCall()
{
    objAnimation->Play(tapClip);
    const Template<Entity>& next = AnyObject();
    if (animSprite)
    {
        animSprite->sprite = next.Original().object.Child("Picture")->Get<Picture>()->sprite;
        animSprite->object.Show();
    }
    // The choice is copied into the callback, so the thing shown is the one that jumps out. With
    // rests and a time of 1, it comes after 1 second and the next tap counts after 2.
    After(animationTime,
          [this, next]
          {
              if (animSprite)
                  animSprite->object.Hide();
              Spawn(next, *spawnPoint).JumpOut(push);
          });
}

void ButtonTap::Pressed()
{
    SoundManager::instance->PlaySfxSound(tapSound);
    object.GetInChildren<Animation>()->Play("start");
    Vec3 place = leftPos->Position();
    // Only x is drawn by chance; height and depth are the left mark's.
    place.x = RandomFloat(place.x, rightPos->Position().x);
    Create(OneOf(foodList), place).ThrowOut({0, 0});
}
} // namespace Yumvale::Park
