/*
 * Checks the record's switches for sound and music, then passes what may be heard to three players
 * that live on this object and so outlast the scenes. Effects that begin are noted in isHeard
 * until the end of the frame. LateFrame uses that note to decide whether a fallback sound is still
 * wanted.
 */
#include "services/sound-manager.h"

#include "services/game-manager.h"
#include "stage/pointer.h"
#include "stage/time/frame.h"

namespace Pomerix::GameUtilities
{
namespace
{
// A scene that was started on its own has no record, and sounds.
bool IsSoundOff() { return GameManager::instance && GameManager::instance->gameData.isSoundOff; }
bool IsMusicOff() { return GameManager::instance && GameManager::instance->gameData.isMusicOff; }

std::string Told(bool value) { return value ? "True" : "False"; }

// No frying pan sounds on in the menu, nor what was still to come.
SceneChangeStep sceneChange(
    []
    {
        if (SoundManager::instance)
            SoundManager::instance->StopAllSfx();
    });
} // namespace

void SoundManager::Created()
{
    // A scene may bring its own manager; the first one stays, and a later one removes its object
    // before it makes any players.
    if (instance)
    {
        Destroy(object);
        return;
    }
    instance = this;
    KeepOverScenes(object);
    sfxPlayer.emplace(object);
    backgroundSoundPlayer.emplace(object);
    buttonSoundPlayer.emplace(object);
}

void SoundManager::LateFrame()
{
    // A touch asks for the drag sound only where no other fallback has been set in this frame.
    if (Pointer::HasPressedThing() && !otherwise)
        otherwise = dragRightSound;
    // The fallback is taken out even when it isn't played, so it can't turn up in a later frame.
    if (Sound sound = std::exchange(otherwise, {}); sound && !isHeard)
        PlaySfxSound(sound, false, true);
    // This must come last, as playing the fallback sets the note again.
    isHeard = false;
}

void SoundManager::PlaySfxSound(Sound _audio, bool isLoop, bool canPlaySameAudio, float delay, float pitch)
{
    // A sound that is switched off or refused as a double leaves isHeard alone, so the fallback
    // may still play.
    if (!IsSoundOff() && sfxPlayer->PlaySfxSound(std::move(_audio), isLoop, canPlaySameAudio, delay, pitch))
        isHeard = true;
}

void SoundManager::PlayButtonSound(int index)
{
    // An index outside the list throws, a negative one too, as it becomes a huge size_t.
    if (!IsSoundOff())
        isHeard = true, buttonSoundPlayer->PlayButtonSound(buttonSounds.at(size_t(index)));
}

void SoundManager::PlayShortcut(const Sound& sound, bool canPlaySameAudio)
{
    if (sound)
        PlaySfxSound(sound, false, canPlaySameAudio);
}

void SoundManager::PlaySFX(Ref<Speaker> source)
{
    if (!IsSoundOff())
        isHeard = true, source->Play();
}

void SoundManager::PlaySFX(Ref<Speaker> source, Sound audio)
{
    // Checked before the speaker is touched, so it keeps its former sound while effects are off.
    if (IsSoundOff())
        return;
    source->sound = std::move(audio);
    PlaySFX(source);
}

void SoundManager::PlayBackgroundMusic(Sound audio, float volume)
{
    // A request made while music is off is dropped, not kept for later; switching on starts
    // defaultBgClip.
    if (!IsMusicOff())
        backgroundSoundPlayer->PlayBackgroundMusic(std::move(audio), volume);
}

void SoundManager::PlayBetween(Sound tune)
{
    if (!IsMusicOff())
        backgroundSoundPlayer->PlayBetween(std::move(tune));
}

void SoundManager::ToggleSound()
{
    // Before the switch is turned, so the tap is heard when sound goes off and is silent when it
    // comes on.
    PlayButtonSound(0);
    bool& isSoundOff = GameManager::instance->gameData.isSoundOff;
    isSoundOff = !isSoundOff;
    GameManager::instance->SaveGameData();
    LogInfo("gameData.isSoundOff " + Told(isSoundOff));
}

void SoundManager::ToggleBackgroundMusic()
{
    PlayButtonSound(0);
    bool& isMusicOff = GameManager::instance->gameData.isMusicOff;
    isMusicOff = !isMusicOff;
    GameManager::instance->SaveGameData();
    // The record has to be changed by now, since PlayBackgroundMusic reads it and would otherwise
    // do nothing.
    if (isMusicOff)
        StopBackgroundMusic();
    else
        PlayBackgroundMusic(defaultBgClip, 1);
    LogInfo("gameData.isMusicOff " + Told(isMusicOff));
}

SCENE_TYPE(SoundManager)
} // namespace Pomerix::GameUtilities
