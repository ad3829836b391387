// All that the app lets hear. Nothing sounds while the child's grown-up has switched it off.
//
//     SoundManager::instance->PlaySfxSound(cutSound);
#pragma once

#include "services/sound-players.h"

namespace Pomerix::GameUtilities
{
class SoundManager : public Component
{
public:
    static inline Ref<SoundManager> instance;

    // Effects. They end with their scene at the latest.
    void PlaySfxSound(Sound _audio, bool isLoop = false, bool canPlaySameAudio = false, float delay = 0,
                      float pitch = 1);
    void StopSfx(Sound audio) { sfxPlayer->StopSfx(std::move(audio)); }
    void StopSfx(Ref<Speaker> source) { source->Stop(); }
    void StopAllSfx() { sfxPlayer->StopAllSfx(); }
    void StopEarlierSfx() { sfxPlayer->StopEarlierSfx(); } // but loops go on, and what was asked for in this frame
    void PlayButtonSound(int index);
    void PlayWhooseSound() { PlayShortcut(whooseAudio, false); }
    void PlayEffectMove() { PlayShortcut(effectMove, false); }
    void PlayFitSound() { PlayShortcut(fitSound, false); }
    void PlayDragRightSound() { PlayShortcut(dragRightSound, true); }
    void PlayDropSound() { PlayShortcut(dropSound, true); }
    void PlayUnlessOther(Sound sound) { otherwise = std::move(sound); } // begins in this frame
    // On a speaker of the scene's own.
    void PlaySFX(Ref<Speaker> source);
    void PlaySFX(Ref<Speaker> source, Sound audio);

    // Music goes on over scene changes until another is asked for.
    void PlayBackgroundMusic(Sound audio, float volume = 1);
    void PlayBetween(Sound tune); // once, in place of the music, which then begins again
    void StopBackgroundMusic() { backgroundSoundPlayer->StopBackgroundMusic(); }

    // The switches of the settings.
    void ToggleSound();
    void ToggleBackgroundMusic();

    std::vector<Sound> buttonSounds;
    Sound defaultBgClip; // when music is switched on again
    Sound sketchingSound, cameraClick;
    Sound whooseAudio, effectMove, fitSound, dragRightSound, dropSound;

private:
    std::optional<SfxSoundPlayer> sfxPlayer;
    std::optional<BackgroundSoundPlayer> backgroundSoundPlayer;
    std::optional<ButtonSoundPlayer> buttonSoundPlayer;
    Sound otherwise;
    bool isHeard = false; // an effect that began in this frame

    void Created() override;
    void Frame() override { backgroundSoundPlayer->GoOn(); }
    void LateFrame() override; // whatever a finger touches is heard
    void PlayShortcut(const Sound& sound, bool canPlaySameAudio);

    SCENE(SoundManager, FIELDS(buttonSounds, defaultBgClip, sketchingSound, cameraClick, whooseAudio, effectMove,
                               fitSound, dragRightSound, dropSound))
};
} // namespace Pomerix::GameUtilities
