// Somebody knocks until the child opens.
#include "games/monster/monster-controller.h"
#include "games/monster/radararediziz-manager.h"
#include "services/sound-manager.h"
#include "stage/animation.h"
#include "stage/component.h"
#include "stage/physics.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::RadararEdiziz
{
class DoorController : public Component
{
public:
    void AnimationCompleted(); // it stands open

private:
    Ref<MonsterController> monster; // behind it
    Ref<Animation> animator;
    Ref<Collider> selfCol;
    // Held so that Pressed can end the knocking at whatever point it has reached.
    Routine knocking;

    void Created() override;
    void FirstFrame() override { knocking = Knock(); }
    void Pressed() override;
    Routine Knock();

    LOCAL_SCENE(DoorController, FIELDS(monster), CALLS(AnimationCompleted))
};

void DoorController::Created()
{
    animator = Get<Animation>();
    selfCol = Get<Collider>();
    // The door takes no press until Knock switches the collider on, a second after the first
    // frame.
    selfCol->SwitchOff();
}

Routine DoorController::Knock()
{
    co_await Seconds(1);
    Pomerix::GameUtilities::SoundManager::instance->PlayBackgroundMusic(
        FindAny<RadararEdizizManager>()->commonSounds[SoundClip::bgAudio]);
    // From here on the child can open the door, 0.8 seconds before the first knock is heard.
    selfCol->SwitchOn();
    Common::Hint::Tap(selfCol->Bounds().Centre());
    co_await Seconds(0.8f);
    animator->Play("DOOR_KNOCK");
    Loop(SoundClip::doorKnockAudio);
}

void DoorController::Pressed()
{
    // Off first, so that a second press can't start the opening again.
    selfCol->SwitchOff();
    // A press may come in the 0.8 seconds before the knock. Without this the routine would wake up
    // later, play the knocking clip over the opening one and start its loop after it had been
    // stopped.
    knocking.Stop();
    Common::Hint::Off();
    Stop(SoundClip::doorKnockAudio);
    Play(SoundClip::doorOpenAudio);
    animator->Play("DOOR_OPEN");
}

void DoorController::AnimationCompleted() { monster->MoveToSecondScene(); }
} // namespace Yumvale::RadararEdiziz
