/*
 * Joins a speaker and an animation to taps, dropped records and a sliding knob. Taps flip
 * isPlaying, and a drop picks a new sound and starts it after a pause. SoundHandler turns the
 * height of the knob into a pitch and passes it to ToggleSlider, while CameraDragLock is set for
 * its finger from press to release.
 */
#include "games/park/music-box-handler.h"

#include "games/park/camera-drag-lock.h"
#include "games/park/entity.h"
#include "games/park/food-cooking-manager.h"
#include "games/park/tap-props.h"
#include "stage/animation.h"
#include "stage/pointer.h"
#include "stage/speaker.h"

namespace Yumvale::Park
{
SCENE_TYPE(MusicBoxHandler)
SCENE_TYPE(SoundHandler)

void MusicBoxHandler::FirstFrame()
{
    audioSource = Get<Speaker>();
    musicBoxAnimator = object.GetInChildren<Animation>();
}

void MusicBoxHandler::Tapped()
{
    if (HasSlid())
        return;
    isPlaying = !isPlaying;
    musicBoxAnimator->Play(isPlaying ? play : stop);
    if (isPlaying)
        FoodCookingManager::instance->PlaySong(audioSource);
    else
        audioSource->Stop();
}

void MusicBoxHandler::OnDropComplete(Object& droppedObject, bool)
{
    Ref<Entity> item = droppedObject.Get<Entity>();
    if (!item || !TypesOf(droppedObject).Meet(validAttachable))
        return;
    Ref<Collider> own = Get<Collider>();
    // Off during the pause, so that no tap or second record comes between; the delayed call
    // switches it on again.
    own->SwitchOff();
    audioSource->Stop();
    // Without a list the speaker keeps the sound it has.
    if (!songList.empty())
        audioSource->sound = OneOf(songList);
    musicBoxAnimator->Play("Musix_box_tap");
    item->PushOut();
    After(1.5f,
          [this, own]
          {
              FoodCookingManager::instance->PlaySong(audioSource);
              own->SwitchOn();
          });
}

void MusicBoxHandler::Rest()
{
    isPlaying = false;
    musicBoxAnimator->Play(stop);
}

void MusicBoxHandler::ToggleSlider(float pitch) { audioSource->pitch = pitch; }

// In the parent's space, the same as LocalPosition, so the two can be subtracted.
float SoundHandler::FingerY() const { return object.Parent()->ToLocal(Pointer::World()).y; }

void SoundHandler::Pressed()
{
    // Keeps the knob from jumping to the finger: knob at 0.1 and finger at 0.3 give -0.2, and a
    // finger moved to 0.4 puts the knob at 0.2.
    offset = object.LocalPosition().y - FingerY();
    CameraDragLock::Set(*this, CAMERADRAGLOCK::FULL, Pointer::Current().finger);
}

void SoundHandler::Dragged()
{
    float y = std::clamp(FingerY() + offset, minY, maxY);
    object.SetLocalPosition(Vec2(object.LocalPosition().x, y));
    // Bottom is pitch 0, middle 1, top 2; with the default limits y = 0.2 gives 1.4. maxY must be
    // greater than minY.
    musicBox->ToggleSlider(2 * (y - minY) / (maxY - minY));
}

void SoundHandler::Released() { CameraDragLock::Set(*this, CAMERADRAGLOCK::NONE, Pointer::Current().finger); }
} // namespace Yumvale::Park
